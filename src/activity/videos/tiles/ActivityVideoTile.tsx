import { StyleSheet, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { isSkeletonItem, type SkeletonItem } from '@/ui/lists/createSkeletonItems';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { describeVideo, spokenTitle } from '../describeVideo';
import type { MovessaVideo } from '../records';
import { ActivityVideoBar } from './ActivityVideoBar';
import { ActivityVideoTileSkeleton } from './ActivityVideoTileSkeleton';
import { VideoCard } from './VideoCard';

type ActivityVideoTileProps = {
  data: MovessaVideo | SkeletonItem;
  onPress: (video: MovessaVideo) => void;
  /** From 0. */
  tileNumber: number;
  totalLength: number | string;
  pageToPopTo?: string;
  testID?: string;
};

export const ActivityVideoTile = ({
  data,
  onPress,
  tileNumber,
  totalLength,
  pageToPopTo,
  testID,
}: ActivityVideoTileProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const { activityImageWidthSize: width } = useMetrics();
  if (isSkeletonItem(data)) return <ActivityVideoTileSkeleton />;

  const { time, spokenLevels, spokenCategory } = describeVideo(data);
  const label = getMessage('activityVideoTile.headerAccessibility', {
    FIRST: tileNumber + 1,
    LAST: totalLength,
    DURATION: time,
    AWARDS: spokenLevels,
    TYPE: spokenCategory ?? null,
    HEADING: spokenTitle(data.title),
    DATA: data.longDescription ?? null,
  });
  const addToPlanner = () =>
    goToPage(screenIds.ACTIVITY_VIDEO_DETAIL, {
      passProps: { itemToDisplay: data, navigateBack: true, pageToPopTo },
    });

  return (
    <View testID={testID} style={styles.tile}>
      <VideoCard
        video={data}
        picture={{ width, height: (width * 9) / 16, multiplier: 1.7 }}
        accessibilityLabel={label}
        onPress={() => onPress(data)}
      />
      <ActivityVideoBar data={data} index={tileNumber} onPress={addToPlanner} />
    </View>
  );
};

const styles = StyleSheet.create({ tile: { marginHorizontal: size(4) } });
