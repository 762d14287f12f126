import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { describeVideo, spokenTitle } from '../describeVideo';
import type { MovessaVideo } from '../records';
import { ActivityVideoBar } from './ActivityVideoBar';
import { VideoCard } from './VideoCard';

const width = size(67);

type ActivityVideoCarouselTileProps = {
  data: MovessaVideo;
  onPress: () => void;
  /** From 0. */
  carouselTileNumber: number;
  carouselTotalLength: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** The member is in the middle of planning another video. */
  fromPlannedActivity?: boolean;
  pageToPopTo?: string;
  testID?: string;
};

export const ActivityVideoCarouselTile = ({
  data,
  carouselTileNumber,
  carouselTotalLength,
  containerStyle,
  fromPlannedActivity,
  pageToPopTo,
  ...button
}: ActivityVideoCarouselTileProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { isCompactDevice, activityCarouselHeightSize } = useMetrics();
  const height = isCompactDevice ? size(38) : activityCarouselHeightSize;
  const { time, spokenLevels, spokenCategory } = describeVideo(data);
  const header = getMessage('activityVideoTile.carouselHeaderAccessibility', {
    FIRST: carouselTileNumber + 1,
    LAST: carouselTotalLength,
    DURATION: time,
    AWARDS: spokenLevels,
  });
  // A button is read as one, so its parts' labels are joined.
  const label = [header, spokenCategory, spokenTitle(data.title), data.longDescription]
    .filter(Boolean)
    .join(' ');

  return (
    <View style={styles.tile}>
      <VideoCard
        {...button}
        video={data}
        picture={{ width, height, multiplier: 1.6 }}
        accessibilityLabel={label}
        style={[styles.card, containerStyle]}
      />
      <ActivityVideoBar
        related
        data={data}
        index={carouselTileNumber}
        disableButton={fromPlannedActivity}
        onPress={() =>
          goToPage(screenIds.ACTIVITY_VIDEO_DETAIL, { passProps: { itemToDisplay: data, pageToPopTo } })
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { width },
  // Its bar stands level with its neighbours'.
  card: { flexGrow: 1 },
});
