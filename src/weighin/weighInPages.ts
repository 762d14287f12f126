export const WEIGH_IN_ENTER_WEIGHT_PAGE = 0;
export const WEIGH_IN_AWARD_PAGE = 1;
export const WEIGH_IN_MOOD_PAGE = 2;
export const WEIGH_IN_PERSONAL_FEEDBACK_PAGE = 3;
export const WEIGH_IN_GOALS_PAGE = 4;

/** The second and last page of a pregnant member's weigh-in. */
export const WEIGH_IN_CONFIRMATION = 1;
