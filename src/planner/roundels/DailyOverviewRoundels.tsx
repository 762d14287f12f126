/*
 * Draws a row of captioned ring buttons: a segmented one for Bonavits, laid out here, followed by
 * one per entry that `createRoundelConfigs` returns. The incoming totals first pass through
 * `useTotalsInView`, and the rings, spoken labels and press arguments are then derived from what
 * that hook returns, so they agree with one another even while newer totals wait. A press hands
 * the ring's id, colour, icon and amounts to `onRoundelPress`. The ring drawing loads separately,
 * so captions, centres and buttons work before it arrives.
 */
import { type ReactNode, Suspense } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { convertBonavitsTotalsToSegments, getTotalBonavitsUsedAsFraction } from './bonavits';
import { createRoundelConfigs } from './createRoundelConfigs';
import { Ring } from './LazyRing';
import type { RingProps } from './Ring';
import { getAccessibilityLabel, getBonavitsAccessibilityLabel } from './spokenLabels';
import { type RoundelTotals, useTotalsInView } from './useTotalsInView';

const { baseStyle, colors } = appTheme;

type RoundelId = 'bonavits' | 'kivos' | 'activity';

type DailyOverviewRoundelsProps = RoundelTotals & {
  /**
   * `used` is ready-made text for Bonavits and Zets but a plain number of minutes for activity, so
   * a handler can't do arithmetic on it without checking.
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
   * `Ring` picks the segmented drawing as soon as a `segments` key is present, so a progress ring
   * must not carry that key, even with an undefined value.
   */
  ring: RingProps;
  centre: ReactNode;
};

/**
 * The rest props, `accessibilityLabel`, `testID` and `onPress`, go straight to the button.
 * Suspense wraps just the ring, inside a view of fixed size, so nothing else is held back or
 * shifts when the ring appears. The caption is hidden from screen readers because the button has a
 * spoken label of its own.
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
const ring = { diameter: RING_DIAMETER, strokeWidth: 7.5 };
const bonavitsIcon = { name: iconNames.BONAVITS_ALL, size: 36 };

/** The day's Bonavits, Zets and activity at a glance. */
export const DailyOverviewRoundels = ({ onRoundelPress, ...totals }: DailyOverviewRoundelsProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { foodTotals, activityTotals } = useTotalsInView(totals);
  // With no allowance known, the ring gets an empty segment list and shows a single unfilled
  // track, and a press reports 0 as allowed.
  const { allowedBonavitTotal = 0 } = foodTotals;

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
      {createRoundelConfigs(foodTotals, activityTotals).map((config, index) => {
        // `percentage` is a share where 1 is the whole, while the ring expects percent, hence the
        // factor 100 below: 0.5 becomes 50, half a circle. The test ids follow the position in the
        // config list, so reordering that list renames them.
        const { localeId, color, gradientTipColor, defaultIcon } = config;
        return (
          <Roundel
            key={localeId}
            caption={getMessage(`dailyOverviewRoundels.${localeId}`)}
            accessibilityLabel={getAccessibilityLabel(config)}
            testID={`dailyOverviewRoundels${index}`}
            onPress={() => onRoundelPress(localeId, color, defaultIcon, config.used, config.allowed)}
            ring={{
              ...ring,
              progress: config.percentage * 100,
              color,
              gradientTipColor,
              gradientTipLength: 35,
            }}
            centre={
              config.hasContent ? (
                config.activeStateComponent
              ) : (
                <Icon {...defaultIcon} color={colors.primaryDark} />
              )
            }
          />
        );
      })}
    </View>
  );
};

/**
 * `centre` is laid over the ring without taking up room of its own. Three columns of 104 make the
 * row's content 312 wide.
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
});
