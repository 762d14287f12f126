/*
 * Lets members list, add, change and remove their own activities in the store. Ids are looked up
 * among the signed-in member's activities alone, so another member's id answers 404 like one that
 * doesn't exist. An addition passes the checks of member, duration, day and type, in that order,
 * before keepActivity stores it. Each change ends with announceChange, which must come after the
 * store is altered, because the entry award and the goals are judged by what is stored then.
 */
import { type Context, Hono } from 'hono';
import { done, type Env, invalid, notFound, page, readBody, refuse } from '../../http';
import type { Store } from '../../state';
import { typesSeenBy } from '../types/lookUp';
import { activitiesOf, announceChange, fieldsOfType, isDone, keepActivity } from './keep';
import { type Activity, activitySources, minutesOf } from './records';

/**
 * A request names its source with a text such as 'ActivityVideo', while the store keeps a number.
 */
type Addition = Omit<Activity, 'activitySource'> & { activitySource: string };

const longestMinutes = 12 * 60;

const refuseField = (c: Context, field: string, message: string) =>
  invalid(c, 'The activity is not valid', [{ field, code: 'invalid', message }]);

/**
 * Gives undefined for a duration that will do, so that checks can be chained with ??. A missing or
 * unreadable one counts as 0 minutes and is refused, and so is PT45S, as seconds add nothing.
 * PT12H gives 720 and passes.
 */
const refuseDuration = (c: Context, duration: unknown) => {
  const minutes = minutesOf(String(duration));
  if (minutes >= 1 && minutes <= longestMinutes) return undefined;
  return refuseField(c, 'duration', 'An activity can last from 1 minute to 12 hours');
};

/**
 * Ids are compared as texts, so a number in a body matches too. A missing id becomes the text
 * 'undefined' and gets the 403.
 */
const refuseStranger = (c: Context<Env>, profileId: unknown) =>
  String(profileId) === c.get('memberId')
    ? undefined
    : refuse(c, 403, 'forbidden', 'Members can only reach their own activities');

export function activityRoutes(store: Store) {
  const named = (c: Context<Env>) =>
    activitiesOf(store, c.get('memberId')).find(({ id }) => id === c.req.param('id'));

  /** A video stands for its own type. */
  const typeOf = (
    memberId: string,
    { activitySource, activityTypeId, activityMetadata }: Partial<Addition>,
  ) => {
    if (activitySource !== 'ActivityVideo') {
      return typesSeenBy(store, memberId).find(({ id }) => id === activityTypeId);
    }
    // Without a title the addition is refused in the same way as one whose type is gone.
    if (!activityMetadata?.title) return undefined;
    // As isSystem is true, recentOf keeps the video even though its id need not be among the
    // member's types.
    return {
      id: String(activityTypeId),
      title: String(activityMetadata.title),
      description: String(activityMetadata.description ?? ''),
      categories: 0,
      isSystem: true,
    };
  };

  /** The latest first, without those whose type has been deleted. */
  const recentOf = (memberId: string) => {
    const typeIds = typesSeenBy(store, memberId).map(({ id }) => id);
    // Ids rise with each addition, so the order is that of adding, not of the planned days. They
    // are compared as numbers because as texts "9" would come after "10".
    return activitiesOf(store, memberId)
      .filter(({ activitySource }) => activitySource !== activitySources.steps)
      .filter(({ isSystem, activityTypeId }) => isSystem || typeIds.includes(activityTypeId))
      .sort((a, b) => Number(b.id) - Number(a.id));
  };

  return new Hono<Env>()
    .get('/v1/activities', (c) => {
      const memberId = c.get('memberId');
      // The defaults leave the range open: the empty text sorts before every day, and '9999' after
      // any day of an earlier year.
      const {
        profileId,
        startDate = '',
        endDate = '9999',
        activityGoalId,
        excludeDeletedTypes,
      } = c.req.query();
      const refusal = refuseStranger(c, profileId);
      if (refusal) return refusal;
      // Hono hands HEAD to the GET route: has the member done any activity yet?
      if (c.req.method === 'HEAD') return activitiesOf(store, memberId).some(isDone) ? done(c) : notFound(c);
      if (excludeDeletedTypes === 'true') return c.json(page(c, recentOf(memberId)));
      // The start day is included and the end day is not: 2026-01-05 to 2026-01-12 gives seven
      // days. Days written year first sort as texts just as they do as dates. Counts of steps stay
      // in this list, unlike in recentOf.
      const list = activitiesOf(store, memberId)
        .filter(({ plannedDate }) => plannedDate >= startDate && plannedDate < endDate)
        .filter((activity) => !activityGoalId || activity.activityGoalId === activityGoalId)
        .sort((a, b) => b.plannedDate.localeCompare(a.plannedDate));
      return c.json(page(c, list));
    })
    .post('/v2/activities', async (c) => {
      const memberId = c.get('memberId');
      const body = await readBody<Addition>(c);
      const { duration, plannedDate = '', videoId, activityMetadata } = body;
      const refusal = refuseStranger(c, body.profileId) ?? refuseDuration(c, duration);
      if (refusal) return refusal;
      // The shape must be exact, since keepActivity builds plannedDateUTC from this text and the
      // lists compare it as text.
      if (!/^\d{4}-\d\d-\d\d$/.test(plannedDate)) return refuseField(c, 'plannedDate', 'Please choose a day');
      const type = typeOf(memberId, body);
      if (!type) return refuseField(c, 'activityTypeId', 'This activity is no longer available');

      // Fields are picked one by one, so a request can't set others such as isReadOnly or
      // activityGoalId. Any status but 1 is kept as 0. For other sources the spread of false adds
      // nothing, and keepActivity's standard source stays.
      const activity = keepActivity(store, memberId, {
        ...fieldsOfType(type),
        duration,
        plannedDate,
        status: body.status === 1 ? 1 : 0,
        isNewActivity: body.isNewActivity === true,
        ...(body.activitySource === 'ActivityVideo' && {
          activitySource: activitySources.video,
          videoId: String(videoId),
          activityMetadata,
        }),
      });
      announceChange(store, memberId);
      return c.json({ data: activity }, 201);
    })
    .patch('/v1/activities/:id', async (c) => {
      const { duration, status, isNewActivity } = await readBody<Activity>(c);
      const activity = named(c);
      if (!activity) return notFound(c);
      // What a tracker has measured stays as it is.
      if (!activity.isReadOnly) {
        const refusal = duration !== undefined && refuseDuration(c, duration);
        if (refusal) return refusal;
        activity.duration = duration ?? activity.duration;
      }
      // These two can change on a read-only activity as well. Other values are passed over without
      // a refusal.
      if (status === 0 || status === 1) activity.status = status;
      if (typeof isNewActivity === 'boolean') activity.isNewActivity = isNewActivity;
      announceChange(store, activity.profileId);
      return done(c);
    })
    .delete('/v1/activities/:id', (c) => {
      const activity = named(c);
      if (!activity) return notFound(c);
      if (activity.isReadOnly) return refuse(c, 403, 'read-only', "A tracker's activity can't be removed");
      const { activities } = store.state.activity;
      // The activity found is the stored object itself, as filter copies the list but not what is
      // in it, so indexOf finds its place. An award already won stays achieved, because judgeGoal
      // looks only at a committed goal.
      activities.splice(activities.indexOf(activity), 1);
      announceChange(store, activity.profileId);
      return done(c);
    });
}
