import { dateFormats } from '@/config/dateFormats';
import { dayjs, instantOf } from '@/platform/dates';
import { FADED_DATES } from './measures';
import { mondayOf, type Slot, WEEK_MS } from './slots';

const findWeighIn = (slots: Slot[]) => slots.find(({ weekNumber }) => weekNumber === 0);

/** A Monday for each column, counted on from the journey's start. The first of a month names the month. */
export const getXAxisData = (framed: Slot[]) => {
  const first = mondayOf(instantOf(findWeighIn(framed)?.startOfUserWeekUtc)) - FADED_DATES * WEEK_MS;
  return framed.map((weighIn, index) => {
    const utc = new Date(first + index * WEEK_MS);
    const [year, day] = [utc.getUTCFullYear(), utc.getUTCDate()];
    // The same day of the calendar in every time zone.
    const monday = new Date(year, utc.getUTCMonth(), day);
    const namesMonth = day <= 7;
    const label = namesMonth ? dayjs(monday).format(dateFormats.DMMM) : String(day);
    return {
      label,
      key: `x-axis-pos-${index}-value-${label}`,
      weekNumber: index,
      year,
      monday,
      namesMonth,
      weighIn,
    };
  });
};

export type DateLabel = ReturnType<typeof getXAxisData>[number];
