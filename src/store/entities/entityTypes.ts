/** Kinds of server records; the texts are the keys they are stored under. */
export const entityTypes = {
  POST: 'post',
  PAGE: 'page',
  COMMENT: 'comment',
  USER_FAVOURITE: 'favourite',
  COMPONENT: 'component',
  TAG: 'tag',
  ACCOUNT: 'account',
  WEIGH_IN: 'weighIn',
  USER_WEIGH_IN_HISTORY: 'userWeighInHistory',
  PRIVACY_SETTINGS: 'privacySettings',
  PROFILE: 'profile',
  RECIPE: 'recipe',
  FEATURE: 'feature',
  FEATURE_DETAIL: 'featureDetail',
  FEATURE_TILE: 'feature-tile',
  SEVEN_DAY_MENU: 'sevenDayMenu',
  SUCCESS_STORY: 'successStory',
  COVER_PHOTO: 'cover-photo',
  GOAL: 'goal',
  AWARD: 'award',
  WEEK_META_DATA: 'weekMetadata',
  SEARCH: 'search',
  GROUP: 'group',
  PRODUCT: 'product',
  SHIPPING_COST: 'shippingCost',
  PURCHASE: 'purchase',
  CREDIT_CARD: 'creditCard',
  NOTIFICATION: 'notification',
  JOURNEY: 'journey',
  MEAL_CATEGORY: 'mealCategory',
  PLANNED_DAY: 'plannedDay',
  FOOD_PLANNER: 'foodPlanner',
  SEARCH_FOOD: 'searchFood',
  RECENT_FOOD: 'recentFood',
  BOOKMARK_FOOD: 'bookmarkFood',
  CUSTOM_FOOD: 'customFood',
  PLANNED_DAY_OVERVIEW: 'plannedDayOverview',
  RETURN: 'return',
  PLANNER_ACTIVITY_GOAL: 'plannerActivityGoal',
  PLANNER_ACTIVITY: 'plannerActivity',
  RECENT_PLANNER_ACTIVITY: 'recentPlannerActivity',
  PLANNER_ACTIVITY_TYPE: 'plannerActivityType',
  SEARCH_PLANNER_ACTIVITY_TYPE: 'searchPlannerActivityType',
  IRISH_COUNTIES: 'irishCounties',
  COUNTRY_REGION: 'countryRegion',
  NEAREST_GROUP: 'nearestGroup',
  PUBLIC_SUCCESS_STORY: 'publicSuccessStoryDetail',
  BONAVIT: 'bonavit',
  ALLOWANCE: 'zerofoodAllowance',
  GROUP_MEMBERSHIP_DETAILS: 'groupMembershipDetails',
  VITTARA_BOOKMARK: 'vittaraBookmark',
  COMMUNITY_GROUP: 'communityGroup',
  COMMUNITY_MEMBER: 'communityMember',
  PODCAST: 'podcast',
  MOVESSA_VIDEO: 'movessaVideo',
  FOOD_TYPE_PARENT_CATEGORIES: 'foodTypeParentCategories',
  FOOD_TYPE_CATEGORIES: 'foodTypeCategories',
  FOOD_GUIDE_HIGHLIGHTS: 'foodGuideHighlights',
  STEPS_TO_SUCCESS: 'stepsToSuccess',
  // What is bookmarked is kept under the name of its tile, apart from the whole record.
  RECIPE_BOOKMARK_TILE: 'BookmarkRecipeTile',
  FEATURE_BOOKMARK_TILE: 'BookmarkFeatureTile',
  SUCCESS_STORY_BOOKMARK_TILE: 'BookmarkSuccessStoryTile',
  POST_BOOKMARK_TILE: 'Post',
  VIDEO_BOOKMARK_TILE: 'ActivityVideoTile',
  NO_BOOKMARK_TILE: '',
} as const;

export type EntityType = (typeof entityTypes)[keyof typeof entityTypes];

/**
 * The record of each kind. Whoever owns a record adds it with `declare module './entityTypes'`;
 * until then the kind can be neither read nor written.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Entities {}

export type StoredType = keyof Entities & EntityType;

/** Kinds whose key must be the record's own id: mixing up two accounts would mix up two members. */
export const strictIdCheck: readonly EntityType[] = [entityTypes.ACCOUNT];
