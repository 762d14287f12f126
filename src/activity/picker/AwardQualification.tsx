/*
 * Compares the chosen duration with the shortest session the goal accepts and shows the outcome in
 * an InfoBox. It keeps no state, so the text follows the duration as it changes.
 */
import { convertDurationToMinutes } from '@/common/diary/durations';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import type { ActivityGoal } from '../goals/records';
import { InfoBox } from './InfoBox';

/** Whether a duration is long enough for the award under way. */
export const AwardQualification = ({ goal, duration }: { goal: ActivityGoal; duration: string }) => {
  const { getMessage } = useLocaleAndNavigation();
  const { name: AWARD_TYPE, measures } = goal.goalDetails;
  const least = measures.minimumSessionTime;
  // The minimum itself is enough: with 30, "PT30M" qualifies and "PT29M" does not. A goal without
  // a minimum gets the other text, with an empty time in it.
  const qualifies = least !== undefined && convertDurationToMinutes(duration) >= least;
  return (
    <InfoBox
      icon={qualifies ? iconNames.AWARD_NAV : iconNames.LIGHTBULB}
      iconSize={7}
      iconColor={appTheme.colors.primaryDark}
      text={
        qualifies
          ? getMessage('activityDetail.awardQualification', { AWARD_TYPE })
          : getMessage('activityDetail.awardNotQualified', { AWARD_TYPE, MIN_SESSION_TIME: least ?? '' })
      }
    />
  );
};
