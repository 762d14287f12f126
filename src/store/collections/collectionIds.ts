import { collectionViewIds } from './collectionViewIds';

export const COLLECTION_WILDCARD = '*';

/**
 * Ids of lists that exist once per set of parameters. Without parameters the id addresses every list of
 * the name (and of longer names that begin with it). A whole query may be handed over: only the keys count.
 */
export const parameterizedCollectionId =
  <Key extends string>(name: string, keys: readonly Key[]) =>
  (parameters?: Partial<Record<Key, unknown>> | null): string =>
    parameters
      ? `${name}[${keys.map((key) => (parameters[key] ? String(parameters[key]) : '')).join('&')}]`
      : name + COLLECTION_WILDCARD;

export const collectionIds = {
  NOTIFICATIONS: 'notifications',
  BOOKMARKS: 'bookmarks',
  COMMUNITY_TAGS: 'communityTags',
  ZEROFOOD_ALLOWANCE: 'zerofoodAllowance',
  HALVORA_GROUPS: 'halvoraGroups',
  WEEKS_META_DATA: 'weeksMetaData',
  FEATURES: 'features',
  SUCCESS_STORIES: 'successStories',
  RECIPES: 'recipes',
  COVER_PHOTOS: 'coverPhotos',
  FAVOURITES: 'favourites',
  IRISH_COUNTIES: 'irishCounties',
  COUNTRY_REGIONS: 'countryRegions',
  PUBLIC_RECIPES: 'publicRecipes',
  PUBLIC_RECIPE: 'publicRecipe',
  PUBLIC_SUCCESS_STORIES: 'publicSuccessStories',
  COMMUNITY_GROUPS: 'communityGroups',
  COMMUNITY_MEMBER_GROUPS: 'communityMemberGroups',
  PODCASTS: 'podcasts',
  USER_JOURNEYS: 'userJourneys',
} as const;

/** Filter groups of content searches; each set of chosen filters has its own list of results. */
export const allFilterKeys = [
  'age',
  'cookingType',
  'cuisine',
  'features',
  'gender',
  'mealType',
  'seasonal',
  'stories',
  'time',
  'useFoodPreferences',
  'vittara',
  'weightLoss',
] as const;

export const bonavitFilterKeys = {
  QUERY: 'keywords',
  BOOKMARKED: 'bookmarked',
  CATEGORY: 'category',
  SORT: 'sort',
  STATUS: 'status',
  SINCE_ID: 'sinceId',
} as const;

export const communityPostsCollectionId = parameterizedCollectionId('communityPosts', [
  'tags',
  'onlyCurrentUser',
  'postType',
  'containerId',
  'sort',
]);
export const trendingCommunityPostsCollectionId = parameterizedCollectionId('trendingCommunityPosts', [
  'postType',
  'sort',
]);
export const communityRelatedPostsCollectionId = parameterizedCollectionId('communityRelatedPosts', [
  'postId',
]);
export const communityGroupPostsCollectionId = parameterizedCollectionId('communityGroupPosts', [
  'slug',
  'sort',
]);
export const communityCommentsCollectionId = parameterizedCollectionId('communityComments', [
  'parentId',
  'parentIsComment',
  'deeplink',
]);
export const awardsCollectionId = parameterizedCollectionId('awards', ['userId']);
export const goalsCollectionId = parameterizedCollectionId('goals', ['userId']);
export const halvoraGroupsCollectionId = parameterizedCollectionId('halvoraGroups', [
  'day',
  'timeSlot',
  'timeZoneId',
]);
export const searchResultsCollectionId = parameterizedCollectionId('searchResults', [
  'type',
  'tags',
  'offset',
  'limit',
  'sort',
  'query',
  ...allFilterKeys,
]);
export const userWeighInsCollectionId = parameterizedCollectionId('userWeighIns', ['userId']);
export const userWeighInHistoryCollectionId = parameterizedCollectionId('userWeighInHistory', ['userId']);
export const foodPlannerResultsCollectionId = parameterizedCollectionId('foodPlannerResults', [
  'filters',
  'limit',
  'offset',
  'query',
]);
export const foodSearchResultsCollectionId = parameterizedCollectionId('foodSearchResults', [
  'filters',
  'limit',
  'offset',
  'query',
]);
export const foodRecentResultsCollectionId = parameterizedCollectionId('foodRecentResults', [
  'filters',
  'limit',
  'offset',
  'query',
]);
export const recipePlannerFiltersResultsCollectionId = parameterizedCollectionId('recipePlannerFilters', [
  'filters',
  'limit',
  'offset',
  'query',
]);
export const foodCustomResultsCollectionId = parameterizedCollectionId('foodCustomResults', [
  'filters',
  'limit',
  'offset',
  'query',
]);
export const foodBookmarkResultsCollectionId = parameterizedCollectionId('foodBookmarkResults', [
  'filters',
  'limit',
  'offset',
  'query',
]);
export const mealCategoryCollectionId = parameterizedCollectionId('mealCategory', ['userId', 'limit']);
export const purchaseResultsCollectionId = parameterizedCollectionId('purchaseResults', [
  'offset',
  'limit',
  'fullSnapShot',
]);
export const returnResultsCollectionId = parameterizedCollectionId('returnResults', [
  'userId',
  'purchaseItemIds',
]);
export const activitiesCollectionId = parameterizedCollectionId('myActivities', ['userId']);
export const awardActivitiesCollectionId = parameterizedCollectionId('myAwardActivities', ['userId']);
export const recentActivitiesCollectionId = parameterizedCollectionId('recentPlannerActivities', ['userId']);
export const activityTypesCollectionId = parameterizedCollectionId('activityTypes', [
  'limit',
  'profileId',
  'query',
  'sort',
]);
export const activityGoalCollectionId = parameterizedCollectionId('myActivityGoals', ['profileId']);
export const activityVideosCollectionId = parameterizedCollectionId('activityVideos', [
  'query',
  'sort',
  'movessaLevel',
  'activityType',
  'segmentDuration',
]);
export const productCollectionId = parameterizedCollectionId('product', ['limit', 'category', 'regionCode']);
export const bonavitsCollectionId = parameterizedCollectionId(
  collectionViewIds.BONAVITS,
  Object.values(bonavitFilterKeys),
);
export const memberFollowingCollectionId = parameterizedCollectionId('memberFollowing', ['userId']);
export const memberFollowersCollectionId = parameterizedCollectionId('memberFollowers', ['userId']);
export const memberCommunityPostsCollectionId = parameterizedCollectionId('memberPosts', ['profileId']);
export const memberCommunityFollowingPostsCollectionId = parameterizedCollectionId('memberFollowingPosts', [
  'profileId',
  'sort',
]);
export const memberPodcasts = parameterizedCollectionId('memberPodcasts', [
  'category',
  'limit',
  'offset',
  'sort',
]);
