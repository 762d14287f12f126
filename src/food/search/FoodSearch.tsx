import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { FoodSearchExplanation } from '@/common/diary/foodSearchActions';
import { FOOD_TAB_IDS } from '@/common/diary/records';
import { screenIds } from '@/config/screenIds';
import { SearchInputContainer } from '@/forms/fields/SearchInputContainer';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { TabSelector } from '@/ui/controls/TabSelector';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { iconNames } from '@/ui/icons/iconNames';
import type { FlashListRef } from '@/ui/lists/FlashList';
import { ListNotice, type ListNoticeProps } from '@/ui/lists/ListNotice';
import { Loaded } from '@/ui/loading/Loaded';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ResultExplanation } from './ResultExplanation';
import { type ResultEntry, withEstimatorOffers } from './resultEntries';
import { SearchResults } from './SearchResults';
import type { FoodLists } from './useFoodLists';
import { ZetsEstimatorCTA } from './ZetsEstimatorCTA';

/** What an empty tab will hold, by the tab's place. */
const emptyTabNotices: ListNoticeProps[] = [
  { icon: iconNames.LIGHTBULB, text: 'searchResults.tab0ZeroState' },
  {
    icon: iconNames.BOOKMARK_OUTLINE,
    iconColor: appTheme.colors.hoverColor,
    text: 'searchResults.tab1ZeroState',
  },
  { icon: iconNames.LIGHTBULB, text: 'searchResults.tab2ZeroState' },
];

type FoodSearchProps = {
  lists: FoodLists;
  explanation?: FoodSearchExplanation;
  /** Searches for what stands in the box. */
  onSubmit: () => void;
  onCancel: () => void;
};

type ContentProps = {
  lists: FoodLists;
  entries: readonly ResultEntry[];
  listRef: Ref<FlashListRef<ResultEntry>>;
};

const Content = ({ lists, entries, listRef }: ContentProps) => {
  const { foods, load, listId, loadMore } = lists;
  if (foods.length > 0) {
    return <SearchResults key={listId} foods={entries} load={load} onLoadMore={loadMore} listRef={listRef} />;
  }
  const notice = emptyTabNotices[lists.selectedTab];
  return (
    <Loaded
      load={load}
      isEmpty
      empty={lists.searchedQuery === null ? notice && <ListNotice {...notice} /> : <ZetsEstimatorCTA />}
      offline={<ListNotice icon={iconNames.NO_WIFI} text="networkMonitor.description" />}
    />
  );
};

/** Where a member finds a food to plan: among the foods of before, or by its name. */
export const FoodSearch = ({ lists, explanation, onSubmit, onCancel }: FoodSearchProps) => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const list = useRef<FlashListRef<ResultEntry>>(null);
  const { foods, selectedTab, onChangeTab } = lists;
  const isSearching = lists.searchedQuery !== null;

  const submit = () => {
    list.current?.scrollToOffset({ offset: 0, animated: true });
    onSubmit();
  };
  // The box knows by itself that it searches: only another one is back at its start.
  const [boxKey, setBoxKey] = useState(0);
  const showOwnFoods = () => {
    onCancel();
    setBoxKey(boxKey + 1);
    onChangeTab(FOOD_TAB_IDS.CUSTOM);
  };
  const createFood = () =>
    showModal(screenIds.CUSTOM_FOOD, { passProps: { onAddCustomFoodSuccess: showOwnFoods } });

  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('FoodSearch.header')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <SearchInputContainer
        key={boxKey}
        placeholder={getMessage('FoodSearch.searchInput')}
        testID={testIds.FOOD_SEARCH_FIELD}
        handleSubmit={submit}
        handleCancel={onCancel}
        showBarcodeButton
      />
      {!isSearching && (
        <TabSelector
          tabNames={[
            { name: getMessage('FoodSearch.tabs.recent') },
            { name: getMessage('FoodSearch.tabs.bookmarks') },
            { name: getMessage('FoodSearch.tabs.myFoods'), testID: testIds.MY_FOODS_TAB },
          ]}
          selectedTab={selectedTab}
          onChangeTab={onChangeTab}
        />
      )}
      <View style={styles.content}>
        {isSearching && lists.load.status === 'loaded' && explanation && (
          <ResultExplanation {...explanation} />
        )}
        <Content lists={lists} entries={isSearching ? withEstimatorOffers(foods) : foods} listRef={list} />
      </View>
      <TextButton
        type="primary"
        text={getMessage('FoodSearch.customCTA')}
        accessibilityLabel={getMessage('FoodSearch.customCTAAccess')}
        testID={testIds.CREATE_OWN_FOOD_BUTTON}
        backgroundStyle={[styles.create, { paddingBottom: bottom + size(2) }]}
        onPress={createFood}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1 },
  create: { borderRadius: 0 },
});
