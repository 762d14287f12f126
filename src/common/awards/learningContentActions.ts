import { requireOwnId } from '@/auth/account/requireOwnId';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiGet, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import type { AppThunk, GetState } from '@/store/types';
import { type LearningModuleProgress, learningModuleProgressSchema } from './records';

export const GET_ALL_LEARNING_CONTENT_PROGRESS = 'learningContentActions/GET_ALL_LEARNING_CONTENT_PROGRESS';
export const SET_LEARNING_CONTENT_PROGRESS = 'learningContentActions/SET_LEARNING_CONTENT_PROGRESS';
export const GET_LEARNING_CONTENT_MODULE_PROGRESS =
  'learningContentActions/GET_LEARNING_CONTENT_MODULE_PROGRESS';
export const GET_VITTARA_MODULE_AVAILABILITY = 'learningContentActions/GET_VITTARA_MODULE_AVAILABILITY';

const gateway = gatewayIds.GATEWAY_LEARNING_CONTENT_AUTH;
const answer = s.wrapped(learningModuleProgressSchema);
const progressPath = (getState: GetState) => `/modules/${requireOwnId(getState)}/progress`;

type Request<Data> = AppThunk<Promise<{ data: Data }>>;

export const getAllProgress = (): Request<LearningModuleProgress[]> => async (dispatch, getState) =>
  dispatch(
    apiGet(GET_ALL_LEARNING_CONTENT_PROGRESS, gateway, progressPath(getState), null, {
      answer: s.wrapped(s.feed(learningModuleProgressSchema)),
    }),
  );

/** A member who hasn't begun may have none, or be answered with 404. */
export const getModuleProgress =
  (moduleId: LearningModuleProgress['moduleId']): Request<LearningModuleProgress | null> =>
  async (dispatch, getState) =>
    dispatch(
      apiGet(GET_LEARNING_CONTENT_MODULE_PROGRESS, gateway, `${progressPath(getState)}/${moduleId}`, null, {
        answer: s.wrapped(s.orNull(learningModuleProgressSchema)),
      }),
    );

/** Takes all the module's chapters; the service decides whether the module is complete. */
export const setProgress =
  (progress: Pick<LearningModuleProgress, 'moduleId' | 'chapters'>): Request<LearningModuleProgress> =>
  async (dispatch, getState) =>
    dispatch(
      apiPut(
        SET_LEARNING_CONTENT_PROGRESS,
        gateway,
        progressPath(getState),
        progress,
        accepting(200, answer),
      ),
    );

/** Whether new members have to complete the Vittara module. */
export const getVittaraModuleAvailability = (): Request<boolean> =>
  apiGet(
    GET_VITTARA_MODULE_AVAILABILITY,
    gateway,
    'configuration/force-new-members-to-complete-vittara-module',
    null,
    {
      answer: s.wrapped(s.flag),
    },
  );
