import { useState } from 'react';
import { PlannedActivityStatus } from '@/common/diary/records';
import { composeDuration } from '@/forms/tables/compositeInputs';
import { useToday } from '@/platform/clock';
import type { Pair } from '@/ui/inputs/usePairPicker';
import { createDate, isPastOrCurrentDate } from '../calendarDateUtils';
import type { PickerItem } from './pickerItem';

const { ACHIEVED, COMMITTED } = PlannedActivityStatus;

/** What the member has set for one activity. */
export type ActivityEntry = { date: string; duration: string; status: number; stridonStatus?: boolean };

const durationOf = ([hours, minutes]: Pair) => {
  try {
    return composeDuration({ hours, minutes });
  } catch {
    return undefined;
  }
};

export const useActivityEntry = (item: PickerItem, activeDay: string) => {
  const today = useToday();
  const [chosenDate, setDate] = useState<string>();
  const [changedDuration, setChangedDuration] = useState<Pair>();
  const [isTicked, setIsTicked] = useState(item.status === ACHIEVED);
  const [stridonStatus, setStridonStatus] = useState(item.isNewActivity);

  const date = chosenDate ?? activeDay;
  const isFuture = !isPastOrCurrentDate(item.plannedDate ?? date, today);
  const chosen = changedDuration && durationOf(changedDuration);
  const entry: ActivityEntry = {
    date,
    duration: chosen ?? item.duration ?? '',
    status: isTicked && !isFuture ? ACHIEVED : COMMITTED,
    stridonStatus,
  };

  return {
    entry,
    isFuture,
    changedDuration,
    hasChosenDuration: chosen !== undefined,
    setChangedDuration,
    setIsTicked,
    setStridonStatus,
    changeDate: (day: string) => {
      // The planner's own day isn't kept: by tomorrow that is another.
      setDate(day === activeDay ? undefined : day);
      if (!isPastOrCurrentDate(day, createDate())) setIsTicked(false);
    },
  };
};
