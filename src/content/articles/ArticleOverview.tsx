import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArticleListHeader } from '@/common/search/ArticleListHeader';
import type { FilterContentType } from '@/common/search/searchFilterDefinitions';
import type { SearchQuery } from '@/common/search/searchQuery';
import { ArticleItem, StoredArticleItem } from '@/common/tiles/ArticleItem';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { useTabBarCover } from '@/navigation/tabBarCover';
import type { EntityRef } from '@/store/entities/entityActions';
import type { StoredType } from '@/store/entities/entityTypes';
import { FilterButton } from '@/ui/buttons/FilterButton';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { ArticleList, type ArticleListProps, type ArticleListRef } from '@/ui/lists/ArticleList';
import { isSkeletonItem } from '@/ui/lists/createSkeletonItems';
import { useScrollOffset } from '@/ui/lists/scrollingWidth';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import { filterCount } from './articleQueries';

export type OverviewLook = {
  title: PlainMessageKey;
  placeholder: PlainMessageKey;
  emptyTitle: PlainMessageKey;
  skeletonPageId: string;
  listTestID: string;
};

type ArticleOverviewProps = OverviewLook &
  Pick<ArticleListProps<EntityRef>, 'load' | 'items' | 'loadMore' | 'pagination'> & {
    filterType: FilterContentType;
    filterValues: SearchQuery;
    /** Changes with what is searched for. */
    listId: string;
    handleSubmit: () => unknown;
    isSubPage?: boolean;
  };

const renderItem: ArticleListProps<EntityRef>['renderItem'] = ({ item, index }) =>
  isSkeletonItem(item) ? (
    <ArticleItem article={item} index={index} />
  ) : (
    <StoredArticleItem type={item.type as StoredType} id={item.id} index={index} />
  );

/** Two columns of tiles under a search box, with a floating filter button. */
export const ArticleOverview = ({
  title,
  placeholder,
  emptyTitle,
  filterType,
  filterValues,
  listId,
  handleSubmit,
  isSubPage,
  ...list
}: ArticleOverviewProps) => {
  const listRef = useRef<ArticleListRef<EntityRef>>(null);
  const { scrollY, followScroll } = useScrollOffset();
  const tabBarCover = useTabBarCover();

  useEffect(() => {
    if (listId) listRef.current?.scrollToOffset({ offset: 0, animated: true });
  }, [listId]);

  return (
    <View style={styles.screen}>
      <PageHeader
        type={PageHeaderType.TAB_PAGE}
        text={getMessage(title)}
        leftButtonType={isSubPage ? PageHeaderButtonType.BACK : PageHeaderButtonType.NONE}
      />
      <ArticleList
        {...list}
        listRef={listRef}
        numColumns={2}
        renderItem={renderItem}
        emptyTitle={getMessage(emptyTitle)}
        backColor={colors.warmTone}
        onScrollChange={followScroll}
        listHeaderItem={
          <ArticleListHeader
            placeholder={getMessage(placeholder)}
            isSearching={typeof filterValues.query === 'string'}
            filterValues={filterValues}
            pagination={list.pagination}
            isLoading={list.load.status !== 'loaded'}
            handleSubmit={handleSubmit}
          />
        }
      />
      <FilterButton
        filterType={filterType}
        count={filterCount(filterValues)}
        scrollY={scrollY}
        containerStyle={tabBarCover > 0 && styles.overTabBar}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.warmTone },
  overTabBar: { marginBottom: size(30) },
});
