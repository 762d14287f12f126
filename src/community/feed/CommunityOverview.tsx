import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { filterContentTypes } from '@/common/search/searchFilterDefinitions';
import type { SearchQuery } from '@/common/search/searchQuery';
import { ArticleItem, StoredArticleItem } from '@/common/tiles/ArticleItem';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { moveScreenReaderFocus } from '@/platform/accessibility/screenReaderFocus';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import { FilterButton } from '@/ui/buttons/FilterButton';
import { StartChatButton } from '@/ui/buttons/StartChatButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { EditMenu } from '@/ui/dialogs/EditMenu';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { ArticleList, type ArticleListProps } from '@/ui/lists/ArticleList';
import { isSkeletonItem } from '@/ui/lists/createSkeletonItems';
import { useScrollOffset } from '@/ui/lists/scrollingWidth';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { unbounded } from '../api/postListState';
import { CommunityListHeader, type CommunityListHeaderProps } from './CommunityListHeader';
import { GroupCategoryList, type GroupCategoryListProps } from './GroupCategoryList';
import { openGroupPage } from './openGroupPage';

const { baseStyle, colors, metrics } = appTheme;

type List = ArticleListProps<{ id: EntityId }>;

type CommunityOverviewProps = Pick<List, 'load' | 'loadMore'> &
  Pick<GroupCategoryListProps, 'groups'> &
  Omit<CommunityListHeaderProps, 'isLoading' | 'changeMenuVisibility' | 'elementRef' | 'handleSubmit'> & {
    ids: EntityId[];
    /** The list holds the posts of those whom the member follows. */
    isFollowing: boolean;
    filterCount: number;
    handleSubmit: () => Promise<unknown>;
    /** Hears the search form's values when it is submitted. */
    onSearch: (values: SearchQuery) => void;
  };

const numberedPosts = [
  testIds.POST_ARTICLE_1,
  testIds.POST_ARTICLE_2,
  testIds.POST_ARTICLE_3,
  testIds.POST_ARTICLE_4,
];

const renderPost: List['renderItem'] = ({ item, index }) =>
  isSkeletonItem(item) ? (
    <ArticleItem article={item} index={index} />
  ) : (
    <StoredArticleItem type={entityTypes.POST} id={item.id} testID={numberedPosts[index]} />
  );

const zeroState = () => (
  <View style={styles.zeroState}>
    <LocaleText id="communityOverview.zeroState" style={styles.zeroText} />
  </View>
);

export const CommunityOverview = (props: CommunityOverviewProps) => {
  const { load, ids, loadMore, isFollowing, isSearching, filterCount, groups } = props;
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const cover = useTabBarCover();
  const items = useMemo(() => ids.map((id) => ({ id })), [ids]);
  const { scrollY, followScroll } = useScrollOffset();
  const [discoverMenuOpen, setDiscoverMenuOpen] = useState(false);
  const discoverTile = useRef<View>(null);

  const closeEditMenu = () => {
    setDiscoverMenuOpen(false);
    moveScreenReaderFocus(discoverTile.current);
  };

  return (
    <View style={styles.screen}>
      <View aria-hidden={discoverMenuOpen || undefined} style={styles.screen}>
        <PageHeader type={PageHeaderType.TAB_PAGE} text={getMessage('communityOverview.header')} />
        <ArticleList
          load={load}
          items={items}
          renderItem={renderPost}
          loadMore={loadMore}
          pagination={unbounded}
          skeletonPageId={screenIds.COMMUNITY}
          emptyTitle={isFollowing ? zeroState : getMessage('communityOverview.emptyScreen.title')}
          listTestID={testIds.COMMUNITY_SCROLL_VIEW}
          onScrollChange={followScroll}
          listHeaderItem={
            <CommunityListHeader
              tab={props.tab}
              setTab={props.setTab}
              isSearching={isSearching}
              query={props.query}
              total={props.total}
              isLoading={load.status === 'loading'}
              handleSubmit={props.handleSubmit}
              onCancel={props.onCancel}
              sort={props.sort}
              onSortChange={props.onSortChange}
              changeMenuVisibility={() => setDiscoverMenuOpen(true)}
              elementRef={discoverTile}
            />
          }
        />
        {isSearching && (
          <FilterButton
            count={filterCount}
            scrollY={scrollY}
            filterType={filterContentTypes.COMMUNITY}
            containerStyle={cover > 0 && { marginBottom: size(30) }}
          />
        )}
        <StartChatButton scrollY={scrollY} />
      </View>
      <EditMenu
        showing={discoverMenuOpen}
        onClose={closeEditMenu}
        titleLocale="editMenu.topBar.discoverGroups"
        closedPositionY={metrics.screenHeight * 0.9}
        accessibilityElementsHidden={!discoverMenuOpen}
        menuItemsContainerStyle={styles.menu}
        menuItems={
          <GroupCategoryList
            groups={groups}
            openGroupPage={(group) => {
              openGroupPage(goToPage, group);
              closeEditMenu();
            }}
          />
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.primaryLight },
  menu: { backgroundColor: colors.primaryLight },
  zeroState: {
    marginHorizontal: size(4),
    padding: size(8),
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.warmTone,
  },
  zeroText: { ...baseStyle.primaryOriginal, textAlign: 'center' },
});
