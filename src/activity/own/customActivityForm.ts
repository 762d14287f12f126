import type { ActivityType } from '@/common/diary/records';
import type { GetMessage } from '@/messages/catalogue';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import type { AppThunk } from '@/store/types';
import { tellSuccess } from '@/ui/banner/bannerActions';
import { type CustomActivityValues, createActivity } from '../activities/plannerManageActivityActions';
import { log } from '../activities/records';
import { DefaultLimitQuery } from '../search/searchConstants';
import { getActivityTypes } from '../types/activityTypeActions';

export const addActivityFields = {
  NAME: 'activityName',
  DESCRIPTION: 'activityDescription',
  MUSCLE: 'muscleStrengthening',
} as const;
const { NAME, DESCRIPTION, MUSCLE } = addActivityFields;

export type TextFieldName = typeof NAME | typeof DESCRIPTION;
export type CustomActivityErrors = Partial<Record<TextFieldName, string>>;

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

/** Resolves with whether the type was created. */
export const createCustomActivity =
  (values: CustomActivityValues): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const created = await dispatch(createActivity(values));
    if (!created) {
      const errorObject = new Error('the service has not taken it');
      captureErrorReport({
        errorMessage: `Error creating custom activity, ${errorObject.message}`,
        errorObject,
      });
      return false;
    }
    dispatch(tellSuccess('plannerBanner.customActivityCreated', created.data.title));
    dispatch(getActivityTypes({ query: '' }, DefaultLimitQuery.ACTIVITY_TYPES, false, true)).catch((error) =>
      log('Error reading the activity types again', error),
    );
    return true;
  };
