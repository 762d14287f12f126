/** `AMOUNT` is no page, but the number of bars in the header. */
export const FirstWeighInPages = {
  INTRO: 0,
  CURRENT_WEIGHT: 1,
  HEIGHT_CHECK: 2,
  CONFIRMATION: 3,
  GOOD_BMI: 4,
  AMOUNT: 3,
} as const;

export const StartJourneyPages = {
  START_DATE: 0,
  HEIGHT_CHECK: 1,
  CURRENT_WEIGHT: 2,
  START_WEIGHT: 3,
  TARGET_WEIGHT: 4,
  CONFIRMATION: 5,
  AMOUNT: 6,
} as const;

/** Where a step stands in its wizard. */
export type StepPlace = {
  /** The last lit bar, from 0. */
  page: number;
  amount: number;
  /** A cross closes the wizard, else an arrow leaves it. */
  isModal?: boolean;
};
