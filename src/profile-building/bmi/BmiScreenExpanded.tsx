import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { lockToLandscape, lockToPortrait } from '@/platform/display/orientation';
import { isAndroid } from '@/platform/system/platformFlags';
import { useIsShown } from '@/ui/dialogs/useIsShown';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { BmiChart, CHART_RATIO } from './BmiChart';

const { colors, metrics } = appTheme;

/** The screen beneath is upright again before it shows. */
const TURNING_TIME = 150;

type Props = { onMount?: () => void; onDismiss?: () => void };

/** On Android it is the modal that is turned on its side. */
export const BmiScreenExpanded = ({ onMount, onDismiss }: Props) => {
  const { goBack, dismissModal } = useLocaleAndNavigation();
  const { width, height } = useWindowDimensions();
  const isShown = useIsShown();

  const enter = useEffectEvent(() => onMount?.());
  const leave = useEffectEvent(() => onDismiss?.());
  useEffect(() => {
    if (!isAndroid) lockToLandscape();
    enter();
    return () => {
      if (!isAndroid) lockToPortrait();
      leave();
    };
  }, []);

  const shrink = () => {
    if (isAndroid) return dismissModal();
    lockToPortrait();
    setTimeout(() => isShown() && goBack(), TURNING_TIME);
  };

  const chartWidth = Math.min(metrics.screenWidth + size(15), width, (height - size(4)) * CHART_RATIO);
  return (
    <View style={styles.page}>
      <BmiChart isExpanded isButtonBeside={width > height} width={chartWidth} onResize={shrink} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.white },
});
