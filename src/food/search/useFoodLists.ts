import { useEffect, useEffectEvent, useState } from 'react';
import { GET_CUSTOM_FOOD, GET_RECENT_FOOD } from '@/common/diary/foodListActions';
import { GET_BOOKMARK_FOOD, GET_SEARCH_FOOD } from '@/common/diary/foodSearchActions';
import { FOOD_TAB_IDS } from '@/common/diary/records';
import type { EntityRef } from '@/store/entities/entityActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { makeIsLoadingSelector } from '@/store/slices/async';
import { type FoodList, searchList, tabList } from './foodLists';
import { useFoodRefs } from './useFoodRefs';

const isLoadingSelector = makeIsLoadingSelector(
  GET_SEARCH_FOOD,
  GET_RECENT_FOOD,
  GET_BOOKMARK_FOOD,
  GET_CUSTOM_FOOD,
);

type Outcome = 'loaded' | 'firstPageFailed' | 'nextPageFailed';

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
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const isLoading = useAppSelector(isLoadingSelector);
  const [selectedTab, setSelectedTab] = useState<number>(FOOD_TAB_IDS.RECENT);
  /** Null while the member browses. */
  const [searchedQuery, setSearchedQuery] = useState<string | null>(null);
  const [outcomes, setOutcomes] = useState<Partial<Record<string, Outcome>>>({});

  const isSearching = searchedQuery !== null;
  const shown = isSearching ? searchList(searchedQuery) : tabList(selectedTab);
  const outcome = outcomes[shown.collectionId];
  const foundFoods = useFoodRefs(shown.collectionId);
  const tabFoods = useTabFoods(tabList(selectedTab).collectionId, isLoading);

  const load = async ({ collectionId, load: ask }: FoodList, isNextPage: boolean, force = false) => {
    const hasCome = isConnected && (await dispatch(ask(isNextPage, force)));
    const failure = isNextPage ? 'nextPageFailed' : 'firstPageFailed';
    setOutcomes((known) => ({ ...known, [collectionId]: hasCome ? 'loaded' : failure }));
  };
  const loadSelectedTab = (force: boolean) => void load(tabList(selectedTab), false, force);
  const retry = () => {
    const isNextPage = outcome === 'nextPageFailed';
    void load(shown, isNextPage, !isNextPage);
  };

  const openTab = useEffectEvent(() => loadSelectedTab(true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: every newly selected tab is read anew
  useEffect(() => openTab(), [selectedTab]);

  const catchUp = useEffectEvent(() => {
    if (isConnected && outcome && outcome !== 'loaded') retry();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what failed is asked for again once online
  useEffect(() => catchUp(), [isConnected]);

  return {
    selectedTab,
    onChangeTab: setSelectedTab,
    searchedQuery,
    search: (query: string) => {
      setSearchedQuery(query);
      void load(searchList(query), false);
    },
    endSearch: () => {
      setSearchedQuery(null);
      loadSelectedTab(selectedTab === FOOD_TAB_IDS.BOOKMARK);
    },
    foods: isSearching ? foundFoods : tabFoods,
    listId: shown.collectionId,
    /** Nothing has been said yet about what the list holds. */
    isLoading: isLoading || !outcome,
    hasFailed: outcome !== undefined && outcome !== 'loaded',
    isConnected,
    loadMore: () => void load(shown, true),
    retry,
  };
};

export type FoodLists = ReturnType<typeof useFoodLists>;
