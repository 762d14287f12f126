import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import type { Load } from '@/ui/loading/useLoad';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { ActivitySearchResults } from './ActivitySearchResults';
import { ACTIVITY_TAB_IDS, ActivityBookmarkPageType } from './searchConstants';
import type { SearchItem } from './searchItems';

type ActivityBookmarksProps = {
  activities: readonly SearchItem[];
  pageType?: ActivityBookmarkPageType;
  load?: Load;
  loadMoreBookmarkedVideos?: () => void;
};

export const ActivityBookmarks = ({
  activities,
  pageType,
  load,
  loadMoreBookmarkedVideos,
}: ActivityBookmarksProps) => {
  const { bottom } = useSafeAreaInsets();
  const isVideoPage = pageType === ActivityBookmarkPageType.ACTIVITY_VIDEO;
  return (
    <View style={[appTheme.baseStyle.pageContainer, { paddingBottom: bottom }]}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        text={getMessage(isVideoPage ? 'activityBookmarks.videoTitle' : 'activityBookmarks.activitiesTitle')}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <ActivitySearchResults
        items={activities}
        load={load}
        tab={ACTIVITY_TAB_IDS.BOOKMARKED}
        onScroll={loadMoreBookmarkedVideos}
        zeroStateStyle={styles.zeroState}
      />
    </View>
  );
};

const styles = StyleSheet.create({ zeroState: { marginTop: size(4) } });
