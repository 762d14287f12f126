import { type ReactElement, type ReactNode, type Ref, useEffect, useEffectEvent, useRef } from 'react';
import { type ColorValue, RefreshControl, StyleSheet, View } from 'react-native';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { ActivityIndicator } from '@/platform/display/ActivityIndicator';
import { useAppSelector } from '@/store/hooks';
import { isConnectedSelector } from '@/store/slices/network';
import { Loaded, NextPage } from '../loading/Loaded';
import type { Work } from '../loading/useAttempt';
import type { Load } from '../loading/useLoad';
import { appTheme } from '../theme/appTheme';
import { size } from '../theme/size';
import { createSkeletonItems, type SkeletonItem } from './createSkeletonItems';
import { EmptySearchView } from './EmptySearchView';
import { FlashList, type FlashListProps, type FlashListRef } from './FlashList';
import { generateItemKey } from './generateItemKey';
import { useLoadMoreLock } from './useLoadMoreLock';

const { colors } = appTheme;

type ListedItem = { id: string | number };

export type ArticleListRef<Item> = FlashListRef<Item | SkeletonItem>;

export type ArticleListProps<Item extends ListedItem> = {
  /** Of the first page, from `useLoad`. Pulling the list down refreshes it. */
  load: Load;
  items: readonly Item[];
  /** Draws the skeletons, too. Rows are reused for other items: what a row keeps in state needs a `key`. */
  renderItem: (row: { item: Item | SkeletonItem; index: number }) => ReactElement | null;
  /** Gives the next page's thunk; the list runs it and shows how it goes. */
  loadMore?: () => Work<unknown>;
  pagination?: { total?: number | null } | null;
  /** Asks late, and once a drag: for rows that fill the screen. */
  pagesByDrag?: boolean;
  canRefresh?: boolean;
  numColumns?: number;
  /** Whose skeletons stand in for the first items. */
  skeletonPageId?: string;
  skeletonCount?: number;
  emptyTitle?: ReactNode | (() => ReactElement);
  backColor?: ColorValue;
  listRef?: Ref<ArticleListRef<Item>>;
  listTestID?: string;
  listHeaderItem?: ReactElement;
  onScrollChange?: FlashListProps<Item>['onScroll'];
};

/** A paged, virtual list of articles or posts. */
export const ArticleList = <Item extends ListedItem>({
  load,
  items,
  renderItem,
  loadMore,
  pagination,
  pagesByDrag = false,
  canRefresh = true,
  numColumns = 1,
  skeletonPageId,
  skeletonCount,
  emptyTitle,
  backColor,
  listRef,
  listTestID,
  listHeaderItem,
  onScrollChange,
}: ArticleListProps<Item>) => {
  const { isConnected } = useAppSelector(isConnectedSelector);
  const tabBarCover = useTabBarCover();
  const { status, nextPage, isRefreshing = false } = load;
  const isLoading = status === 'loading';

  const paging = useRef({ askedAt: 0, isEndMissed: false });
  const loadMoreArticles = (): boolean => {
    // A page's rows are drawn before its load has ended, and their end is told only once.
    paging.current.isEndMissed = nextPage === 'loading' && items.length > paging.current.askedAt;
    const isIdle = status === 'loaded' && !isRefreshing && (nextPage ?? 'loaded') === 'loaded';
    if (!isIdle || !loadMore || items.length >= (pagination?.total ?? 0)) return false;
    paging.current.askedAt = items.length;
    load.more(loadMore);
    return true;
  };
  const { listEvents, close } = useLoadMoreLock(loadMoreArticles, true, pagesByDrag);

  const catchUp = useEffectEvent(() => paging.current.isEndMissed && listEvents.onEndReached());
  useEffect(() => {
    if (nextPage === 'loaded') catchUp();
  }, [nextPage]);

  // After a refresh the next page waits for a scroll.
  const endRefresh = useEffectEvent(close);
  useEffect(() => (isRefreshing ? () => endRefresh() : undefined), [isRefreshing]);

  const rows = isLoading ? createSkeletonItems({ pageId: skeletonPageId, count: skeletonCount }) : items;
  const notice = (
    <Loaded
      load={load}
      skeleton={<ActivityIndicator color={colors.midTone} style={styles.spinner} />}
      isEmpty={items.length === 0}
      empty={
        typeof emptyTitle === 'function' ? (
          emptyTitle()
        ) : (
          <View style={styles.empty}>
            <EmptySearchView title={emptyTitle} />
          </View>
        )
      }
    >
      <NextPage load={load} />
    </Loaded>
  );
  // Rows of an earlier visit stay, and must not hide that they couldn't be read anew.
  const isNoticeOnTop = status === 'failed' || status === 'offline';

  return (
    <View style={[styles.place, { backgroundColor: backColor ?? colors.primaryLight }]}>
      <FlashList<Item | SkeletonItem>
        ref={listRef}
        testID={listTestID}
        // Skeletons hold nothing that a keyboard could scroll by.
        tabIndex={0}
        data={rows}
        numColumns={numColumns}
        keyExtractor={(item, index) => generateItemKey(item, index, 'article')}
        getItemType={() => (isLoading ? 'skeleton' : 'item')}
        renderItem={renderItem}
        // What is put on top must be seen.
        maintainVisibleContentPosition={{ disabled: true }}
        refreshControl={
          // It stays while offline: without it the list would be drawn anew, from its top.
          canRefresh ? (
            <RefreshControl
              enabled={isConnected}
              refreshing={isRefreshing}
              onRefresh={isConnected ? load.refresh : undefined}
            />
          ) : undefined
        }
        {...listEvents}
        onEndReachedThreshold={pagesByDrag ? 0.1 : 0.5}
        scrollEventThrottle={1}
        onScroll={(event) => {
          listEvents.onScroll(event);
          onScrollChange?.(event);
        }}
        automaticallyAdjustContentInsets={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: size(25) + tabBarCover }}
        ListHeaderComponent={
          <>
            {listHeaderItem}
            {isNoticeOnTop && notice}
          </>
        }
        ListFooterComponent={isNoticeOnTop ? null : notice}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { flex: 1 },
  spinner: { paddingVertical: size(8) },
  empty: { marginTop: size(6) },
});
