/*
 * Builds the descriptions of the Zets and activity rings from the day's totals: amounts, share,
 * colours and what goes in the centre. The caller renders one roundel per entry, and
 * `spokenLabels` reads the same entries for its texts, so a ring and its label rest on the same
 * figures.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import type { RoundelTotals } from './useTotalsInView';

const { baseStyle, colors } = appTheme;

export type RoundelConfig = {
  localeId: 'kivos' | 'activity';
  /** 1 for the whole of what is allowed; it may be more. */
  percentage: number;
  /**
   * Text for Zets, a number of minutes for activity.
   */
  used: string | number;
  allowed: number;
  color: string;
  gradientTipColor: string;
  /** The centre shows `activeStateComponent`, and otherwise `defaultIcon`. */
  hasContent: boolean;
  activeStateComponent: ReactNode;
  defaultIcon: { name: IconName; size: number };
};

const ZetLabel = ({ zets }: { zets: string }) => (
  <Text testID={testIds.ZET_ROUNDEL} maxFontSizeMultiplier={1.2} style={styles.zets}>
    {zets}
  </Text>
);

/**
 * Shows the planned minutes, not the completed ones that fill the ring.
 */
const ActivityDuration = ({ activityPlanned }: { activityPlanned: number }) => (
  <Text maxFontSizeMultiplier={1.2} style={styles.minutes}>
    {getMessage('activityDuration.activityTotals', { TOTAL_MINUTES: activityPlanned })}
  </Text>
);

/**
 * Gives 0 when nothing is allowed, which keeps NaN and Infinity out of the ring. Values above 1
 * pass through: 45 of 30 minutes gives 1.5.
 */
const shareOf = (used: number, allowed: number) => (allowed > 0 ? used / allowed : 0);

/** The two rings that fill without segments. */
export const createRoundelConfigs = (
  { totalZetsForDay, totalAvailableZets, totalZetsStringRepresentation }: RoundelTotals['foodTotals'],
  { completedDailyActivityMins, plannedDailyActivityMins }: RoundelTotals['activityTotals'],
): RoundelConfig[] => {
  // Also decides `hasContent`, so with no Zets available the icon shows even if some were used.
  // Activity differs: its centre switches to text as soon as minutes are planned, before any are
  // completed.
  const zetShare = shareOf(totalZetsForDay, totalAvailableZets);
  // The order is the order on screen, and `DailyOverviewRoundels` numbers its test ids by it.
  // `activeStateComponent` is created in either case; `hasContent` tells the caller whether to use
  // it.
  return [
    {
      localeId: 'kivos',
      percentage: zetShare,
      used: totalZetsStringRepresentation,
      allowed: totalAvailableZets,
      color: colors.purple500,
      gradientTipColor: colors.purple300,
      hasContent: zetShare > 0,
      activeStateComponent: <ZetLabel zets={totalZetsStringRepresentation} />,
      defaultIcon: { name: iconNames.ZETS_ALLOWANCE, size: 26 },
    },
    {
      localeId: 'activity',
      percentage: shareOf(completedDailyActivityMins, plannedDailyActivityMins),
      used: completedDailyActivityMins,
      allowed: plannedDailyActivityMins,
      color: colors.red500,
      gradientTipColor: colors.red300,
      hasContent: plannedDailyActivityMins > 0,
      activeStateComponent: <ActivityDuration activityPlanned={plannedDailyActivityMins} />,
      defaultIcon: { name: iconNames.ACTIVITY, size: 30 },
    },
  ];
};

const styles = StyleSheet.create({
  zets: { ...baseStyle.smallTitles, color: colors.vittaraColors.purple },
  minutes: { ...baseStyle.formalLight, color: colors.primaryDark, textAlign: 'center' },
});
