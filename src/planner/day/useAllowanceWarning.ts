import { useEffect, useEffectEvent, useState } from 'react';
import type { DayTotals } from '@/common/diary/records';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { systemAlert } from '@/platform/system/systemAlert';
import { checkZetLimit, isAllowanceReached } from './zetAllowance';

export type AllowanceWarningProps = {
  activeDay: string;
  /** A new object for every answer of the service. */
  dayTotal: DayTotals | undefined;
  /** Dates on which the member has confirmed the warning. */
  maxZetWarnings: string[];
  /** Something was added or changed since the last totals. */
  itemAdded: boolean;
  resetItemAdded: () => void;
  updateMaxZetModal: (date: string) => void;
  removeMaxZetModal: (date: string) => void;
};

/** Warns when the day's Zets reach the allowance. Gives what to call after a change of the plan-day type. */
export const useAllowanceWarning = (props: AllowanceWarningProps, isModalHidden: boolean): (() => void) => {
  const { activeDay, dayTotal } = props;
  const { getMessage } = useLocaleAndNavigation();
  const [hasPlanChanged, setHasPlanChanged] = useState(false);

  const closeZetAllowanceAlert = () => props.updateMaxZetModal(activeDay);
  const warn = () =>
    systemAlert({
      title: getMessage('dailyOverview.maxZetsModal.warning'),
      buttons: [
        {
          text: getMessage('dailyOverview.maxZetsModal.button'),
          onPress: closeZetAllowanceAlert,
        },
      ],
    });

  const takeTotals = useEffectEvent((totals: DayTotals) => {
    const step = checkZetLimit(totals, props.maxZetWarnings.includes(activeDay), props.itemAdded);
    if (step === 'warn') warn();
    if (step === 'unmark') props.removeMaxZetModal(activeDay);
    if (props.itemAdded) props.resetItemAdded();
  });
  useEffect(() => {
    if (dayTotal) takeTotals(dayTotal);
  }, [dayTotal]);

  const showZetsAlertForPlanChange = useEffectEvent(() => {
    if (dayTotal && isAllowanceReached(dayTotal)) warn();
    setHasPlanChanged(false);
  });
  useEffect(() => {
    // A phone can't show the alert while the modal is still fading out.
    if (hasPlanChanged && isModalHidden) showZetsAlertForPlanChange();
  }, [hasPlanChanged, isModalHidden]);

  return () => setHasPlanChanged(true);
};
