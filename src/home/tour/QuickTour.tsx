import { useEffect, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Modal } from '@/platform/display/Modal';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { QuickTourModal } from './QuickTourModal';
import { isOnboardingTourTabStep, type QuickTourStep, QuickTourSteps, tourSteps } from './quickTourSteps';
import { SpotlightMask } from './SpotlightMask';
import { placeArrow, type Spotlight, spotlightOn } from './spotlight';
import { measureStep, type TourAnchors } from './tourFrames';

const { colors, images, metrics } = appTheme;

const ARROW_HEIGHT = metrics.isCompactDevice ? size(17) : size(20);

type QuickTourProps = {
  anchors: TourAnchors;
  isOnlineMember: boolean;
  onComplete: () => void;
  onStop: () => void;
};

/** Darkens the window, tab bar included, and walks through the steps. */
export default function QuickTour({ anchors, isOnlineMember, onComplete, onStop }: QuickTourProps) {
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const [canvas, setCanvas] = useState({ width: window.width, height: window.height });
  const [wanted, setWanted] = useState<QuickTourStep>(QuickTourSteps.INTRO);
  // Card and spotlight change together, once the step's subject has been measured.
  const [{ step, spotlight }, setShown] = useState<{ step: QuickTourStep; spotlight?: Spotlight }>({
    step: wanted,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the subject moves when the window's size changes
  useEffect(() => {
    let isCurrent = true;
    void measureStep(wanted, anchors).then((frame) => {
      if (isCurrent) setShown({ step: wanted, spotlight: frame && spotlightOn(wanted, frame) });
    });
    return () => {
      isCurrent = false;
    };
  }, [wanted, anchors, canvas]);

  const arrow = spotlight && placeArrow(step, spotlight, ARROW_HEIGHT);
  const beside =
    arrow &&
    (isOnboardingTourTabStep(step)
      ? ({ justifyContent: 'flex-end', bottom: canvas.height - arrow.box.top } as const)
      : ({ justifyContent: 'flex-start', top: arrow.box.top + arrow.box.height } as const));

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onStop}
    >
      <View
        style={styles.fill}
        onLayout={({ nativeEvent: { layout } }) => setCanvas({ width: layout.width, height: layout.height })}
      >
        <SpotlightMask {...canvas} spotlight={spotlight} />
        {arrow && (
          <Image
            source={images[arrow.picture]}
            resizeMode="stretch"
            tintColor={colors.white}
            style={[styles.arrow, arrow.box, arrow.isMirrored && styles.mirrored]}
          />
        )}
        <View style={[styles.place, { top: insets.top + size(4), bottom: insets.bottom + size(4) }, beside]}>
          <View style={styles.card}>
            <QuickTourModal
              currentStep={step}
              isOnlineMember={isOnlineMember}
              handleNext={() => setWanted(tourSteps[tourSteps.indexOf(step) + 1] ?? step)}
              handleStop={onStop}
              onboarderComplete={onComplete}
            />
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  arrow: { position: 'absolute' },
  mirrored: { transform: [{ scaleX: -1 }] },
  place: { position: 'absolute', left: '5%', right: '5%', justifyContent: 'center' },
  card: { flexShrink: 1, overflow: 'hidden', borderRadius: size(4), backgroundColor: colors.primaryLight },
});
