import { ScrollView, StyleSheet, View } from 'react-native';
import { AddToPlannerButton } from '@/common/interactions/AddToPlannerButton';
import { BookmarkButton, InteractionBar } from '@/common/interactions/InteractionBar';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { VideoBlock } from '@/common/tiles/video/VideoBlock';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Loaded } from '@/ui/loading/Loaded';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import type { Load } from '@/ui/loading/useLoad';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { MovessaVideo } from '../records';
import { isCoolDown } from '../videoFlags';
import type { VideoTrail } from '../videoMoves';
import { CoolDownPrompt } from './CoolDownPrompt';
import { RelatedVideos } from './RelatedVideos';
import { VideoFacts } from './VideoFacts';

const { baseStyle, colors } = appTheme;

type MovessaVideoDetailProps = VideoTrail & { video?: MovessaVideo; load: Load };

export const MovessaVideoDetail = ({
  video,
  load,
  navigateToCoolDowns,
  pageToPopTo = screenIds.MOVESSA_VIDEO_SEARCH,
  fromPlannedActivity = false,
}: MovessaVideoDetailProps) => {
  const { getMessage, goToPage, popTo } = useLocaleAndNavigation();
  const isLoading = load.status === 'loading';
  const isACoolDown = video !== undefined && isCoolDown(video);
  const addToPlanner = () =>
    video && goToPage(screenIds.ACTIVITY_VIDEO_DETAIL, { passProps: { itemToDisplay: video, pageToPopTo } });

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.TAB_PAGE}
        text={getMessage(
          isACoolDown ? 'movessaVideoDetail.pageHeaderCoolDown' : 'movessaVideoDetail.pageHeader',
        )}
        leftButtonType={PageHeaderButtonType.BACK}
      />
      <View style={styles.body}>
        {video ? (
          <>
            {isLoading ? (
              <View style={styles.placeholder} />
            ) : (
              <VideoBlock video={{ videoId: video.id }} videoThumbnail={{ src: video.media?.content }} />
            )}
            <ScrollView
              testID={testIds.ACTIVITY_VIDEO_DETAIL_SCROLL_VIEW}
              contentContainerStyle={styles.content}
            >
              <VideoFacts video={video} />
              {!isACoolDown && !fromPlannedActivity && (
                <CoolDownPrompt
                  onPress={navigateToCoolDowns && (() => popTo(pageToPopTo, navigateToCoolDowns))}
                />
              )}
              {video.relatedVideos && (
                <RelatedVideos
                  videos={video.relatedVideos}
                  isLoading={isLoading}
                  trail={{ navigateToCoolDowns, pageToPopTo, fromPlannedActivity }}
                />
              )}
            </ScrollView>
          </>
        ) : (
          !isLoading && <Loaded load={load} />
        )}
        <LoadingOverlay visible={isLoading} />
      </View>
      <InteractionBar>
        {video && (
          <BookmarkButton
            article={video}
            type={RelatedEntityKind.MOVESSA_VIDEO}
            testID={testIds.ACTIVITY_VIDEO_DETAIL_BOOKMARK_BUTTON}
          />
        )}
        <AddToPlannerButton flexGrow disableButton={fromPlannedActivity || !video} onPress={addToPlanner} />
      </InteractionBar>
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center' },
  // As high as the player, so that the text stays where it is.
  placeholder: { aspectRatio: 16 / 9, backgroundColor: colors.lightTone },
  content: { paddingBottom: size(4) },
});
