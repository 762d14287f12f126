import type { ComponentType } from 'react';
import { Public } from '@/auth/landing/Public';
import type { ScreenKey } from '@/config/screenIds';
import { PlannerBanner } from '@/ui/banner/PlannerBanner';
import { NetworkStatus } from './offline/NetworkStatus';
import { NoNetworkBanner } from './offline/NoNetworkBanner';
import { StartupNoNetwork } from './offline/StartupNoNetwork';
import { Splashscreen } from './splash/Splashscreen';

/** `screen` is at hand from the start, `load` is fetched. Either is evaluated on its first use. */
export type ScreenEntry =
  { screen: () => ComponentType<never> } | { load: () => Promise<ComponentType<never>> };

const notHereYet: ScreenEntry = { load: () => import('./NotHereYet').then((file) => file.NotHereYet) };

/** The one place where screen ids meet screens. */
export const screenRegistry = {
  // What start-up shows, and what must be at hand without a connection
  SPLASHSCREEN: { screen: () => Splashscreen },
  STARTUP_NO_NETWORK: { screen: () => StartupNoNetwork },
  NO_NETWORK: { screen: () => NetworkStatus },
  NO_NETWORK_BANNER: { screen: () => NoNetworkBanner },
  PUBLIC: { screen: () => Public },
  // Signing in
  ENTER_CREDENTIALS: {
    load: () => import('@/auth/signIn/EnterCredentials').then((file) => file.EnterCredentials),
  },
  ACCOUNT_FORGOTPASSWORD: {
    load: () => import('@/auth/forgotPassword/ForgotPassword').then((file) => file.ForgotPassword),
  },
  FORGOT_PASSWORD_SUCCESS: {
    load: () =>
      import('@/auth/forgotPassword/ForgotPasswordSuccess').then((file) => file.ForgotPasswordSuccess),
  },
  AUTHENTICATION_PROMPT: {
    load: () =>
      import('@/auth/passwordPrompt/AuthenticationPrompt').then((file) => file.AuthenticationPromptContainer),
  },
  // Planner
  PLANNER: {
    load: () => import('@/planner/day/DailyOverviewContainer').then((file) => file.DailyOverviewContainer),
  },
  VITTARA_VIEW: { load: () => import('@/planner/vittara/VittaraView').then((file) => file.VittaraView) },
  RENAME_MEAL_CATEGORIES: {
    load: () =>
      import('@/planner/rename/RenameMealCategoriesContainer').then(
        (file) => file.RenameMealCategoriesContainer,
      ),
  },
  CALENDAR_COPY_DAY: {
    load: () =>
      import('@/planner/copy/CalendarCopyDayContainer').then((file) => file.CalendarCopyDayContainer),
  },
  // Food
  FOOD_SEARCH: {
    load: () => import('@/food/search/FoodSearchContainer').then((file) => file.FoodSearchContainer),
  },
  FOOD_DETAIL: {
    load: () => import('@/food/detail/FoodDetail').then((file) => file.FoodDetail),
  },
  PLANNED_FOOD_DETAIL: {
    load: () => import('@/food/detail/PlannedFoodDetail').then((file) => file.PlannedFoodDetail),
  },
  CUSTOM_FOOD_DETAIL: {
    load: () => import('@/food/detail/CustomFoodDetail').then((file) => file.CustomFoodDetailContainer),
  },
  PLANNED_CUSTOM_FOOD_DETAIL: {
    load: () => import('@/food/detail/PlannedFoodDetail').then((file) => file.PlannedFoodDetail),
  },
  RECIPE_DETAIL: {
    load: () => import('@/food/detail/RecipeDetail').then((file) => file.RecipeDetail),
  },
  PLANNED_RECIPE_DETAIL: {
    load: () => import('@/food/detail/PlannedRecipeDetail').then((file) => file.PlannedRecipeDetail),
  },
  CUSTOM_FOOD: {
    load: () => import('@/food/customFood/CustomFoodContainer').then((file) => file.CustomFoodContainer),
  },
  INACTIVE_MEMBER: notHereYet,
  ZETS_ESTIMATE: {
    load: () => import('@/food/estimator/ZetsEstimateContainer').then((file) => file.ZetsEstimateContainer),
  },
  ZETS_ESTIMATE_RESULTS: {
    load: () =>
      import('@/food/estimator/ZetsEstimateResultsContainer').then(
        (file) => file.ZetsEstimateResultsContainer,
      ),
  },
  WEIGHT_LIST: {
    load: () => import('@/food/estimator/UnitLists').then((file) => file.WeightList),
  },
  ENERGY_LIST: {
    load: () => import('@/food/estimator/UnitLists').then((file) => file.EnergyList),
  },
  NUTRITION_INFO: {
    load: () => import('@/food/estimator/NutritionInformation').then((file) => file.NutritionInformation),
  },
  ZEROFOOD_LIST: {
    load: () => import('@/food/estimator/ZerofoodList').then((file) => file.ZerofoodList),
  },
  ZEROFOOD_INFO: {
    load: () => import('@/food/estimator/ZerofoodInfo').then((file) => file.ZerofoodInfo),
  },
  PLANNER_BANNER: { screen: () => PlannerBanner },
  BARCODE_SCANNER: {
    load: () => import('@/food/scanner/BarcodeScannerContainer').then((file) => file.BarcodeScannerContainer),
  },
  BARCODE_ZERO_RESULTS: {
    load: () => import('@/food/scanner/BarcodeZeroResults').then((file) => file.BarcodeZeroResults),
  },
  BARCODE_SCANNER_RESULTS: {
    load: () => import('@/food/scanner/BarcodeScannerResults').then((file) => file.BarcodeScannerResults),
  },
  PACKAGE_UPLOADER: {
    load: () =>
      import('@/food/uploader/PackageUploaderContainer').then((file) => file.PackageUploaderContainer),
  },
  // Weigh-ins
  WEIGH_IN: notHereYet,
  PREGNANT_WEIGH_IN: notHereYet,
  FIRST_WEIGH_IN: notHereYet,
  REFUND: notHereYet,
  MEMBERSHIP_CANCELLED: notHereYet,
  // Progress and awards
  AWARDS: notHereYet,
  PROGRESS_CHART: notHereYet,
  AMEND_WEIGH_IN: notHereYet,
  AMEND_START_WEIGHT: notHereYet,
  AMEND_TARGET_WEIGHT: notHereYet,
  ADD_COMMITMENT: notHereYet,
  // Home
  HOME: notHereYet,
  HOME_ADD_GOALS: notHereYet,
  WEIGH_IN_ADD_GOALS: notHereYet,
  // Activity
  ACTIVITY_SEARCH: notHereYet,
  ACTIVITY_DETAIL: notHereYet,
  CUSTOM_ACTIVITY: notHereYet,
  ACTIVITY_BOOKMARKS: notHereYet,
  ACTIVITY_VIDEO_DETAIL: notHereYet,
  MOVESSA_AWARD_SUMMARY: notHereYet,
  MOVESSA_HUB: notHereYet,
  MOVESSA_VIDEO_FILTERS: notHereYet,
  MOVESSA_VIDEO_SEARCH: notHereYet,
  MOVESSA_VIDEO_DETAIL: notHereYet,
  MOVESSA_COOL_DOWN_LIST: notHereYet,
  DISCLAIMER: notHereYet,
  // Wearables
  CONNECTIONS_LANDING: notHereYet,
  APPLE_PERMISSIONS: notHereYet,
  FITBIT_PERMISSIONS: notHereYet,
  GOOGLE_PERMISSIONS: notHereYet,
  // Community
  COMMUNITY: notHereYet,
  COMMUNITY_DETAIL: notHereYet,
  COMMUNITY_DETAIL_FROM_GROUP: notHereYet,
  COMMUNITY_INTERACTION: notHereYet,
  CREATE_POST: notHereYet,
  CREATE_COMMENT: notHereYet,
  TAG_SELECTOR: notHereYet,
  ADD_PHOTO: notHereYet,
  // Profiles
  USER_PROFILE: notHereYet,
  EDIT_USER_PROFILE: notHereYet,
  PROFILE_PREVIEW: notHereYet,
  AVATAR_CROPPER: notHereYet,
  COVER_PHOTO_PICKER: notHereYet,
  BOOKMARKS: notHereYet,
  COMMUNITY_GROUP: notHereYet,
  BLOCK_SCREEN: notHereYet,
  REPORTING_AND_BLOCKING: notHereYet,
  // Recipes
  RECIPES: notHereYet,
  RECIPES_DETAIL: notHereYet,
  FILTER: notHereYet,
  RECIPES_FROM_PLANNER: notHereYet,
  // Articles, stories and podcasts
  SUCCESS_STORIES: notHereYet,
  SUCCESS_STORY_DETAIL: notHereYet,
  FEATURES: notHereYet,
  FEATURES_DETAIL: notHereYet,
  FULL_SCREEN_VIDEO: notHereYet,
  VIRTUAL_CONSULTANT: notHereYet,
  QUIZ_BLOCK: notHereYet,
  PODCAST: notHereYet,
  ABOUT_PODCAST: notHereYet,
  EPISODE: notHereYet,
  COMMUNITY_GUIDELINES: notHereYet,
  PRIVACY_POLICY: notHereYet,
  TERMS_OF_USE: notHereYet,
  // Plan learning and food guides
  STEPS_TO_SUCCESS: notHereYet,
  VITTARA_INTRO: notHereYet,
  FOOD_GUIDES_INTRO: notHereYet,
  FOOD_GUIDES_CATEGORY_OVERVIEW: notHereYet,
  FOOD_GUIDES_SUBCATEGORY: notHereYet,
  // Joining
  SUBSCRIBE: notHereYet,
  ONLINE_PRE_REGISTRATION: notHereYet,
  ONLINE_REGISTRATION: notHereYet,
  GROUP_REGISTRATION: notHereYet,
  GROUP_REGISTRATION_CARD_CHECK: notHereYet,
  ACCOUNT_STATUS_CHECK: notHereYet,
  ACCOUNT_CREATION_SUCCESS: notHereYet,
  ACCOUNT_RECOVERY: notHereYet,
  // Profile building and rejoining
  BUILD_PROFILE_ONLINE: notHereYet,
  BUILD_PROFILE_BMI_HELPER: notHereYet,
  BUILD_PROFILE_BMI_HELPER_EXPANDED: notHereYet,
  RESTART_JOURNEY: notHereYet,
  REJOINING_MEMBER: notHereYet,
  REJOINING_MEMBER_FINALTHING: notHereYet,
  // Account and support
  MORE: notHereYet,
  SETTINGS: notHereYet,
  CONTACT_US: notHereYet,
  NOTIFICATIONS: notHereYet,
  DELETE_ACCOUNT_REASON: notHereYet,
  DELETE_ACCOUNT_ROUTES: notHereYet,
  CONFIRM_DELETE_ACCOUNT: notHereYet,
} satisfies Partial<Record<ScreenKey, ScreenEntry>>;
