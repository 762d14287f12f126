/*
 * Registers the listeners that turn actions from several corners of the app, such as goals, the
 * week programme and notifications, into analytics events. Each one waits for its action type,
 * reads the state at that moment and hands both facts and state to dataLayerCustomEvent. Where an
 * action calls a service, the listener waits for the resolved phase, so a refused request isn't
 * counted.
 */
import { NOTIFICATION_MODAL_OPENED } from '@/account/notificationCounts';
import { dataLayerCustomEvent } from '@/analytics/dataLayer';
import { Category, CommonValues, DataLayerKeys } from '@/analytics/dataLayerConstants';
import type { ListenerModule } from '@/analytics/listenerModule';
import { SAVE_GOAL, UPDATE_GOAL_ACHIEVED } from '@/common/goals/goalActions';
import { formNames } from '@/forms/tables/formNames';
import { WIZARD_STEP_MOUNT } from '@/forms/wizard/wizardFormActionTypes';
import { HAD_BAD_EXPERIENCE, HAD_GOOD_EXPERIENCE } from '@/home/homeActions';
import { GET_WEEK_PROGRAM } from '@/learning/weekProgram/twelveWeekProgram';
import { metaHasForm } from '@/store/listeners';

const category = Category.GLOBAL_APP;

export const appEventTrackingListeners: ListenerModule = (addListener) => {
  addListener(
    { actionType: GET_WEEK_PROGRAM, phase: 'resolved', failure: 'Error tracking the week programme' },
    ({ meta }, getState) => {
      const { tracking, routeHistory } = getState();
      // The programme counts once the page has loaded and the first entry of the route history is
      // '/'. A programme that arrives before pageLoadComplete is dropped and not told later. The
      // optional access covers an empty history.
      if (!tracking.pageLoadComplete || routeHistory[0]?.pathname !== '/') return;
      const weekNumber = Number(meta?.weekNumber);
      // The same number goes out under two keys. No event name is given, so this becomes a
      // 'pageEvent'.
      dataLayerCustomEvent(
        { category: Category.HOMEPAGE, [DataLayerKeys.WEEK_NUMBER]: weekNumber, weekNumber },
        getState(),
      );
    },
  );

  // Every wizard step that mounts sends this action type; the filter lets through those whose meta
  // names the QS_START form.
  addListener(
    { actionType: WIZARD_STEP_MOUNT, filter: metaHasForm(formNames.QS_START) },
    (_action, getState) => {
      dataLayerCustomEvent({ [DataLayerKeys.FORCED_FEED_OVERLAYER]: CommonValues.TRUE }, getState());
    },
  );

  // From here on the third argument names the event, and the payload needs little more than the
  // shared category.
  addListener(
    { actionType: HAD_BAD_EXPERIENCE, failure: 'Error tracking dislike action in SmartPrompt' },
    (_action, getState) => void dataLayerCustomEvent({ category }, getState(), DataLayerKeys.BAD_EXPERIENCE),
  );

  addListener(
    { actionType: HAD_GOOD_EXPERIENCE, failure: 'Error tracking good experience action in SmartPrompt' },
    (_action, getState) => void dataLayerCustomEvent({ category }, getState(), DataLayerKeys.GOOD_EXPERIENCE),
  );

  addListener(
    { actionType: NOTIFICATION_MODAL_OPENED, failure: 'Error tracking user opening notification modal ' },
    (_action, getState) =>
      void dataLayerCustomEvent({ category }, getState(), DataLayerKeys.NOTIFICATIONS_VIEWED),
  );

  addListener(
    {
      actionType: SAVE_GOAL,
      phase: 'resolved',
      failure: 'Error tracking a user saving a goal on the home page',
    },
    (_action, getState) => void dataLayerCustomEvent({ category }, getState(), DataLayerKeys.TO_DO_TASK),
  );

  addListener(
    {
      actionType: UPDATE_GOAL_ACHIEVED,
      phase: 'resolved',
      failure: 'Error tracking user updating their goal to complete',
    },
    ({ payload }, getState) => {
      // The action also resolves when a goal is set back to not achieved, and that must not count
      // as an achievement.
      if (!payload.data.achieved) return;
      dataLayerCustomEvent(
        { category, [DataLayerKeys.ACTION_PLAN]: 1 },
        getState(),
        DataLayerKeys.TO_DO_ACHIEVED,
      );
    },
  );
};
