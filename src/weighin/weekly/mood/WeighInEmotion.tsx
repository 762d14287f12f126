import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { useScreenReaderEnabled } from '@/platform/accessibility/useScreenReaderEnabled';
import { LocaleText } from '@/ui/controls/LocaleText';
import { IconButton } from '@/ui/icons/IconButton';
import type { FieldProps } from '@/ui/inputs/fieldProps';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { type Emotion, weighInEmotions } from '../../weighInEmotions';
import { stepStyles } from '../stepStyles';

const { colors, metrics } = appTheme;
const ARCH_HEIGHT = Math.min(metrics.emotionContainerHeight, size(64)) * 0.2;

/** How far below the arch's top a face stands. */
const dropOf = (index: number) =>
  Math.round(ARCH_HEIGHT * (1 - Math.sin((Math.PI * index) / (weighInEmotions.length - 1))));

type MoodField = FieldProps<Emotion | ''>;
type FaceProps = Pick<MoodField, 'input'> & {
  iconSize: number;
  emotion: Emotion;
  selectedMoodID?: number;
  drop: number;
  testID: string;
};

const EmotionIconButton = ({ input, iconSize, emotion, selectedMoodID, drop, testID }: FaceProps) => (
  <IconButton
    icon={emotion.icon}
    maskInfo
    iconSize={iconSize}
    iconColor={emotion.id === selectedMoodID ? colors.green500 : colors.midTone}
    onPress={() => input.onChange(emotion)}
    accessibilityRole="radio"
    accessibilityLabel={getMessage(emotion.title)}
    accessibilityState={{ checked: emotion.id === selectedMoodID }}
    testID={testID}
    containerStyle={[styles.face, { marginTop: drop }]}
  />
);

/** Five faces in an arch, and what the chosen one says. A screen reader gets a straight row, which it reads in order. */
export const WeighInEmotion = ({ input }: MoodField) => {
  const width = Math.min(useMetrics().emotionContainerWidth, size(120));
  const isFlat = useScreenReaderEnabled();
  const selectedMood = input.value || undefined;
  return (
    <>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={getMessage('mood.subTitle')}
        style={[styles.arch, { width }]}
      >
        {weighInEmotions.map((emotion, index) => (
          <EmotionIconButton
            key={emotion.id}
            input={input}
            iconSize={width / 5.5}
            emotion={emotion}
            selectedMoodID={selectedMood?.id}
            drop={isFlat ? 0 : dropOf(index)}
            testID={`${testIds.WEIGH_IN_EMOTION}-${index}`}
          />
        ))}
      </View>
      {selectedMood && (
        <View accessible accessibilityLiveRegion="polite" style={styles.description}>
          <LocaleText id={selectedMood.title} maxFontSizeMultiplier={1} style={stepStyles.heading} />
          <LocaleText id={selectedMood.text} style={stepStyles.text} />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  arch: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    alignSelf: 'center',
    marginTop: size(8),
  },
  face: { flex: 1, alignItems: 'center' },
  description: { marginTop: size(5), gap: size(2) },
});
