import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { PrivacyType } from '@/auth/profile/privacy';
import { CardTitle } from '@/common/awards/CardTitle';
import { PrivacyToggleContainer } from '@/common/awards/privacy/PrivacyToggleContainer';
import type { UnitSystem } from '@/config/unitSystem';
import { getMessage } from '@/messages/catalogue';
import { animate } from '@/platform/display/animate';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { AnimatedProgressBar } from '@/ui/loading/AnimatedProgressBar';
import { getWeightValue } from '@/ui/numbers/getWeightValue';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useMetrics } from '@/ui/theme/useMetrics';
import { ProgressChartPreview } from './ProgressChartPreview';
import type { ProgressFigures } from './progressFigures';
import { WeightLabel } from './WeightLabel';

const { baseStyle, colors } = appTheme;

const BAR_HEIGHT = size(4);
const FILL_MS = 800;
const PADLOCK_TOUCH_MARGIN = { top: 10, bottom: 10, left: 30, right: 30 };

export const getBarWidth = (screenWidth: number, own?: boolean) => screenWidth - (own ? size(14) : size(8));

/** Where the card stands. */
export type Embedding = {
  isOwnUserProfile?: boolean;
  isHomeScreen?: boolean;
  isPreview?: boolean;
  hasJourney?: boolean;
  hasWeighIns?: boolean;
  testID?: string;
};

type Props = Embedding & ProgressFigures & { weightUnit?: UnitSystem; isPregnant?: boolean };

export const WeightProgress = ({
  isOwnUserProfile,
  isHomeScreen,
  isPreview,
  hasJourney,
  hasWeighIns,
  testID,
  weightUnit,
  isPregnant,
  lostWeight,
  percentage,
  isLoaded,
  ...weights
}: Props) => {
  const [progressBarWidth] = useState(() => new Animated.Value(0));
  useEffect(() => animate(progressBarWidth, percentage, FILL_MS), [progressBarWidth, percentage]);
  const width = getBarWidth(useMetrics().screenWidth, isOwnUserProfile);
  const loss = { weight: lostWeight, weightUnit };
  const TOTAL = getWeightValue({ ...loss, useAbbreviation: false });
  const hasChart = !isHomeScreen && isOwnUserProfile && hasJourney && hasWeighIns;

  return (
    <View testID={testID} style={isOwnUserProfile ? styles.own : styles.other}>
      {!isHomeScreen && (
        <CardTitle title="weightProgress.title">
          {isOwnUserProfile && !isPreview && (
            <PrivacyToggleContainer
              privacyType={PrivacyType.TOTAL_WEIGHT_LOSS}
              hitSlop={PADLOCK_TOUCH_MARGIN}
            />
          )}
        </CardTitle>
      )}
      {hasChart && <ProgressChartPreview hasWeighIns={hasWeighIns} isPregnant={isPregnant} />}
      <View style={[styles.body, { width }, hasChart && styles.underButton]}>
        <View
          accessible
          role="group"
          accessibilityLabel={
            isOwnUserProfile
              ? getMessage('weightProgress.lostAccessibility', { TOTAL })
              : getMessage('weightProgress.lost') + TOTAL
          }
        >
          <Text ref={maskSensitiveView} aria-hidden style={baseStyle.formalOriginal}>
            {getMessage('weightProgress.lost')}
            <Text style={baseStyle.details}>{getWeightValue(loss)}</Text>
          </Text>
        </View>
        <View style={styles.track}>
          <View style={styles.fill}>
            <AnimatedProgressBar
              isLoaded={isLoaded}
              progress={progressBarWidth}
              width={width}
              barHeight={BAR_HEIGHT}
              backgroundColor={colors.primaryLight}
              isNoBorder
            />
          </View>
        </View>
        {isOwnUserProfile && (
          <View testID={testIds.WEIGHT_PROGRESS} style={styles.weights}>
            {(['start', 'current', 'target'] as const).map((name) => (
              <WeightLabel
                key={name}
                value={weights[`${name}Weight`]}
                weightUnit={weightUnit}
                label={getMessage(`weightProgress.${name}`)}
                accessibilityLabel={getMessage(`weightProgress.${name}Weight`)}
              />
            ))}
          </View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  own: { backgroundColor: colors.primaryLight },
  other: { backgroundColor: colors.warmTone },
  body: { alignSelf: 'center', paddingVertical: size(4), gap: size(2) },
  underButton: { paddingTop: 0 },
  track: {
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT / 2,
    borderWidth: 1,
    borderColor: colors.lightTone,
    backgroundColor: colors.primaryLight,
    overflow: 'hidden',
  },
  fill: { position: 'absolute', top: -1, left: -1 },
  weights: { flexDirection: 'row', justifyContent: 'space-between', gap: size(2), marginTop: size(2) },
});
