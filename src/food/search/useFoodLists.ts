import { useState } from 'react';
import { GET_CUSTOM_FOOD, GET_RECENT_FOOD } from '@/common/diary/foodListActions';
import { GET_BOOKMARK_FOOD, GET_SEARCH_FOOD } from '@/common/diary/foodSearchActions';
import { FOOD_TAB_IDS } from '@/common/diary/records';
import type { EntityRef } from '@/store/entities/entityActions';
import { makeIsLoadingSelector } from '@/store/slices/async';
import { useIsAwaited } from '@/ui/loading/useIsAwaited';
import { type Load, useLoad } from '@/ui/loading/useLoad';
import { searchList, tabList } from './foodLists';
import { useFoodRefs } from './useFoodRefs';

const isLoadingSelector = makeIsLoadingSelector(
  GET_SEARCH_FOOD,
  GET_RECENT_FOOD,
  GET_BOOKMARK_FOOD,
  GET_CUSTOM_FOOD,
);

/** What the member has asked to see. The query is null while they browse; `turn` counts the asking. */
type Choice = { tab: number; query: string | null; force: boolean; turn: number };

/** While a list is emptied and read again, the foods that it held stay on the screen. */
const useTabFoods = (collectionId: string, isLoading: boolean): EntityRef[] => {
  const foods = useFoodRefs(collectionId);
  const [kept, setKept] = useState({ foods, collectionId });
  const isSameList = kept.collectionId === collectionId;
  if (isSameList && isLoading && foods.length < kept.foods.length) return kept.foods;
  if (!isSameList || kept.foods !== foods) setKept({ foods, collectionId });
  return foods;
};

/** The member's own lists behind the tabs, and in their place the results of the last search. */
export const useFoodLists = () => {
  const [choice, setChoice] = useState<Choice>({
    tab: FOOD_TAB_IDS.RECENT,
    query: null,
    force: true,
    turn: 0,
  });
  const choose = (change: Partial<Choice>) =>
    setChoice((last) => ({ ...last, ...change, turn: last.turn + 1 }));
  const { tab, query, force } = choice;
  const shown = query === null ? tabList(tab) : searchList(query);

  const ownLoad = useLoad(() => shown.load(false, force), [choice]);
  // Whoever changes a list reads it again, too.
  const isBeingRead = useIsAwaited(isLoadingSelector);
  const foundFoods = useFoodRefs(shown.collectionId);
  const tabFoods = useTabFoods(tabList(tab).collectionId, isBeingRead);
  const foods = query === null ? tabFoods : foundFoods;
  const load: Load = isBeingRead && foods.length === 0 ? { ...ownLoad, status: 'loading' } : ownLoad;

  return {
    selectedTab: tab,
    onChangeTab: (next: number) => {
      if (next !== tab) choose({ tab: next, force: true });
    },
    searchedQuery: query,
    search: (words: string) => choose({ query: words, force: false }),
    endSearch: () => choose({ query: null, force: tab === FOOD_TAB_IDS.BOOKMARK }),
    foods,
    listId: shown.collectionId,
    load,
    loadMore: () => load.more(() => shown.load(true)),
  };
};

export type FoodLists = ReturnType<typeof useFoodLists>;
