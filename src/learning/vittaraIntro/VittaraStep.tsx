import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import PlayButton from '@/illustrations/plan-introduction/PlayButton';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { isiOS } from '@/platform/system/platformFlags';
import { Button } from '@/ui/buttons/Button';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { Drawing } from '../lesson/parts/Drawing';
import { introStyles } from './introStyles';

const { baseStyle, colors, metrics } = appTheme;

export const introVideoIds = { ZEROFOOD: '7700000000001', BONAVITS: '7700000000002', ZETS: '7700000000003' };

type VittaraStepProps = {
  step: 1 | 2 | 3;
  stepComponent: ReactNode;
  description2Style: StyleProp<TextStyle>;
  description3?: PlainMessageKey;
  playColour: string;
  videoId: string;
  isStartScreen: boolean;
};

export const VittaraStep = ({
  step,
  stepComponent,
  description2Style,
  description3,
  playColour,
  videoId,
  isStartScreen,
}: VittaraStepProps) => {
  const { screenWidth } = useMetrics();
  const { goToPage, showModal } = useLocaleAndNavigation();
  const watch = () => {
    const open = isiOS && !isStartScreen ? goToPage : showModal;
    open(screenIds.FULL_SCREEN_VIDEO, {
      passProps: { video: { videoId }, fullScreen: true, ...(isiOS && isStartScreen && { isStartScreen }) },
    });
  };
  return (
    <View style={styles.card}>
      <Drawing label={`vittara.vittaraStep${step}.stepLabel`}>{stepComponent}</Drawing>
      <LocaleText id={`vittara.vittaraStep${step}.description1`} style={introStyles.elegant} />
      <LocaleText
        id={`vittara.vittaraStep${step}.description2`}
        style={[introStyles.elegant, description2Style]}
      />
      {description3 && <LocaleText id={description3} style={introStyles.elegant} />}
      <Button
        onPress={watch}
        style={[styles.video, { width: screenWidth * 0.85 }]}
        backgroundStyle={styles.band}
      >
        <PlayButton colour={playColour} />
        <LocaleText id="vittara.vittaraSteps.videoLabel" style={baseStyle.formal} />
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: size(5), paddingVertical: size(12), paddingHorizontal: size(6) },
  video: { marginTop: size(2) },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(4),
    padding: size(4),
    borderRadius: metrics.borderRadius,
    backgroundColor: colors.warmTone,
  },
});
