/*
 * Sorts a slot into one of four states; predictions and slots that can't be added to are ruled out
 * first.
 */
import type { Slot } from '../slots';

type TopBarState = 'CURRENT_WEEK_WEIGH_IN' | 'MISSED_WEEK_WEIGH_IN' | 'EDITABLE_WEIGH_IN' | 'NOT_EDITABLE';

export const setTopBarState = (slot: Slot | undefined, isPrediction: boolean): TopBarState => {
  if (isPrediction || !slot?.canAdd) return 'NOT_EDITABLE';
  // A weight of 0 counts as none, just as a missing one does.
  if (slot.weight) return 'EDITABLE_WEIGH_IN';
  return slot.isCurrentWeek ? 'CURRENT_WEEK_WEIGH_IN' : 'MISSED_WEEK_WEIGH_IN';
};
