/** What the profile service remembers a member to have seen or finished. */
export const userEventTypes = {
  CLOSED_COMMUNITY_GROUPS_POPUP: 8,
  AUTO_ENROLLED_INTO_COMMUNITY_GROUPS: 9,
  ONBOARDER_COMPLETED: 14,
  ONBOARDER_DISMISSED: 15,
  CLOSED_FOLLOWING_POPUP: 16,
  CLOSED_VIDEO_POPUP: 17,
  HAS_COMPLETED_S2S: 18,
  HAS_BEEN_FORCED_TO_START_S2S: 19,
} as const;

export type UserEventType = (typeof userEventTypes)[keyof typeof userEventTypes];

/** Bits of a profile's `medical`; the names are the service's own, misspellings included. */
export const medicalConditionFlags = {
  none: 0,
  bones: 1,
  celiacdisease: 2,
  diabetes: 4,
  heartdisease: 8,
  highbloodpresure: 16,
  highcholesterol: 32,
  osteoporosis: 64,
  stroke: 128,
  foodAllergies: 256,
  irritableBowelSyndrome: 512,
  lactoseIntolerance: 1024,
  polycysticOvarySyndrome: 2048,
  weightLossSurgery: 4096,
  pregnant: 8192,
  breastFeeding: 16384,
} as const;

/** Bits of a profile's `diet`. */
export const dietaryPreferenceFlags = {
  nopreference: 0,
  vegetarian: 1,
  excludepork: 2,
  excludefish: 4,
  excludedairy: 8,
  excludegluten: 16,
  excluderedmeat: 32,
  excludepoultry: 64,
  excludeeggs: 128,
  excludenuts: 256,
  vegan: 2048,
} as const;

/** The one type of award that the app itself asks for: earned by finishing the plan's introduction. */
export const VITTARA_AWARD = 22;
