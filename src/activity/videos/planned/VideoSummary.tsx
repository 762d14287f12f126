import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { CharacteristicTabs } from '@/food/characteristics/CharacteristicTabs';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { uniqueIdFor } from '@/navigation/uniqueMoves';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import type { VideoCopy } from '../../activities/records';
import { describeVideo } from '../describeVideo';
import { LevelImage } from '../tiles/LevelImage';
import { VideoThumbnail } from '../tiles/VideoThumbnail';

const { baseStyle, colors, metrics } = appTheme;
const PICTURE_HEIGHT = size(40);

const tabs = [iconNames.INFORMATION, iconNames.VIDEO].map((name, id) => ({
  id,
  locale: name,
  color: colors.primaryDark,
  child: <Icon name={name} size={metrics.iconSize} color={colors.primaryDark} />,
}));

const Row = ({ label, children }: { label: PlainMessageKey; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={baseStyle.smallTitles}>{getMessage(label)}</Text>
    {children}
  </View>
);

const Information = ({ video }: { video: VideoCopy }) => {
  const { levels, time, category } = describeVideo(video);
  return (
    <>
      <Row label="activityDetail.activityLevel">
        {levels.map((level) => (
          <LevelImage
            key={level.name}
            level={level}
            label={getMessage('activityDetail.a11y.movessaLevel', { AWARD: level.name })}
          />
        ))}
      </Row>
      <Row label="activityDetail.time">
        <Text style={baseStyle.body}>{time}</Text>
      </Row>
      <Row label="activityDetail.activityType">
        <Text style={baseStyle.body}>{category}</Text>
      </Row>
    </>
  );
};

const Picture = ({ video: { id = '', media } }: { video: VideoCopy }) => {
  const { goToPage } = useLocaleAndNavigation();
  const { activityImageWidthSize } = useMetrics();
  const open = () =>
    goToPage(screenIds.MOVESSA_VIDEO_DETAIL, {
      passProps: {
        id,
        fromPlannedActivity: true,
        uniqueId: uniqueIdFor(screenIds.MOVESSA_VIDEO_DETAIL, id, 999),
      },
    });
  return (
    <Button accessibilityLabel={getMessage('activityDetail.a11y.thumbnailVideo')} onPress={open}>
      <VideoThumbnail
        image={media?.content}
        width={activityImageWidthSize}
        height={PICTURE_HEIGHT}
        multiplier={1.7}
      />
    </Button>
  );
};

/** A video's facts and its picture, under two tabs. */
export const VideoSummary = ({ video }: { video: VideoCopy }) => {
  const [tab, setTab] = useState(0);
  return (
    <>
      <CharacteristicTabs tags={tabs} selectedId={tab} onChange={setTab} />
      <View style={styles.page}>{tab === 0 ? <Information video={video} /> : <Picture video={video} />}</View>
    </>
  );
};

const styles = StyleSheet.create({
  // The form below stays where it is when the tab changes.
  page: { minHeight: PICTURE_HEIGHT, gap: size(2), marginHorizontal: size(4) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: size(2) },
});
