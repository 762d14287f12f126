import { notificationsReducer, savedNotifications } from '@/account/notificationCounts';
import { shopReducer } from '@/account/shop/shopView';
import { activityImportsReducer, savedActivityImports } from '@/activity/activityImports';
import { savedTracking, trackingReducer } from '@/analytics/tracking';
import { membershipCardCountryReducer } from '@/auth/account/membershipCardCountry';
import { passwordRulesReducer, savedPasswordRules } from '@/auth/account/passwordRules';
import { chatReducer } from '@/auth/chat/chatSlice';
import { appReducer } from '@/auth/device/appSlice';
import { profileReducer, savedProfile } from '@/auth/profile/profileAnswers';
import { authenticationReducer, lastMemberReducer, savedLastMember } from '@/auth/session/authentication';
import { awardsReducer, savedAwards } from '@/common/awards/awardsSlice';
import { plannerNativeReducer, savedPlannerNative } from '@/common/diary/plannerNativeSlice';
import { plannerReducer, savedPlanner } from '@/common/diary/plannerSlice';
import { bookmarksReducer } from '@/common/interactions/bookmarkTabs';
import { interactionsReducer } from '@/common/interactions/interactions';
import {
  recipeDetailReducer,
  staticContentReducer,
  successStoriesDetailReducer,
} from '@/common/search/contentSlots';
import { searchQueryReducer } from '@/common/search/searchQuery';
import { searchReducer } from '@/common/search/searchView';
import { savedSupplementary, supplementaryReducer } from '@/common/search/supplementary';
import { communityReducer, savedCommunity } from '@/community/communityTab';
import { communityDetailReducer } from '@/community/postView';
import { featuresDetailReducer } from '@/content/contentViews';
import { productDetailReducer } from '@/content/productView';
import { zetsEstimatorReducer } from '@/food/estimator/zetsEstimatorSlice';
import { addressLookupReducer, passwordInputReducer } from '@/forms/state/controlStates';
import { enhancedFormReducer } from '@/forms/state/enhancedFormReducer';
import { formLayerMiddleware } from '@/forms/state/formLayerMiddleware';
import { formReducer } from '@/forms/state/formState';
import { homeReducer } from '@/home/homeView';
import { pendingChaptersReducer, savedPendingChapters } from '@/learning/lesson/pendingChapters';
import { twelveWeekProgramReducer } from '@/learning/weekProgram/twelveWeekProgram';
import { imageUploadReducer, savedImageUpload } from '@/profiles/imageUpload';
import { migrationReducer } from '@/registration/migration/migrationSlice';
import { savedSecurityQuestions, securityQuestionsReducer } from '@/registration/securityQuestions';
import { buildStore } from '@/store/buildStore';
import { collectionsReducer } from '@/store/collections/collectionsReducer';
import { combineReducersNamed, type NamedReducer } from '@/store/combineReducersNamed';
import { entitiesReducer } from '@/store/entities/entitiesReducer';
import type { ListenerRegistrar } from '@/store/listeners';
import type { Saving, Savings } from '@/store/savedSlices';
import { asyncReducer } from '@/store/slices/async';
import { configReducer, savedConfig } from '@/store/slices/config';
import { errorReducer } from '@/store/slices/error';
import { initReducer } from '@/store/slices/init';
import { networkReducer, savedNetwork } from '@/store/slices/network';
import { nonSerializableReducer } from '@/store/slices/nonSerializable';
import {
  routeHistoryReducer,
  routingReducer,
  savedRouteHistory,
  savedRouting,
} from '@/store/slices/routeHistory';
import type { Reducer, RootState } from '@/store/types';
import { createViewReducer } from '@/store/view/view';
import { animationReducer } from '@/ui/viewState/animation';
import { dayPickerReducer, gridReducer } from '@/ui/viewState/choices';
import { deepLinksReducer } from '@/ui/viewState/deepLinks';
import { headerReducer } from '@/ui/viewState/header';
import { modalReducer } from '@/ui/viewState/modal';
import { betaFeatureReducer, savedBetaFeature } from '@/wearables/betaFeature';
import { wearablesReducer } from '@/wearables/wearables';
import { weighInReducer } from '@/weighin/weighInSlice';

type Slice<S> = { reducer: Reducer<S> | NamedReducer<S>; saving?: Saving<S> };

const saved = <S>(reducer: Slice<S>['reducer'], saving: Saving<NoInfer<S>>): Slice<S> => ({
  reducer,
  saving,
});
const unsaved = <S>(reducer: Slice<S>['reducer']): Slice<S> => ({ reducer });

/** What stands under `view.pages`, and under `view.components`. */
const viewReducer = createViewReducer(
  {
    communityDetail: communityDetailReducer,
    search: searchReducer,
    recipeDetail: recipeDetailReducer,
    successStoriesDetail: successStoriesDetailReducer,
    featuresDetail: featuresDetailReducer,
    staticContent: staticContentReducer,
    home: homeReducer,
    zetsEstimator: zetsEstimatorReducer,
    shop: shopReducer,
  },
  {
    passwordInput: passwordInputReducer,
    addressLookup: addressLookupReducer,
    header: headerReducer,
    animation: animationReducer,
    dayPicker: dayPickerReducer,
    grid: gridReducer,
    modal: modalReducer,
    deepLinks: deepLinksReducer,
    productDetail: productDetailReducer,
    membershipCardCountry: membershipCardCountryReducer,
  },
);

/** Every slice, and whether it outlives the run. */
const slices: { [K in keyof RootState]: Slice<RootState[K]> } = {
  config: saved(configReducer, savedConfig),
  form: unsaved(formReducer),
  enhancedForm: unsaved(enhancedFormReducer),
  async: unsaved(asyncReducer),
  init: unsaved(initReducer),
  collections: unsaved(collectionsReducer),
  nonSerializable: unsaved(nonSerializableReducer),
  entities: unsaved(entitiesReducer),
  error: unsaved(errorReducer),
  app: unsaved(appReducer),
  authentication: unsaved(authenticationReducer),
  lastMember: saved(lastMemberReducer, savedLastMember),
  interactions: unsaved(interactionsReducer),
  supplementary: saved(supplementaryReducer, savedSupplementary),
  view: unsaved(viewReducer),
  profile: saved(profileReducer, savedProfile),
  imageUpload: saved(imageUploadReducer, savedImageUpload),
  searchQuery: unsaved(searchQueryReducer),
  weighIn: unsaved(weighInReducer),
  notifications: saved(notificationsReducer, savedNotifications),
  bookmarks: unsaved(bookmarksReducer),
  awards: saved(awardsReducer, savedAwards),
  tracking: saved(trackingReducer, savedTracking),
  routing: saved(routingReducer, savedRouting),
  routeHistory: saved(routeHistoryReducer, savedRouteHistory),
  network: saved(networkReducer, savedNetwork),
  planner: saved(plannerReducer, savedPlanner),
  plannerNative: saved(plannerNativeReducer, savedPlannerNative),
  community: saved(communityReducer, savedCommunity),
  securityQuestions: saved(securityQuestionsReducer, savedSecurityQuestions),
  betaFeature: saved(betaFeatureReducer, savedBetaFeature),
  pendingChapters: saved(pendingChaptersReducer, savedPendingChapters),
  twelveWeekProgram: unsaved(twelveWeekProgramReducer),
  // Holds medical details, and all of it can be read again.
  migration: unsaved(migrationReducer),
  wearables: unsaved(wearablesReducer),
  activityImports: saved(activityImportsReducer, savedActivityImports),
  account: saved(passwordRulesReducer, savedPasswordRules),
  chat: unsaved(chatReducer),
};

const names = Object.keys(slices) as (keyof RootState)[];

export const rootReducer = combineReducersNamed<RootState>(
  Object.fromEntries(names.map((name) => [name, slices[name].reducer])) as never,
);

export const savedSlices: Savings = Object.fromEntries(
  names.filter((name) => slices[name].saving).map((name) => [name, slices[name].saving]),
);

export const createStoreInstance = (
  onRehydrated: () => void,
  registrars?: ListenerRegistrar | ListenerRegistrar[],
) => buildStore({ reducer: rootReducer, savedSlices, formLayerMiddleware }, onRehydrated, registrars);
