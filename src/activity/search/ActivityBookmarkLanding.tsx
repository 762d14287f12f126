import { ScrollView, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { iconNames } from '@/ui/icons/iconNames';
import { ListNotice } from '@/ui/lists/ListNotice';
import { Loaded } from '@/ui/loading/Loaded';
import type { Load } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { ActivitySearchItem } from './ActivitySearchItem';
import { BookmarkSectionHeader } from './BookmarkSectionHeader';
import { ActivityBookmarkPageType } from './searchConstants';
import type { SearchItem } from './searchItems';

const SHOWN = 3;

type SectionProps = {
  title: PlainMessageKey;
  zeroState: PlainMessageKey;
  items: readonly SearchItem[];
  load: Load;
  pageType?: ActivityBookmarkPageType;
};

const Section = ({ title, zeroState, items, load, pageType }: SectionProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  return (
    <>
      <BookmarkSectionHeader
        title={getMessage(title)}
        disabled={items.length <= SHOWN}
        onPress={() => goToPage(screenIds.ACTIVITY_BOOKMARKS, { passProps: { pageType } })}
      />
      {items.slice(0, SHOWN).map((item) => (
        <ActivitySearchItem key={item.id} item={item} />
      ))}
      {items.length === 0 && (
        <Loaded load={load}>
          <View testID={testIds.BOOKMARK_LANDING_ZERO_STATE}>
            <ListNotice icon={iconNames.LIGHTBULB} text={zeroState} />
          </View>
        </Loaded>
      )}
    </>
  );
};

type ActivityBookmarkLandingProps = {
  topActivityBookmarks: readonly SearchItem[];
  topActivityVideoBookmarks: readonly SearchItem[];
  activitiesLoad: Load;
  videosLoad: Load;
};

export const ActivityBookmarkLanding = (props: ActivityBookmarkLandingProps) => (
  <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled">
    <Section
      title="ActivitySearch.bookmarkedActivities"
      zeroState="activityBookmarkLanding.bookmarkActivityZeroState"
      items={props.topActivityBookmarks}
      load={props.activitiesLoad}
    />
    <Section
      title="ActivitySearch.bookmarkedVideos"
      zeroState="activityBookmarkLanding.bookmarkActivityVideoZeroState"
      items={props.topActivityVideoBookmarks}
      load={props.videosLoad}
      pageType={ActivityBookmarkPageType.ACTIVITY_VIDEO}
    />
  </ScrollView>
);
