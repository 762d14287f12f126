/*
 * Shows a heading and a horizontal row of videos related to the one on screen. The parent supplies
 * both the videos and the loading flag, and the flag decides whether an entry is drawn as a
 * skeleton or as a tile. Pressing a tile opens a further detail screen that carries the same
 * trail.
 */
import { StyleSheet } from 'react-native';
import { AppRecordingScreenNames } from '@/analytics/recordingScreenNames';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { uniqueIdFor } from '@/navigation/uniqueMoves';
import { LocaleText } from '@/ui/controls/LocaleText';
import { HorizontalTileList } from '@/ui/lists/HorizontalTileList';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { MovessaVideo } from '../records';
import { ActivityVideoCarouselTile } from '../tiles/ActivityVideoCarouselTile';
import { ActivityVideoTileSkeleton } from '../tiles/ActivityVideoTileSkeleton';
import type { VideoTrail } from '../videoMoves';

/**
 * Skeletons are drawn from the entries of videos too, so while loading the parent has to pass
 * filler entries to have any placeholders in the row.
 */
type Props = { videos: readonly MovessaVideo[]; isLoading: boolean; trail: VideoTrail };

export const RelatedVideos = ({ videos, isLoading, trail }: Props) => {
  const { goToPage } = useLocaleAndNavigation();
  // The trail is spread first, so the id and the other values below win over any of the same name
  // in it. One detail screen opens another of the same kind here, hence a uniqueId built from the
  // video's id as well as the screen's.
  const open = ({ id }: MovessaVideo) =>
    goToPage(screenIds.MOVESSA_VIDEO_DETAIL, {
      passProps: {
        ...trail,
        id,
        uniqueId: uniqueIdFor(screenIds.MOVESSA_VIDEO_DETAIL, id, 999),
        recordingScreenName: AppRecordingScreenNames.MOVESSA_RELATED_VIDEO,
      },
    });

  return (
    <>
      <LocaleText id="movessaVideoDetail.relatedVideo" accessibilityRole="header" style={styles.heading} />
      <HorizontalTileList
        data={videos}
        contentContainerStyle={styles.tiles}
        renderItem={(video, index) =>
          isLoading ? (
            <ActivityVideoTileSkeleton />
          ) : (
            <ActivityVideoCarouselTile
              data={video}
              carouselTileNumber={index}
              carouselTotalLength={videos.length}
              fromPlannedActivity={trail.fromPlannedActivity}
              pageToPopTo={trail.pageToPopTo}
              onPress={() => open(video)}
            />
          )
        }
      />
    </>
  );
};

const styles = StyleSheet.create({
  heading: { ...appTheme.baseStyle.secondaryHeader, margin: size(6), marginBottom: size(4) },
  tiles: { paddingHorizontal: size(6) },
});
