import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { Slider } from '@/platform/controls/Slider';
import { Button } from '@/ui/buttons/Button';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { formatProgressDuration } from './formatProgressDuration';
import { PauseIcon, PlayIcon } from './playIcons';
import type { PodcastPlayer } from './podcastPlayer';

const { baseStyle, colors } = appTheme;

export const Player = ({ player }: { player: PodcastPlayer }) => {
  const { track, isPlaying, position, duration, hasFailed, toggle, seekToFragment } = player;
  const cover = Math.max(useSafeAreaInsets().bottom, useTabBarCover());
  const [elapsed, total] = [formatProgressDuration(position), formatProgressDuration(duration)];
  return (
    <View testID={testIds.PODCAST_PLAYER} style={[styles.bar, { paddingBottom: cover + size(1) }]}>
      <View style={styles.row}>
        <Button
          onPress={toggle}
          isRepeatable
          accessibilityLabel={getMessage(isPlaying ? 'podcast.pause' : 'podcast.play')}
          breadcrumbMessage={track?.title}
          backgroundStyle={circle(size(11))}
        >
          {isPlaying ? <PauseIcon /> : <PlayIcon />}
        </Button>
        <Text style={styles.title}>{track?.title}</Text>
      </View>
      {hasFailed ? (
        <View style={styles.row}>
          <LocaleText id="podcast.cannotPlay" accessibilityRole="alert" style={styles.failure} />
        </View>
      ) : (
        <View style={styles.row}>
          <Text style={styles.time}>{elapsed}</Text>
          <Slider
            value={position}
            maximumValue={duration}
            disabled={duration === 0}
            onSlidingComplete={seekToFragment}
            trackColor={colors.lightTone}
            thumbColor={colors.brandRed}
            accessibilityLabel={getMessage('podcast.position')}
            valueText={elapsed}
            style={styles.slider}
          />
          <Text style={styles.time}>{total}</Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    paddingTop: size(2),
    paddingHorizontal: size(4),
    borderTopWidth: size(2),
    borderTopColor: colors.lightTone,
    backgroundColor: colors.primaryLight,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(3), minHeight: size(11) },
  title: { ...baseStyle.formal, flex: 1 },
  time: { ...baseStyle.dataLabelsSmall, fontVariant: ['tabular-nums'] },
  slider: { flex: 1, height: size(11) },
  failure: { ...baseStyle.primaryFootnote, flex: 1, color: colors.error },
});
