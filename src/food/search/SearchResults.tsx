import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { useLoadMoreLock } from '@/ui/lists/useLoadMoreLock';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ListedFood } from './ListedFood';
import type { ResultEntry } from './resultEntries';
import { ZetsEstimatorCTA } from './ZetsEstimatorCTA';

export type SearchResultsProps = {
  foods: readonly ResultEntry[];
  onLoadMore: () => void;
  isLoading: boolean;
  /** Asks again for a page that didn't come. */
  onRetry?: () => void;
  listRef: Ref<FlashListRef<ResultEntry>>;
};

const renderEntry = ({ item, index }: { item: ResultEntry; index: number }) =>
  'cta' in item ? <ZetsEstimatorCTA index={index} /> : <ListedFood {...item} />;

export const SearchResults = ({ foods, onLoadMore, isLoading, onRetry, listRef }: SearchResultsProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { listEvents } = useLoadMoreLock(onLoadMore);
  const retry = onRetry && (
    <TextButton text={getMessage('searchResults.tryAgain')} style={styles.foot} onPress={onRetry} />
  );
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
        isLoading ? <ActivityIndicator color={appTheme.colors.brandRed} style={styles.foot} /> : retry
      }
      {...listEvents}
    />
  );
};

const styles = StyleSheet.create({ foot: { alignSelf: 'center', marginVertical: size(5) } });
