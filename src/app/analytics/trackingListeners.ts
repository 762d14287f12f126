/*
 * Translates the app's general actions, from sign-in, likes and bookmarks to links, videos and
 * wizard steps, into data layer events. The page tracking listeners are added first, then the ones
 * here. A handler takes its attributes from the action's payload or meta and fills in from the
 * store what the action lacks, such as a category derived from the page in view. Events with a
 * name of their own pass it as the last argument; the others leave it out and go as page events.
 */
import { DOWNLOAD_PDF, PLAY_VIDEO } from '@/analytics/contentActions';
import { dataLayerCustomEvent, trackPageView } from '@/analytics/dataLayer';
import { Category, DataLayerKeys, getCategoryBasedOnPath } from '@/analytics/dataLayerConstants';
import { entityNameMap } from '@/analytics/entityMaps';
import type { ListenerModule } from '@/analytics/listenerModule';
import { transformPathToRoute } from '@/analytics/pageTracking';
import { pageTrackingListeners, pathAttributes } from '@/analytics/pageTrackingListeners';
import { pageDataOf, type TrackingData } from '@/analytics/tracking';
import {
  COMMON_TRACK_EVENT,
  TRACK_DOM_EVENT,
  TRACK_LINK,
  TRACK_VIDEO_EVENT,
} from '@/analytics/trackingActions';
import { UPDATE_ACCOUNT } from '@/auth/account/accountActions';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { SUCCESSFUL_LOGIN } from '@/auth/session/authentication';
import {
  getEntityTypeFromRelatedEntityKind,
  InteractionType,
  RelatedEntityKind,
} from '@/common/interactions/interactionKinds';
import { ADD_INTERACTION } from '@/common/interactions/interactions';
import { screenIds } from '@/config/screenIds';
import { formNames } from '@/forms/tables/formNames';
import { WIZARD_STEP_MOUNT } from '@/forms/wizard/wizardFormActionTypes';
import { entityTypes } from '@/store/entities/entityTypes';
import { type ActionHandler, isInteraction } from '@/store/listeners';
import type { ActionMeta, GetState } from '@/store/types';

/**
 * A value names the messages the member wants, although the field that carries it is called
 * pushOptOut: the first three count as a request for notifications, NONE does not.
 */
export const pushOptOutTrackingValues = { ALL: 12, ONLY_COMMUNITY: 13, ONLY_OTHER: 14, NONE: 15 } as const;

const { ALL, ONLY_COMMUNITY, ONLY_OTHER } = pushOptOutTrackingValues;
/**
 * Typed as unknown so that includes accepts whatever the request data holds, undefined among it.
 */
const wantingPush: unknown[] = [ALL, ONLY_COMMUNITY, ONLY_OTHER];

/** On a group's page, a post's title goes by the group's attribute. */
export const updateTrackingData = (data: { name?: string }, getState: GetState) => {
  // The page is found by the URL in the persistent tracking data. Off a group's page the same data
  // object comes back untouched.
  const state = getState();
  const { contentGroupName } = pageDataOf(state, state.tracking.persistentData[DataLayerKeys.PAGE_URL]);
  return contentGroupName === Category.HALVORA_GROUP
    ? { ...data, name: DataLayerKeys.NAME_HALVORA_GROUP }
    : data;
};

/**
 * Builds the handler for one kind of interaction, with the deed as a flag and the title under an
 * attribute that depends on the entity. A like of the recipe 'Soup' with id r1 gives category
 * 'recipe', entityId 'r1', nameRecipes 'Soup' and like 1. An entity without an attribute of its
 * own in the map has its title under NAME.
 */
const tellInteraction =
  (deed: string): ActionHandler =>
  ({ meta }, getState) => {
    const category = getEntityTypeFromRelatedEntityKind(meta?.interactionSubjectKind);
    const usual = { name: category && entityNameMap[category] };
    const { name = DataLayerKeys.NAME } =
      category === entityTypes.POST ? updateTrackingData(usual, getState) : usual;
    dataLayerCustomEvent(
      {
        category,
        entityId: meta?.interactionSubjectId,
        [name]: meta?.interactionSubjectTitle ?? '',
        [deed]: 1,
      },
      getState(),
    );
  };

/** The action's own category, else that of the page being shown. */
const categoryOf = (meta: ActionMeta | undefined, getState: GetState) => {
  // The path itself is the last resort: if neither the action nor the lookup gives a category,
  // '/Meal Plans' becomes 'meal-plans'. With no history yet the path is empty.
  const path = getState().routeHistory[0]?.pathname ?? '';
  return (
    meta?.category || getCategoryBasedOnPath(path) || path.replace(/^\//, '').replace(' ', '-').toLowerCase()
  );
};

export const trackingListeners: ListenerModule = (addListener) => {
  pageTrackingListeners(addListener);

  addListener(
    { actionType: WIZARD_STEP_MOUNT, filter: ({ meta }) => meta?.wizardName === formNames.WI_WEIGH_IN },
    ({ payload }, getState) => {
      const state = getState();
      // The action carries only the step's index, so the route comes from the registered form; a
      // step that is not found there gives no page view. The step's path attributes are spread
      // last and win over those of the weigh-in screen, which is how '/weighin/mood' ends up as
      // the pathname.
      const route = state.enhancedForm.wizard[formNames.WI_WEIGH_IN]?.steps[payload.stepIndex]?.key;
      if (!route) return;
      trackPageView(
        { ...pageDataOf(state, transformPathToRoute(screenIds.WEIGH_IN)), ...pathAttributes(route) },
        state,
      );
    },
  );

  addListener(
    { actionType: UPDATE_ACCOUNT, failure: 'Error tracking notifications requested' },
    ({ meta }, getState) => {
      // The choice is read from what was sent, not from the stored account. An update that leaves
      // pushOptOut out gives undefined, which is not in the list, and nothing is told.
      const sent = meta?.api?.data as TrackingData | null | undefined;
      if (wantingPush.includes(sent?.pushOptOut))
        dataLayerCustomEvent({ notificationIsRequested: 1 }, getState());
    },
  );

  addListener(
    { actionType: SUCCESSFUL_LOGIN, failure: 'Error tracking login and user role' },
    ({ payload }, getState) => {
      // The role is taken from the account in the store, while the member's id comes with the
      // action. The login is told before the role, and the tests hold to that order.
      const role = accountStandingSelector(getState()).accountType;
      const login = { category: Category.GLOBAL_APP, role, login: 1, memberId: payload.id };
      dataLayerCustomEvent(login, getState(), DataLayerKeys.LOGIN_GLOBAL);
      dataLayerCustomEvent({ role }, getState(), DataLayerKeys.ROLE);
    },
  );

  // Both filters must pass, so a like of a comment gives no event.
  addListener(
    {
      actionType: ADD_INTERACTION,
      phase: 'resolved',
      filter: [
        isInteraction(InteractionType.LIKE),
        ({ meta }) => meta?.interactionSubjectKind !== RelatedEntityKind.COMMENT,
      ],
      failure: 'Error tracking like interaction',
    },
    tellInteraction(DataLayerKeys.LIKE),
  );

  addListener(
    {
      actionType: ADD_INTERACTION,
      phase: 'resolved',
      filter: isInteraction(InteractionType.BOOKMARK),
      failure: 'Error tracking bookmark interaction',
    },
    tellInteraction(DataLayerKeys.BOOKMARK),
  );

  addListener({ actionType: TRACK_DOM_EVENT }, ({ meta }, getState) => {
    const category = meta?.category || getCategoryBasedOnPath(getState().routeHistory[0]?.pathname);
    // The category stands after the spread so that the page's category replaces an empty one in
    // meta, and a null becomes undefined.
    dataLayerCustomEvent({ ...meta, category: category ?? undefined }, getState());
  });

  addListener({ actionType: TRACK_LINK }, ({ meta }, getState) => {
    if (!meta) return;
    // A link that brings its own contentView gets no group: the expression is then false, and
    // spreading false adds nothing. Otherwise a link with only a: 1, followed on the recipes page,
    // is told with contentGroupName 'recipes' as well.
    const group = !meta.contentView && { [DataLayerKeys.CONTENT_GROUP_NAME]: categoryOf(meta, getState) };
    dataLayerCustomEvent({ ...meta, ...group }, getState());
  });

  addListener({ actionType: COMMON_TRACK_EVENT }, ({ payload }, getState) => {
    dataLayerCustomEvent(payload, getState());
  });

  addListener({ actionType: TRACK_VIDEO_EVENT }, ({ payload, meta }, getState) => {
    const { eventType, playerType, video } = payload;
    const category = categoryOf(meta, getState);
    // An empty event or player type is left out instead of being sent as an empty text: 'end' with
    // a player type of '' gives eventType alone. The video is sent in either case.
    const player = { ...(eventType && { eventType }), ...(playerType && { playerType }) };
    dataLayerCustomEvent({ ...meta, category, contentView: category, ...player, video }, getState());
  });

  addListener(
    { actionType: PLAY_VIDEO, failure: 'Error tracking user playing a video' },
    ({ payload }, getState) => {
      dataLayerCustomEvent({ video: payload.videoId }, getState(), DataLayerKeys.VIDEO);
    },
  );

  addListener(
    { actionType: DOWNLOAD_PDF, failure: 'Error tracking user downloading pdf' },
    (_action, getState) => {
      dataLayerCustomEvent({ downloadPdf: 1 }, getState(), DataLayerKeys.DOWNLOAD_PDF);
    },
  );
};
