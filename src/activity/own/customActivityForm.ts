/*
 * Holds the rules and the writes behind the form for a member's own type: its field names, the
 * check, and the creation that may be tried again. A form gets one saver from createTypeSaver and
 * passes it to createCustomActivity with each try. When a type has been created, the success
 * banner is shown first and the list of types is read again in the background. A type that the new
 * list lacks is put into the store by hand.
 */
import { requireOwnId } from '@/auth/account/requireOwnId';
import { type ActivityType, activityTypeSchema } from '@/common/diary/records';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { sendOnce } from '@/gateway/sendOnce';
import type { GetMessage } from '@/messages/catalogue';
import { doneOrOverdue } from '@/platform/patience';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { collectionUnshift } from '@/store/collections/collectionActions';
import { activityTypesCollectionId } from '@/store/collections/collectionIds';
import { setEntity } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { tellSuccess } from '@/ui/banner/bannerActions';
import {
  type CreatedType,
  type CustomActivityValues,
  createActivity,
  customTypeBody,
} from '../activities/plannerManageActivityActions';
import { log } from '../activities/records';
import { DefaultLimitQuery } from '../search/searchConstants';
import { getActivityTypes, updateCustomActivityType } from '../types/activityTypeActions';

const { PLANNER_ACTIVITY_TYPE } = entityTypes;
const FIND_ACTIVITY_TYPE = 'plannerActions/FIND_ACTIVITY_TYPE';

/**
 * The values are also the keys of the form values and the last part of the message ids, so
 * renaming one means renaming those too.
 */
export const addActivityFields = {
  NAME: 'activityName',
  DESCRIPTION: 'activityDescription',
  MUSCLE: 'muscleStrengthening',
} as const;
const { NAME, DESCRIPTION, MUSCLE } = addActivityFields;

export type TextFieldName = typeof NAME | typeof DESCRIPTION;
/**
 * Has a key for each text that is missing, and an empty object means that the form may be sent. An
 * empty name with the description "With a rope" gives the key activityName alone.
 */
export type CustomActivityErrors = Partial<Record<TextFieldName, string>>;

/**
 * Without a type both texts are empty and the tick is off. With one, the tick is on if the type
 * has a truthy categories value.
 */
export const valuesOf = (type?: ActivityType): CustomActivityValues => ({
  [NAME]: type?.title ?? '',
  [DESCRIPTION]: type?.description ?? '',
  [MUSCLE]: Boolean(type?.categories),
});

/** Both texts are required. */
export const customActivityFormSchema =
  (getMessage: GetMessage) =>
  (values: CustomActivityValues): CustomActivityErrors =>
    Object.fromEntries(
      [NAME, DESCRIPTION]
        .filter((field) => values[field] === '')
        .map((field) => [field, getMessage(`customActivity.errors.${field}`)]),
    );

/** The service trims what was typed. */
const isTypeOf = (
  type: ActivityType,
  { title, description, categories }: ReturnType<typeof customTypeBody>,
) =>
  type.title === title.trim() &&
  type.description?.trim() === description.trim() &&
  type.categories === categories;

/** For one opening of the form: creates a type once, also when an answer is lost between two tries. */
export const createTypeSaver = () =>
  sendOnce<CustomActivityValues, ActivityType, { data: CreatedType }>({
    create: createActivity,
    read:
      ({ activityName }) =>
      async (dispatch, getState) => {
        // Searches with the name as it was typed. Which of the found types is the right one is
        // left to isFrom.
        const query = { profileId: requireOwnId(getState), searchText: activityName };
        const answer = s.page(s.feed(activityTypeSchema));
        const { data } = await dispatch(
          apiGet(FIND_ACTIVITY_TYPE, gatewayIds.GATEWAY_ACTIVITY_AUTH, '/activity-types', query, { answer }),
        );
        return data;
      },
    // An earlier try's type is not a system type, was not in the store before, and has the same
    // content. The second condition keeps an older type with equal texts from being taken for the
    // new one.
    isFrom: (type, { draft, before }) =>
      type.isSystem === false &&
      !before.entities.plannerActivityType?.[type.id] &&
      isTypeOf(type, customTypeBody(draft)),
    adopt: (type, draft) => async (dispatch) => {
      const body = customTypeBody(draft);
      // The draft may have been changed since the try that created the type, for example from
      // "With a rope" to "Without a rope". The found type is then updated, and no second one is
      // created.
      const isAsWritten = isTypeOf(type, body);
      if (!isAsWritten && !(await dispatch(updateCustomActivityType(draft, type.id)))) {
        // Turns an update that was not saved into a failure, so that createCustomActivity resolves
        // with false and not with a success.
        throw new Error('The earlier try stands');
      }
      // Has the shape of a create answer. The body is spread last, so the newest texts win over
      // those that were read.
      return { data: { ...type, ...body } };
    },
  });

/** The member is shown the type in any case: should it not be among those that are read, it stands in front. */
const rereadTypes =
  ({ id, ...type }: CreatedType): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The same limit and empty query go into the collection id and the reads, so that listed looks
    // at the list that was read again.
    const limit = DefaultLimitQuery.ACTIVITY_TYPES;
    const collectionId = activityTypesCollectionId({ limit, profileId: requireOwnId(getState), query: '' });
    const listed = () => getState().collections[collectionId]?.refs ?? [];
    const readAsManyAsHeld = async () => {
      // Counted before the first read, which may change the length of the list. With a limit of 20
      // and 45 held, the first read is followed by those at 20 and 40, three in all.
      const held = listed().length;
      await dispatch(getActivityTypes({ query: '' }, limit, false, true));
      for (let read = limit; read < held; read += limit)
        await dispatch(getActivityTypes({ query: '' }, limit, true));
    };
    await doneOrOverdue(readAsManyAsHeld());
    // Ids are compared as text, so 7 and "7" are the same type. Without an id there is nothing to
    // file the type under.
    if (id === undefined || listed().some((ref) => String(ref?.id) === String(id))) return;
    // The entity goes in before the reference to it, so the list does not point at something the
    // store lacks.
    dispatch(setEntity(PLANNER_ACTIVITY_TYPE, id, { id, ...type, isSystem: false }));
    dispatch(collectionUnshift(collectionId, { id, type: PLANNER_ACTIVITY_TYPE }));
  };

/** Resolves with whether the type was created. */
export const createCustomActivity =
  (values: CustomActivityValues, save: ReturnType<typeof createTypeSaver>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      const { data } = await dispatch(save(values));
      dispatch(tellSuccess('plannerBanner.customActivityCreated', data.title ?? values.activityName));
      // Not awaited, so the form need not wait for the list. It has its own catch because the
      // surrounding try does not see a promise that is left to run, and the type exists even if
      // this fails.
      dispatch(rereadTypes(data)).catch((error) => log('Error reading the activity types again', error));
    } catch (errorObject) {
      const errorMessage = `Error creating custom activity, ${messageOf(errorObject)}`;
      captureErrorReport({ errorMessage, errorObject });
      return false;
    }
    return true;
  };
