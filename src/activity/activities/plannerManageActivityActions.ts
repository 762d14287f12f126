import { plannerTypes } from '@/common/diary/plannerSlice';
import { activityTypeSchema, STRENGTHENING } from '@/common/diary/records';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { creatorOf } from '@/store/actions';
import type { AppThunk } from '@/store/types';

export const POST_ACTIVITY_TYPE = 'plannerManageActivityActions/POST_ACTIVITY_TYPE';

export type CustomActivityValues = {
  activityName: string;
  activityDescription: string;
  muscleStrengthening: boolean;
};

export const customTypeBody = (values: CustomActivityValues) => ({
  title: values.activityName,
  description: values.activityDescription,
  categories: values.muscleStrengthening ? STRENGTHENING : 0,
});

/** The list tells what is missing here. */
const createdTypeSchema = s.record({}, activityTypeSchema.entries);
export type CreatedType = s.Infer<typeof createdTypeSchema>;

/** Creates one of the member's own types, which the next reading of the list brings. */
export const createActivity = (values: CustomActivityValues): AppThunk<Promise<{ data: CreatedType }>> =>
  apiPost(
    POST_ACTIVITY_TYPE,
    gatewayIds.GATEWAY_ACTIVITY_AUTH,
    '/activity-types',
    customTypeBody(values),
    accepting(201, s.wrapped(createdTypeSchema)),
  );

export const setLatestAchievedAward = creatorOf(plannerTypes.SET_LATEST_ACHIEVED_AWARD);
