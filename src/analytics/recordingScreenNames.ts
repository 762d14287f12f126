/** What session recordings call the detail screens; the shown item's name follows after " - ". */
export const AppRecordingScreenNames = {
  FOOD_DETAIL: 'Food Detail',
  CUSTOM_FOOD_DETAIL: 'Custom Food Detail',
  PLANNED_FOOD_DETAIL: 'Planned Food Detail',
  RECIPE_DETAIL: 'Recipe Detail',
  PLANNED_RECIPE_DETAIL: 'Planned Recipe Detail',
  PLANNED_CUSTOM_FOOD_DETAIL: 'Planned Custom Food Detail',
  SUCCESS_STORY_DETAIL: 'Success Story Detail',
  FEATURE_DETAIL: 'Feature Detail',
  ACTIVITY_DETAIL: 'Activity Detail',
  COMMUNITY_GROUP_SCREEN: 'Community Group Screen',
  COMMUNITY_POST: 'Community Post',
  COMMUNITY_GROUP_POST: 'Community Group Post',
  RECIPE_SEARCH_PLANNER: 'Recipe Search Planner',
  PODCAST_EPISODE: 'Podcast Episode',
  MOVESSA_VIDEO: 'Movessa Video',
  MOVESSA_RELATED_VIDEO: 'Movessa Related Video',
  MOVESSA_COOL_DOWN_VIDEO: 'Movessa Cool Down Video',
  USER_PROFILE: 'User Profile Screen',
} as const;

/** The same for the wizards, by step. */
export const BuildProfileGroupScreenNames = {
  0: 'Previous Member',
  1: 'Group Details',
  2: 'Dietary Details',
  3: 'Cooking Ability',
  4: 'Health',
  5: 'Activity',
  6: 'Username',
  7: 'Motivation',
  // The reports' name for the start weight's step; the tenth step has none.
  8: 'TargetWeight',
} as const;

export const BuildProfileOnlineScreenNames = {
  0: 'Previous Member',
  1: 'Dietary Preferences',
  2: 'Cooking Ability',
  3: 'Health',
  4: 'Activity',
  5: 'Username',
  6: 'Motivation',
  7: 'TargetWeight',
} as const;

export const RestartJourneyScreenNames = {
  0: 'Entry Screen',
  1: 'Start Day Screen',
  2: 'Height and Weight Screen',
  3: 'Target Weight Screen',
  4: 'Review Details Screen',
  5: 'Last Check Screen',
  6: 'Confirmation Screen',
} as const;

export const RejoiningMemberScreenNames = {
  0: 'Intro',
  1: 'Health',
  2: 'Weight and height',
  3: 'Contact details',
  4: 'Restart journey',
} as const;
