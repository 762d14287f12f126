/*
 * Draws the day's three ring buttons, with Bonavits as a segmented ring and Zets and activity as
 * progress rings, all written out in one component. `useTotalsInView` decides which totals are
 * drawn, and everything below it, from ring fill to spoken label and press arguments, is worked
 * out from those on render. The local `Roundel` supplies the shared layout of button, ring, centre
 * and caption, while the lazily loaded `Ring` chooses the drawing from the shape of its props.
 */
import { type ReactNode, Suspense } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { convertBonavitsTotalsToSegments, getTotalBonavitsUsedAsFraction } from './bonavits';
import { Ring } from './LazyRing';
import type { RingProps } from './Ring';
import {
  getActivityAccessibilityLabel,
  getBonavitsAccessibilityLabel,
  getZetsAccessibilityLabel,
} from './spokenLabels';
import { type RoundelTotals, useTotalsInView } from './useTotalsInView';

const { baseStyle, colors } = appTheme;

type RoundelId = 'bonavits' | 'kivos' | 'activity';

export type RoundelsProps = RoundelTotals & {
  /**
   * The amounts come in the form they are displayed in: `used` is text for Bonavits and Zets and a
   * number for activity, whereas `allowed` is passed as a number by the three calls below.
   */
  onRoundelPress: (
    localeId: RoundelId,
    color: string,
    iconProps: { name: IconName; size: number },
    used: string | number,
    allowed: string | number,
  ) => void;
};

type RoundelProps = {
  caption: string;
  accessibilityLabel: string;
  testID?: string;
  onPress: () => void;
  /**
   * The presence of a `segments` key selects the segmented ring, so the progress rings below leave
   * it out altogether.
   */
  ring: RingProps;
  centre: ReactNode;
};

/**
 * What isn't named here, namely `accessibilityLabel`, `testID` and `onPress`, is spread onto the
 * button. The Suspense boundary sits within the sized ring view, so while the ring's code loads
 * its space stays empty but reserved, and the centre and the press handler are already there.
 * Screen readers skip the caption, since the button speaks its own label.
 */
const Roundel = ({ caption, ring, centre, ...button }: RoundelProps) => (
  <View style={styles.column}>
    <Button {...button} breadcrumbMessage={caption}>
      <View style={styles.ring}>
        <Suspense>
          <Ring {...ring} />
        </Suspense>
      </View>
      <View style={styles.centre}>{centre}</View>
    </Button>
    <Text aria-hidden style={styles.caption}>
      {caption}
    </Text>
  </View>
);

const RING_DIAMETER = 78;
/**
 * Common to the three rings. The two kinds share these field names, and both work out a radius of
 * (78 - 7.5) / 2 = 35.25 from them.
 */
const ring = { diameter: RING_DIAMETER, strokeWidth: 7.5 };
/**
 * Kept apart from `ring` because the segmented ring has no gradient tip.
 */
const tip = { gradientTipLength: 35 };
/**
 * An allowance of 0 yields 0 instead of a division by zero. The result isn't capped: 15 of 30
 * gives 0.5, and 40 of 30 about 1.33, which the ring shows as full.
 */
const shareOf = (used: number, allowed: number) => (allowed > 0 ? used / allowed : 0);

/** The day's Bonavits, Zets and activity at a glance. */
export const Roundels = ({ onRoundelPress, ...totals }: RoundelsProps) => {
  const { getMessage } = useLocaleAndNavigation();
  // Use these rather than the props from here on; mixing the two would let a label or a press
  // report figures the rings don't show yet.
  const { foodTotals, activityTotals } = useTotalsInView(totals);
  const { totalZetsForDay, totalAvailableZets, totalZetsStringRepresentation } = foodTotals;
  // Without an allowance there are no segments to fill, and the ring falls back to one empty
  // track.
  const { allowedBonavitTotal = 0 } = foodTotals;
  // Completed minutes set how far the ring fills, while the centre and the spoken label use the
  // planned ones. With 15 of 30 minutes done, the ring is half full and the centre shows 30.
  const { completedDailyActivityMins, plannedDailyActivityMins } = activityTotals;
  // Steers both the ring and its centre. If no Zets are available the share is 0, so the icon
  // stays in the centre even when some have been used.
  const zetShare = shareOf(totalZetsForDay, totalAvailableZets);

  // The same icon objects are drawn in the centres and passed on by a press, so a change of size
  // here reaches the press handler too.
  const bonavitsIcon = { name: iconNames.BONAVITS_ALL, size: 36 };
  const zetsIcon = { name: iconNames.ZETS_ALLOWANCE, size: 26 };
  const activityIcon = { name: iconNames.ACTIVITY, size: 30 };

  return (
    <View style={styles.row}>
      <Roundel
        caption={getMessage('dailyOverviewRoundels.bonavits')}
        accessibilityLabel={getBonavitsAccessibilityLabel(foodTotals)}
        onPress={() =>
          onRoundelPress(
            'bonavits',
            colors.brandRed,
            bonavitsIcon,
            getTotalBonavitsUsedAsFraction(foodTotals),
            allowedBonavitTotal,
          )
        }
        ring={{
          ...ring,
          gapDeg: 12,
          segments: convertBonavitsTotalsToSegments(foodTotals, allowedBonavitTotal),
        }}
        centre={<Icon {...bonavitsIcon} color={colors.primaryDark} />}
      />
      <Roundel
        caption={getMessage('dailyOverviewRoundels.kivos')}
        accessibilityLabel={getZetsAccessibilityLabel(foodTotals)}
        testID="dailyOverviewRoundels0"
        onPress={() =>
          onRoundelPress(
            'kivos',
            colors.purple500,
            zetsIcon,
            totalZetsStringRepresentation,
            totalAvailableZets,
          )
        }
        ring={{
          ...ring,
          ...tip,
          progress: zetShare * 100,
          color: colors.purple500,
          gradientTipColor: colors.purple300,
        }}
        centre={
          zetShare > 0 ? (
            <Text testID={testIds.ZET_ROUNDEL} maxFontSizeMultiplier={1.2} style={styles.zets}>
              {totalZetsStringRepresentation}
            </Text>
          ) : (
            <Icon {...zetsIcon} color={colors.primaryDark} />
          )
        }
      />
      <Roundel
        caption={getMessage('dailyOverviewRoundels.activity')}
        accessibilityLabel={getActivityAccessibilityLabel(plannedDailyActivityMins)}
        testID="dailyOverviewRoundels1"
        onPress={() =>
          onRoundelPress(
            'activity',
            colors.red500,
            activityIcon,
            completedDailyActivityMins,
            plannedDailyActivityMins,
          )
        }
        ring={{
          ...ring,
          ...tip,
          progress: shareOf(completedDailyActivityMins, plannedDailyActivityMins) * 100,
          color: colors.red500,
          gradientTipColor: colors.red300,
        }}
        centre={
          plannedDailyActivityMins > 0 ? (
            <Text maxFontSizeMultiplier={1.2} style={styles.minutes}>
              {getMessage('activityDuration.activityTotals', { TOTAL_MINUTES: plannedDailyActivityMins })}
            </Text>
          ) : (
            <Icon {...activityIcon} color={colors.primaryDark} />
          )
        }
      />
    </View>
  );
};

/**
 * The ring's view takes its size from `RING_DIAMETER`, which is also the diameter given to the
 * drawing, so the two can't drift apart. `centre` is positioned over the ring and doesn't add to
 * the button's height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', backgroundColor: colors.primaryLight },
  column: { width: 104, alignItems: 'center' },
  ring: { width: RING_DIAMETER, height: RING_DIAMETER },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  caption: {
    ...baseStyle.dataLabelsMedium,
    minHeight: size(10),
    marginTop: size(1),
    color: colors.primaryDark,
    textAlign: 'center',
  },
  zets: { ...baseStyle.smallTitles, color: colors.vittaraColors.purple },
  minutes: { ...baseStyle.formalLight, color: colors.primaryDark, textAlign: 'center' },
});
