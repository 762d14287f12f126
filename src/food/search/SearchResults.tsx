import type { Ref } from 'react';
import { FlashList, type FlashListRef } from '@/ui/lists/FlashList';
import { useLoadMoreLock } from '@/ui/lists/useLoadMoreLock';
import { Loaded, NextPage } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { ListedFood } from './ListedFood';
import type { ResultEntry } from './resultEntries';
import { ZetsEstimatorCTA } from './ZetsEstimatorCTA';

type SearchResultsProps = {
  foods: readonly ResultEntry[];
  onLoadMore: () => void;
  load: Load;
  listRef: Ref<FlashListRef<ResultEntry>>;
};

const renderEntry = ({ item, index }: { item: ResultEntry; index: number }) =>
  'cta' in item ? <ZetsEstimatorCTA index={index} /> : <ListedFood {...item} />;

export const SearchResults = ({ foods, onLoadMore, load, listRef }: SearchResultsProps) => {
  const { listEvents } = useLoadMoreLock(onLoadMore);
  return (
    <FlashList
      ref={listRef}
      testID={testIds.FOOD_SEARCH_RESULTS}
      data={foods}
      renderItem={renderEntry}
      keyExtractor={(_entry, index) => `foodSearch${index}`}
      getItemType={(entry) => ('cta' in entry ? 'cta' : 'food')}
      // A food put on top must be seen.
      maintainVisibleContentPosition={{ disabled: true }}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListFooterComponent={
        <Loaded load={load}>
          <NextPage load={load} />
        </Loaded>
      }
      {...listEvents}
    />
  );
};
