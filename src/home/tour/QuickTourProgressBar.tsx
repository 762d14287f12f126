import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { animate } from '@/platform/display/animate';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { AnimatedProgressBar } from '@/ui/loading/AnimatedProgressBar';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

type QuickTourProgressBarProps = { currentScreen: number; totalScreens: number; onClose: () => void };

export const QuickTourProgressBar = ({ currentScreen, totalScreens, onClose }: QuickTourProgressBarProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(
    () => animate(progress, (currentScreen / totalScreens) * 100, 250),
    [progress, currentScreen, totalScreens],
  );
  return (
    <View style={styles.row}>
      <AnimatedProgressBar
        isLoaded
        isNoBorder
        progress={progress}
        width={100}
        barHeight={size(2)}
        backgroundColor={colors.quickTourColors.redLight}
        barColor={colors.quickTourColors.red}
      />
      <CloseButton
        onClose={onClose}
        iconSize={size(4)}
        iconColor={colors.darkTone}
        closeButtonStyle={styles.close}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: size(12), alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: size(4), right: size(4) },
});
