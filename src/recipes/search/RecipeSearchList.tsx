import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { filterCount } from '@/common/search/filterConfigs';
import { ResultCount } from '@/common/search/ResultCount';
import { ArticleItem } from '@/common/tiles/ArticleItem';
import { screenIds } from '@/config/screenIds';
import { getMessage } from '@/messages/catalogue';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { isAndroid, isiPhoneX } from '@/platform/system/platformFlags';
import { FilterButton } from '@/ui/buttons/FilterButton';
import { iconNames } from '@/ui/icons/iconNames';
import { ArticleList } from '@/ui/lists/ArticleList';
import { ListNotice, type ListNoticeProps } from '@/ui/lists/ListNotice';
import { useScrollOffset } from '@/ui/lists/scrollingWidth';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { RecipeSearchProps } from './RecipeSearch';
import { RECIPE_TAB_IDS } from './recipeLists';

const { baseStyle, colors } = appTheme;

/** By the tab's place. */
const emptyTabNotices: ListNoticeProps[] = [
  { icon: iconNames.LIGHTBULB, text: 'RecipeSearch.results.tab0ZeroState' },
  { icon: iconNames.LIGHTBULB, text: 'RecipeSearch.results.tab1ZeroState' },
  {
    icon: iconNames.BOOKMARK_OUTLINE,
    iconColor: colors.hoverColor,
    text: 'RecipeSearch.results.tab2ZeroState',
  },
];

const NoMatch = () => (
  <Text testID={testIds.NO_RECIPES} style={styles.noMatch}>
    <Text style={baseStyle.primaryOriginalBold}>{getMessage('RecipeSearch.results.searchZeroSorry')}</Text>
    {getMessage('RecipeSearch.results.searchZeroState')}
  </Text>
);

type Props = Omit<RecipeSearchProps, 'onChangeTab' | 'handleSubmit' | 'onLeave'> & { hasTabBar: boolean };

export const RecipeSearchList = (props: Props) => {
  const { list, filterValues, filterType, form, selectedTab, quickAction, hasTabBar } = props;
  const { load, items, total, loadMore } = list;
  const { query } = filterValues;
  const { scrollY, followScroll } = useScrollOffset();
  const tabBarCover = useTabBarCover();
  const { bottom } = useSafeAreaInsets();
  const systemBar = isAndroid && !hasTabBar ? bottom : 0;
  const count = filterCount(filterValues);
  const isFiltered = selectedTab === RECIPE_TAB_IDS.ALL;
  const isCounted = isFiltered && load.status === 'loaded' && (count > 0 || Boolean(query));
  const notice = !query && emptyTabNotices[selectedTab];

  return (
    <View style={styles.place}>
      <ArticleList
        load={load}
        items={items}
        loadMore={loadMore}
        pagination={{ total }}
        numColumns={2}
        skeletonPageId={screenIds.RECIPES}
        listTestID={testIds.RECIPE_SEARCH_RESULTS}
        renderItem={({ item, index }) => (
          <ArticleItem article={item} index={index} quickAction={quickAction} />
        )}
        listHeaderItem={
          <View style={!query && styles.belowTabs}>
            {isCounted && typeof total === 'number' && <ResultCount total={total} query={query} />}
          </View>
        }
        emptyTitle={() => (notice ? <ListNotice {...notice} /> : <NoMatch />)}
        onScrollChange={followScroll}
      />
      {isFiltered && (
        <FilterButton
          count={count}
          filterType={filterType}
          form={form}
          scrollY={scrollY}
          containerStyle={{ marginBottom: tabBarCover + systemBar + size(isiPhoneX ? 8 : 6) }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { flex: 1 },
  belowTabs: { paddingTop: size(3) },
  noMatch: { ...baseStyle.primaryOriginal, margin: size(4) },
});
