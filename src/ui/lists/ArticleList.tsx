import { type ReactElement, type ReactNode, type Ref, useEffect, useEffectEvent, useState } from 'react';
import {
  ActivityIndicator,
  type ColorValue,
  FlatList,
  type FlatListProps,
  RefreshControl,
  StyleSheet,
  View,
} from 'react-native';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { isAndroid } from '@/platform/system/platformFlags';
import { useAppSelector } from '@/store/hooks';
import { isConnectedSelector } from '@/store/slices/network';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { createSkeletonItems, type SkeletonItem } from './createSkeletonItems';
import { EmptySearchView } from './EmptySearchView';
import { generateItemKey } from './generateItemKey';
import { useLoadMoreLock } from './useLoadMoreLock';

const { colors, metrics } = appTheme;

type ListedItem = { id: string | number };
/** Fills the last row of a grid. */
type Row<Item> = Item | SkeletonItem | null;

export type ArticleListProps<Item extends ListedItem> = {
  items: readonly Item[];
  /** Draws the skeletons, too. */
  renderItem: (row: { item: Item | SkeletonItem; index: number }) => ReactElement | null;
  numColumns?: number;
  /** Whose skeletons stand in for the first items. */
  skeletonPageId?: string;
  emptyTitle?: ReactNode | (() => ReactElement);
  isLoading: boolean;
  loadMore?: () => unknown;
  refresh?: () => Promise<unknown>;
  pagination?: { total: number } | null;
  backColor?: ColorValue;
  listRef?: Ref<FlatList>;
  listTestID?: string;
  listHeaderItem?: ReactElement;
  onScrollChange?: FlatListProps<Item>['onScroll'];
};

/** A paged list of articles or posts. */
export const ArticleList = <Item extends ListedItem>({
  items,
  renderItem,
  numColumns = 1,
  skeletonPageId,
  emptyTitle,
  isLoading,
  loadMore,
  refresh,
  pagination,
  backColor,
  listRef,
  listTestID,
  listHeaderItem,
  onScrollChange,
}: ArticleListProps<Item>) => {
  const { isConnected } = useAppSelector(isConnectedSelector);
  const isScreenReaderOn = useScreenReaderEnabled();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const [shouldRetry, setShouldRetry] = useState(false);

  const [wasLoading, setWasLoading] = useState(isLoading);
  if (wasLoading !== isLoading) {
    setWasLoading(isLoading);
    if (!isLoading) {
      setIsRefreshing(false);
      setIsLoadingMore(false);
    }
  }

  const loadMoreArticles = (): boolean => {
    if (!isConnected) setShouldRetry(true);
    if (!isConnected || isLoading || !loadMore || items.length >= (pagination?.total ?? 0)) return false;
    setIsLoadingMore(true);
    setShouldRetry(false);
    loadMore();
    return true;
  };
  const { listEvents, close } = useLoadMoreLock(loadMoreArticles, true);

  const retry = useEffectEvent(() => {
    if (shouldRetry) listEvents.onEndReached();
  });
  useEffect(() => {
    if (isConnected) retry();
  }, [isConnected]);

  const handleRefresh = async () => {
    setIsRefreshing(true);
    setShouldRetry(false);
    try {
      await refresh?.();
    } catch {
      // Whoever loads the list tells the member.
    }
    setIsRefreshing(false);
    close();
  };

  const shown = isLoading && !isLoadingMore ? createSkeletonItems({ pageId: skeletonPageId }) : items;
  const missing = (numColumns - (shown.length % numColumns)) % numColumns;
  const rows: Row<Item>[] = [...shown, ...Array<null>(missing).fill(null)];

  return (
    <View style={[metrics.tabbedViewHeight, { backgroundColor: backColor ?? colors.primaryLight }]}>
      <FlatList
        ref={listRef}
        testID={listTestID}
        data={rows}
        numColumns={numColumns}
        keyExtractor={(item, index) => generateItemKey(item, index, 'article')}
        renderItem={({ item, index }) => {
          const element = item && renderItem({ item, index });
          return numColumns > 1 ? <View style={styles.cell}>{element}</View> : element;
        }}
        refreshControl={
          isConnected && refresh ? (
            <RefreshControl refreshing={isRefreshing} onRefresh={handleRefresh} />
          ) : undefined
        }
        {...listEvents}
        onEndReached={loadMore && listEvents.onEndReached}
        onEndReachedThreshold={0.5}
        scrollEventThrottle={1}
        onScroll={(event) => {
          listEvents.onScroll(event);
          onScrollChange?.(event);
        }}
        removeClippedSubviews={!(isAndroid && isScreenReaderOn)}
        automaticallyAdjustContentInsets={false}
        contentContainerStyle={styles.content}
        ListHeaderComponent={listHeaderItem}
        ListFooterComponent={
          isLoading ? <ActivityIndicator color={colors.midTone} style={styles.spinner} /> : null
        }
        ListEmptyComponent={
          typeof emptyTitle === 'function' ? (
            emptyTitle
          ) : (
            <View style={styles.empty}>
              <EmptySearchView title={emptyTitle} />
            </View>
          )
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: size(25) },
  cell: { flex: 1 },
  spinner: { paddingVertical: size(8) },
  empty: { marginTop: size(6) },
});
