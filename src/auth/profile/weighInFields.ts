/** Field names of the weigh-in forms. */
export const weighInFields = {
  CURRENT_WEIGHT: 'currentWeight',
  WEIGHT: 'weight',
  MOOD: 'mood',
  COMMITMENT: 'commitment',
  PERSONAL_NOTE: 'note',
  HIDE_MY_PROGRESS: 'hideProgress',
  /** Also the value that the field holds when chosen. */
  SLIMMER_OF_THE_WEEK: 'slimmerOfTheWeek',
  /** Holds one of the two values below. */
  SLIMMER_OF_MONTH: 'slimmerOfTheMonth',
  SLIMMER_OF_THIS_MONTH: 'slimmerOfThisMonth',
  SLIMMER_OF_LAST_MONTH: 'slimmerOfLastMonth',
} as const;
