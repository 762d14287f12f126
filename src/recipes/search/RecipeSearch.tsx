import { View } from 'react-native';
import type { RecipeSearchType } from '@/common/search/recipeSearchActions';
import type { SearchQuery } from '@/common/search/searchQuery';
import { SearchInputContainer } from '@/forms/fields/SearchInputContainer';
import { getMessage } from '@/messages/catalogue';
import { TabSelector } from '@/ui/controls/TabSelector';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { RecipeSearchList } from './RecipeSearchList';
import type { RecipeList } from './recipeLists';

export type RecipeSearchProps = {
  list: RecipeList;
  /** The stored query. */
  filterValues: SearchQuery;
  filterType: RecipeSearchType;
  form: string;
  selectedTab: number;
  onChangeTab: (tab: number) => void;
  handleSubmit: () => unknown;
  quickAction?: boolean;
  /** Absent on the tab, which has no way back. */
  onLeave?: () => void;
};

export const RecipeSearch = ({ onChangeTab, handleSubmit, onLeave, ...shown }: RecipeSearchProps) => {
  const { filterValues, selectedTab, quickAction } = shown;
  const isSearching = Boolean(filterValues.query);
  const leavingButton = quickAction ? PageHeaderButtonType.CROSS : PageHeaderButtonType.BACK;
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeaderContainer
        type={quickAction ? PageHeaderType.MODAL : PageHeaderType.SUB_PAGE}
        text={getMessage('RecipeSearch.header')}
        leftButtonType={onLeave ? leavingButton : PageHeaderButtonType.NONE}
        onLeftButtonPress={onLeave}
      />
      <SearchInputContainer
        placeholder={getMessage('RecipeSearch.searchInput')}
        testID={testIds.RECIPE_SEARCH_FIELD}
        isSearching={isSearching}
        handleSubmit={handleSubmit}
      />
      {!isSearching && (
        <TabSelector
          tabNames={[
            { name: getMessage('RecipeSearch.tabs.all'), testID: testIds.ALL_TAB },
            { name: getMessage('RecipeSearch.tabs.recent'), testID: testIds.RECENT_TAB },
            { name: getMessage('RecipeSearch.tabs.bookmarks'), testID: testIds.BOOKMARKS_TAB },
          ]}
          selectedTab={selectedTab}
          onChangeTab={onChangeTab}
        />
      )}
      {/* Each list starts at its top. */}
      <RecipeSearchList key={JSON.stringify([selectedTab, filterValues])} {...shown} hasTabBar={!onLeave} />
    </View>
  );
};
