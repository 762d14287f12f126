import { notificationsReducer } from '@/account/notificationCounts';
import { activityImportsReducer } from '@/activity/activityImports';
import { trackingReducer } from '@/analytics/tracking';
import { passwordRulesReducer } from '@/auth/account/passwordRules';
import { profileReducer } from '@/auth/profile/profileAnswers';
import { authenticationReducer } from '@/auth/session/authentication';
import { awardsReducer } from '@/common/awards/awardTabs';
import { plannerNativeReducer } from '@/common/diary/plannerNativeSlice';
import { plannerReducer } from '@/common/diary/plannerSlice';
import { bookmarksReducer } from '@/common/interactions/bookmarkTabs';
import { interactionsReducer } from '@/common/interactions/interactions';
import { searchQueryReducer } from '@/common/search/searchQuery';
import { supplementaryReducer } from '@/common/search/supplementary';
import { communityReducer } from '@/community/communityTab';
import { enhancedFormReducer } from '@/forms/state/enhancedFormReducer';
import { formLayerMiddleware } from '@/forms/state/formLayerMiddleware';
import { formReducer } from '@/forms/state/formState';
import { imageUploadReducer } from '@/profiles/imageUpload';
import { migrationReducer } from '@/registration/migration';
import { securityQuestionsReducer } from '@/registration/securityQuestions';
import { buildStore } from '@/store/buildStore';
import { collectionsReducer } from '@/store/collections/collectionsReducer';
import { combineReducersNamed, type NamedReducer } from '@/store/combineReducersNamed';
import { entitiesReducer } from '@/store/entities/entitiesReducer';
import type { ListenerRegistrar } from '@/store/listeners';
import { appReducer } from '@/store/slices/app';
import { asyncReducer } from '@/store/slices/async';
import { chatReducer } from '@/store/slices/chat';
import { configReducer } from '@/store/slices/config';
import { errorReducer } from '@/store/slices/error';
import { initReducer } from '@/store/slices/init';
import { networkReducer } from '@/store/slices/network';
import { nonSerializableReducer } from '@/store/slices/nonSerializable';
import { routeHistoryReducer, routingReducer } from '@/store/slices/routeHistory';
import type { Reducer, RootState } from '@/store/types';
import { viewReducer } from '@/store/view/view';
import { betaFeatureReducer } from '@/wearables/betaFeature';
import { wearablesReducer } from '@/wearables/wearables';
import { weighInReducer } from '@/weighin/weighInSlice';

type Slice<S> = { reducer: Reducer<S> | NamedReducer<S>; isSaved: boolean };

const saved = <S>(reducer: Slice<S>['reducer']): Slice<S> => ({ reducer, isSaved: true });
const unsaved = <S>(reducer: Slice<S>['reducer']): Slice<S> => ({ reducer, isSaved: false });

/** Every slice, and whether it outlives the run. */
const slices: { [K in keyof RootState]: Slice<RootState[K]> } = {
  config: saved(configReducer),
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
  interactions: unsaved(interactionsReducer),
  supplementary: saved(supplementaryReducer),
  view: unsaved(viewReducer),
  profile: saved(profileReducer),
  imageUpload: saved(imageUploadReducer),
  searchQuery: unsaved(searchQueryReducer),
  weighIn: unsaved(weighInReducer),
  notifications: saved(notificationsReducer),
  bookmarks: unsaved(bookmarksReducer),
  awards: saved(awardsReducer),
  tracking: saved(trackingReducer),
  routing: saved(routingReducer),
  routeHistory: saved(routeHistoryReducer),
  network: saved(networkReducer),
  planner: saved(plannerReducer),
  plannerNative: saved(plannerNativeReducer),
  community: saved(communityReducer),
  securityQuestions: saved(securityQuestionsReducer),
  betaFeature: saved(betaFeatureReducer),
  migration: saved(migrationReducer),
  wearables: unsaved(wearablesReducer),
  activityImports: saved(activityImportsReducer),
  account: saved(passwordRulesReducer),
  chat: unsaved(chatReducer),
};

const names = Object.keys(slices) as (keyof RootState)[];

export const rootReducer = combineReducersNamed<RootState>(
  Object.fromEntries(names.map((name) => [name, slices[name].reducer])) as never,
);

export const savedSlices = names.filter((name) => slices[name].isSaved);

export const createStoreInstance = (
  onRehydrated: () => void,
  registrars?: ListenerRegistrar | ListenerRegistrar[],
) => buildStore({ reducer: rootReducer, savedSlices, formLayerMiddleware }, onRehydrated, registrars);
