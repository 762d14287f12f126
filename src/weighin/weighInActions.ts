import { requireOwnId } from '@/auth/account/requireOwnId';
import { getProfile } from '@/auth/profile/profileActions';
import {
  getCurrentJourneySelector,
  getJourneyIdSelector,
  userProfileSelector,
} from '@/auth/profile/profileSelectors';
import {
  type Journey,
  type WeighInGoal,
  type WeighInRecord,
  weighInHistoryRowSchema,
  weighInSchema,
} from '@/auth/profile/records';
import { weighInFields } from '@/auth/profile/weighInFields';
import { getGoals, outdateGoals } from '@/common/goals/goalActions';
import { dateFormats } from '@/config/dateFormats';
import { formValueSelector, formValuesSelector } from '@/forms/state/formSelectors';
import { formNames } from '@/forms/tables/formNames';
import { apiGetCollection } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiGet, apiPatch, apiPost, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { dayjs, instantOf } from '@/platform/dates';
import { doneOrOverdue } from '@/platform/patience';
import { debugLog } from '@/platform/reporting/debugLog';
import { reportAs } from '@/platform/reporting/reportAs';
import { creatorOf } from '@/store/actions';
import { userWeighInHistoryCollectionId, userWeighInsCollectionId } from '@/store/collections/collectionIds';
import { collectionViewIds } from '@/store/collections/collectionViewIds';
import { recordsOf } from '@/store/entities/entitiesReducer';
import { type EntityId, setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, GetState } from '@/store/types';
import { personalFeedbackSchema, personalSupportFeedbackSchema, SlimmerOfTheMonth } from './records';
import { hasWarningSelector } from './stepSelectors';
import { weighInTypes as t } from './weighInSlice';

const {
  GATEWAY_COMMUNITY_AUTH: COMMUNITY,
  GATEWAY_COMMUNITY_V2_AUTH: COMMUNITY_V2,
  GATEWAY_CONTENT_V2_AUTH: CONTENT_V2,
} = gatewayIds;
const WEIGH_INS_SHOWN = 12;
const log = debugLog('WeighInActions');

type Request = AppThunk<Promise<void>>;

export const changeCurrentWeighInWeekNumber = creatorOf(t.CHANGE_WEIGH_IN_WEEK_NUMBER);
export const changeCommitmentAction = creatorOf(t.CHANGE_COMMITMENT);
export const setWeighInToAddAction = creatorOf(t.SET_WEIGH_IN_TO_ADD);

export const setCurrentWeighInWeekNumber =
  (weekNumber: number): AppThunk =>
  (dispatch) =>
    void dispatch(changeCurrentWeighInWeekNumber(weekNumber));

const required = <T>(value: T | null | undefined, what: string): T => {
  if (value === null || value === undefined) throw new Error(`There is no ${what}`);
  return value;
};

const savedWeighIn = (getState: GetState) => required(getState().weighIn.savedWeighIn, 'saved weigh-in');
const journeyId = (getState: GetState) => required(getJourneyIdSelector(getState()), 'journey');
const weightIn = (form: string, getState: GetState) =>
  formValueSelector(form, weighInFields.CURRENT_WEIGHT)(getState());

const mergeWeighIn = (id: EntityId, fields: Partial<WeighInRecord>) =>
  setEntity(entityTypes.WEIGH_IN, id, fields, true);

/** These two let the profile say at once what its next reload will say, should that fail. */
const noteInJourney =
  (fields: Partial<Journey>): AppThunk =>
  (dispatch, getState) => {
    const journey = getCurrentJourneySelector(getState());
    if (!journey) return;
    const currentJourney = { ...journey, ...fields };
    dispatch(setEntity(entityTypes.PROFILE, requireOwnId(getState), { currentJourney }, true));
  };

const noteInProfile =
  (isCurrentWeighInFinished: boolean, latest?: WeighInRecord): AppThunk =>
  (dispatch, getState) => {
    const profile = userProfileSelector(getState());
    const weighInSituation = { ...profile?.weighInSituation, isCurrentWeighInFinished };
    const earlier = profile?.weighIns?.filter(({ id }) => id !== latest?.id) ?? [];
    const change = { weighInSituation, ...(latest && { weighIns: [latest, ...earlier] }) };
    dispatch(setEntity(entityTypes.PROFILE, requireOwnId(getState), change, true));
    if (latest?.weight) dispatch(noteInJourney({ currentWeight: latest.weight }));
  };

/** The same for the chart's weeks. */
const noteInHistory =
  ({ id, weight, weighingDateUTC }: WeighInRecord): AppThunk =>
  (dispatch, getState) => {
    const rows = getState().entities.userWeighInHistory;
    const time = instantOf(weighingDateUTC);
    const week =
      rows?.[id] ??
      recordsOf(rows).find(
        ({ startOfUserWeekUtc, endOfUserWeekUtc }) =>
          time >= instantOf(startOfUserWeekUtc) && time < instantOf(endOfUserWeekUtc),
      );
    if (!week) return;
    const weighing = { weight, weighingDateUTC: weighingDateUTC ?? week.weighingDateUTC };
    dispatch(setEntity(entityTypes.USER_WEIGH_IN_HISTORY, week.id, weighing, true));
  };

export const getUserWeighIns = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const userId = requireOwnId(getState);
  return dispatch(
    apiGetCollection(
      t.GET_USER_WEIGH_INS,
      COMMUNITY,
      `/profiles/${userId}/weigh-ins`,
      userWeighInsCollectionId({ userId }),
      { limit: WEIGH_INS_SHOWN },
      {
        answer: s.page(s.list(weighInSchema)),
        entityType: entityTypes.WEIGH_IN,
        caching: false,
        updatePaginationView: { target: collectionViewIds.WEIGH_IN_HISTORY },
      },
    ),
  );
};

/** What has been saved stays so, whatever becomes of these readings. */
const reloadWeights = (): Request => (dispatch) => {
  const reload = async () => {
    await dispatch(getProfile(true));
    await dispatch(getUserWeighIns());
  };
  return doneOrOverdue(reload().catch(reportAs('Error reloading weigh-ins')));
};

/** The whole months, as the phone counts them, from the journey's start to today. */
export const historyWindow = (startDateUTC: string, now = new Date()) => {
  const start = dayjs(startDateUTC).startOf('month');
  const end = dayjs(now).endOf('month');
  return {
    limit: end.diff(start, 'week'),
    startDate: start.format(dateFormats.MOMENT_DATE_FORMAT),
    endDate: end.format(dateFormats.MOMENT_DATE_FORMAT),
  };
};

/** Every week of the current journey, oldest first. */
export const getUserFullWeighInHistory =
  (includeWeightLoss = true): Request =>
  async (dispatch, getState) => {
    const journey = getCurrentJourneySelector(getState());
    if (!journey) return;
    const userId = requireOwnId(getState);
    await dispatch(
      apiGetCollection(
        t.GET_USER_WEIGH_IN_HISTORY,
        COMMUNITY,
        `/profiles/${userProfileSelector(getState())?.id ?? userId}/historic-weigh-ins`,
        userWeighInHistoryCollectionId({ userId }),
        { ...historyWindow(journey.startDateUTC), includeWeightLoss },
        {
          answer: s.page(s.list(weighInHistoryRowSchema)),
          entityType: entityTypes.USER_WEIGH_IN_HISTORY,
          caching: false,
          updatePaginationView: { target: collectionViewIds.WEIGH_IN_HISTORY, extend: true },
        },
      ),
    );
  };

/** Never rejects; false when it couldn't be read. */
export const getCurrentWeighIn =
  (isForced = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (getState().weighIn.savedWeighIn && !isForced) return true;
    try {
      const path = `/profiles/${requireOwnId(getState)}/weigh-ins/current`;
      await dispatch(
        apiGet(t.GET_CURRENT_WEIGH_IN, COMMUNITY_V2, path, null, {
          answer: s.wrapped(s.orNull(weighInSchema)),
        }),
      );
      return true;
    } catch (error) {
      log('getCurrentWeighIn', error);
      return false;
    }
  };

export const getUserWeighInById =
  (id: EntityId): Request =>
  async (dispatch) => {
    await dispatch(
      apiGet(t.GET_USER_WEIGH_IN_BY_ID, COMMUNITY, `/profiles/weigh-ins/${id}`, null, {
        answer: s.wrapped(weighInSchema),
      }),
    );
  };

/** Asks whether a new weigh-in's weight is plausible. Never rejects: the verdict goes to `hasBmiError`. */
export const validateWeight =
  (weight: number): Request =>
  async (dispatch, getState) => {
    const weighingDateUTC = getState().weighIn.weighInToAdd?.weighingDateUTC || undefined;
    const query = { weight, generateWarning: true, weighingDateUTC };
    await dispatch(apiGet(t.VALIDATE_WEIGHT, COMMUNITY, '/profiles/me/weigh-ins/weight', query)).catch(
      (error) => log('validateWeight', error),
    );
  };

export const saveWeightValue =
  (
    weight: number,
    generateWarning: boolean,
    slimmerOfTheMonth: SlimmerOfTheMonth,
    slimmerOfTheWeek: boolean,
  ): Request =>
  async (dispatch, getState) => {
    const path = `/profiles/${requireOwnId(getState)}/weigh-ins/weight`;
    const body = { weight, generateWarning, slimmerOfTheWeek, slimmerOfTheMonth };
    const { data } = await dispatch(
      apiPost(t.POST_SAVE_WEIGHT, COMMUNITY_V2, path, body, accepting(200, s.wrapped(weighInSchema))),
    );
    dispatch(mergeWeighIn(data.id, data));
    dispatch(noteInProfile(false, data));
    dispatch(noteInHistory(data));
    await dispatch(reloadWeights());
  };

const monthCodes = new Map<unknown, SlimmerOfTheMonth>([
  [weighInFields.SLIMMER_OF_THIS_MONTH, SlimmerOfTheMonth.THIS_MONTH],
  [weighInFields.SLIMMER_OF_LAST_MONTH, SlimmerOfTheMonth.LAST_MONTH],
]);

/** Begins this week's weigh-in with what the first step's form holds. */
export const saveWeight =
  (generateWarning = false): Request =>
  (dispatch, getState) => {
    const values = formValuesSelector(formNames.WI_ENTER_WEIGHT)(getState());
    return dispatch(
      saveWeightValue(
        Number(values[weighInFields.CURRENT_WEIGHT]),
        generateWarning,
        monthCodes.get(values[weighInFields.SLIMMER_OF_MONTH]) ?? SlimmerOfTheMonth.NONE,
        values[weighInFields.SLIMMER_OF_THE_WEEK] === weighInFields.SLIMMER_OF_THE_WEEK,
      ),
    );
  };

/**
 * Sends the weigh-in being amended; with `generateWarning` it is only judged. False when the service didn't
 * take it: its reason is then in `hasBmiError`.
 */
export const updateWeight =
  (generateWarning = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const weighIn = required(getState().weighIn.weighInById, 'weigh-in being amended');
    const { id } = weighIn;
    const weight = Number(weightIn(formNames.EWI_EDIT_WEIGHT, getState));
    const body = { weight, generateWarning };
    const path = `/profiles/${requireOwnId(getState)}/weigh-ins/${id}`;
    const isTaken = await dispatch(apiPatch(t.POST_UPDATE_WEIGHT, COMMUNITY, path, body)).then(
      () => true,
      () => false,
    );
    if (isTaken && !generateWarning) {
      dispatch(noteInHistory({ ...weighIn, weight }));
      const latest = userProfileSelector(getState())?.weighIns?.find((each) => each.weight !== null);
      if (latest?.id === id) dispatch(noteInJourney({ currentWeight: weight }));
    }
    await dispatch(reloadWeights());
    return isTaken;
  };

export const addMissingWeight = (): Request => async (dispatch, getState) => {
  const body = {
    weighingDateUTC: required(getState().weighIn.weighInToAdd, 'week to add').startOfUserWeekUtc,
    weight: weightIn(formNames.AWI_ADD_WEIGHT, getState),
  };
  await dispatch(
    apiPost(t.POST_ADD_WEIGHT, COMMUNITY_V2, `/profiles/${requireOwnId(getState)}/weigh-ins/weight`, body),
  );
  await dispatch(reloadWeights());
};

export const amendTargetWeight =
  (weight: number): Request =>
  async (dispatch, getState) => {
    await dispatch(
      apiPost(t.AMEND_TARGET_WEIGHT, COMMUNITY, `/journeys/${journeyId(getState)}/target-weight`, { weight }),
    );
    dispatch(noteInJourney({ targetWeight: weight }));
    await doneOrOverdue(dispatch(getProfile(true)));
  };

export const amendStartWeight =
  (startWeight: number): Request =>
  async (dispatch, getState) => {
    await dispatch(
      apiPut(t.AMEND_START_WEIGHT, COMMUNITY, `/journeys/${journeyId(getState)}/start-weight`, {
        startWeight,
      }),
    );
    const isWeighed = userProfileSelector(getState())?.weighIns?.some(({ weight }) => weight !== null);
    dispatch(noteInJourney({ startWeight, ...(isWeighed ? {} : { currentWeight: startWeight }) }));
    await doneOrOverdue(dispatch(getProfile(true)));
  };

export const saveMood =
  (emotion: number): Request =>
  async (dispatch, getState) => {
    const { id } = savedWeighIn(getState);
    await dispatch(
      apiPost(
        t.POST_SAVE_MOOD,
        COMMUNITY_V2,
        `/profiles/weigh-ins/${id}/mood`,
        { emotion },
        accepting(200, s.wrapped(weighInSchema)),
      ),
    );
    dispatch(mergeWeighIn(id, { emotion }));
  };

export const saveGoals =
  (goals: WeighInGoal[]): Request =>
  async (dispatch, getState) => {
    const { id } = savedWeighIn(getState);
    await dispatch(apiPost(t.POST_SAVE_GOALS, COMMUNITY, `/profiles/weigh-ins/${id}/goals`, { goals }));
    dispatch(mergeWeighIn(id, { goals }));
    dispatch(outdateGoals());
    await doneOrOverdue(dispatch(getGoals(true)).catch(reportAs('Error reloading goals')));
  };

/** 0 is the plan to maintain. */
export const saveCommitment =
  (commitment: number): Request =>
  async (dispatch, getState) => {
    const { id } = savedWeighIn(getState);
    const body = { weight: commitment, acceptWarning: false };
    await dispatch(apiPost(t.POST_SAVE_COMMITMENT, COMMUNITY, `/profiles/weigh-ins/${id}/commitment`, body));
    dispatch(mergeWeighIn(id, { commitment }));
  };

export const shareWeighIn = (): Request => async (dispatch, getState) => {
  await dispatch(
    apiPost(t.POST_SHARE_WEIGH_IN, COMMUNITY, `/profiles/weigh-ins/${savedWeighIn(getState).id}/share`, {}),
  );
};

/** Sharing is what closes the week. */
export const finishWeighIn = (): Request => async (dispatch) => {
  await dispatch(shareWeighIn());
  dispatch(noteInProfile(true));
  // Only the service knows the next weigh-in's date.
  void dispatch(getProfile(true));
};

export const addCommitment =
  (weight: number): Request =>
  async (dispatch, getState) => {
    const body = { weight, acceptWarning: hasWarningSelector(getState()) };
    await dispatch(apiPost(t.POST_ADD_COMMITMENT, COMMUNITY, '/profiles/me/commitments', body));
    await dispatch(finishWeighIn());
  };

export const getWeighInResponse = (): Request => async (dispatch, getState) => {
  const { savedWeighIn, personalFeedback } = getState().weighIn;
  if (!savedWeighIn || personalFeedback) return;
  await dispatch(
    apiGet(t.GET_WEIGH_IN_RESPONSE, CONTENT_V2, `/weigh-in-responses/${savedWeighIn.bucket}`, null, {
      answer: s.wrapped(personalFeedbackSchema),
    }),
  );
};

/** False when they couldn't be read. */
export const getPersonalizedSupportStatementsResponse =
  (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
    const path = `/personalized-support-responses/${savedWeighIn(getState).bucket}`;
    try {
      await dispatch(
        apiGet(t.GET_PERSONALIZED_SUPPORT_STATEMENTS_RESPONSE, CONTENT_V2, path, null, {
          answer: s.wrapped(personalSupportFeedbackSchema),
        }),
      );
      return true;
    } catch (error) {
      log('getPersonalizedSupportStatementsResponse', error);
      return false;
    }
  };
