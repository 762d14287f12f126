import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { getMessage } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { TabSelector } from '@/ui/controls/TabSelector';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import { useIsOverdue } from '@/ui/loading/useIsOverdue';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ActivityBookmarkLanding } from './ActivityBookmarkLanding';
import { ActivitySearchResults } from './ActivitySearchResults';
import { SearchInput } from './SearchInput';
import { ACTIVITY_TAB_IDS, type ActivityTab, SEARCH_TAB_IDS } from './searchConstants';
import type { Browsing } from './useBrowsing';
import type { Searching } from './useSearching';

const { baseStyle } = appTheme;
const { BOOKMARKED, CUSTOM } = ACTIVITY_TAB_IDS;

const BrowsingBody = ({ browsing }: { browsing: Browsing }) => {
  const { tab, load, showActivityFilterTabs } = browsing;
  const isOverdue = useIsOverdue(load.status === 'loading');
  // Whether this is the member's first activity isn't known yet.
  if (
    !showActivityFilterTabs &&
    load.status !== 'loaded' &&
    ((load.status === 'loading' && !isOverdue) || browsing.defaultActivities.length === 0)
  ) {
    return <Loaded load={load} />;
  }
  const tabItems = tab === CUSTOM ? browsing.customActivities : browsing.recentActivities;
  return (
    <>
      {showActivityFilterTabs ? (
        <TabSelector
          selectedTab={tab}
          onChangeTab={(index) => browsing.selectTab(index as ActivityTab)}
          tabNames={[
            { name: getMessage('ActivitySearch.tabs.recent'), testID: testIds.RECENT_ACTIVITIES_TAB },
            { name: getMessage('ActivitySearch.tabs.bookmarks'), testID: testIds.BOOKMARKED_ACTIVITIES_TAB },
            { name: getMessage('ActivitySearch.tabs.myActivities'), testID: testIds.CUSTOM_ACTIVITIES_TAB },
          ]}
        />
      ) : (
        <LocaleText id="ActivitySearch.getStarted" accessibilityRole="header" style={styles.getStarted} />
      )}
      {tab === BOOKMARKED ? (
        <ActivityBookmarkLanding
          topActivityBookmarks={browsing.bookmarkActivities}
          topActivityVideoBookmarks={browsing.bookmarkedVideos}
          activitiesLoad={browsing.bookmarksLoad}
          videosLoad={browsing.videosLoad}
        />
      ) : (
        <ActivitySearchResults
          key={tab}
          items={showActivityFilterTabs ? tabItems : browsing.defaultActivities}
          load={load}
          tab={tab}
          searchTab={SEARCH_TAB_IDS.ACTIVITY}
          onScroll={browsing.loadMore}
        />
      )}
    </>
  );
};

const SearchingBody = ({ search, tab }: { search: Searching; tab: ActivityTab }) => (
  <>
    <TabSelector
      selectedTab={search.searchTab}
      onChangeTab={search.selectTab}
      tabNames={[
        {
          name: getMessage('ActivitySearch.tabs.activities', { TOTAL: search.searchActivitiesTotal }),
          testID: testIds.ACTIVITIES_TAB,
        },
        {
          name: getMessage('ActivitySearch.tabs.videos', { TOTAL: search.searchVideoTotal }),
          testID: testIds.VIDEOS_TAB,
        },
      ]}
    />
    <ActivitySearchResults
      key={`${search.searchTab} ${search.query}`}
      searching
      items={search.items}
      load={search.load}
      tab={tab}
      searchTab={search.searchTab}
      onScroll={search.loadMore}
    />
  </>
);

type ActivitySearchProps = {
  browsing: Browsing;
  search: Searching;
  isConnected: boolean;
  onBack?: () => void;
};

export const ActivitySearch = ({ browsing, search, isConnected, onBack }: ActivitySearchProps) => {
  const { showModal } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const onAddCustomActivitySuccess = () => {
    // The search that didn't find it would hide the new type.
    search.cancel();
    browsing.selectTab(CUSTOM);
  };
  const createOwn = () => showModal(screenIds.CUSTOM_ACTIVITY, { passProps: { onAddCustomActivitySuccess } });

  return (
    <View style={[baseStyle.pageContainer, { paddingBottom: bottom }]}>
      <PageHeader
        type={PageHeaderType.TAB_PAGE}
        text={getMessage('ActivitySearch.find')}
        leftButtonType={PageHeaderButtonType.BACK}
        onLeftButtonPress={onBack}
      />
      <SearchInput
        placeholder={getMessage('ActivitySearch.searchInput')}
        isSearching={search.searching}
        isConnected={isConnected}
        onSearch={search.submit}
        onCancel={search.cancel}
        testID={testIds.ACTIVITY_SEARCH_FIELD}
      />
      <View style={styles.body}>
        {search.searching ? (
          <SearchingBody search={search} tab={browsing.tab} />
        ) : (
          <BrowsingBody browsing={browsing} />
        )}
      </View>
      <TextButton
        type="primary"
        text={getMessage('ActivitySearch.customCTA')}
        accessibilityLabel={getMessage('ActivitySearch.a11y.customActivityButton')}
        testID={testIds.CREATE_OWN_ACTIVITY_BUTTON}
        onPress={createOwn}
        style={styles.create}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  getStarted: { ...baseStyle.formal, marginHorizontal: size(4), marginVertical: size(2) },
  create: { marginHorizontal: size(4), marginVertical: size(3) },
});
