import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { creatorOf } from '@/store/actions';
import type { AppThunk } from '@/store/types';
import { setSecurityAnswerState } from './migration/migrationActions';
import { SAVE_SECURITY_QUESTIONS } from './securityQuestions';

export const GET_SECURITY_QUESTIONS = 'securityQuestionActions/GET_SECURITY_QUESTIONS';
export const SET_SECURITY_QUESTIONS = 'securityQuestionActions/SET_SECURITY_QUESTIONS';

export const saveParsedSecurityQuestions = creatorOf(SAVE_SECURITY_QUESTIONS);

export const getSecurityQuestions = (): AppThunk<Promise<void>> => async (dispatch) => {
  const answer = s.wrapped(s.feed(s.record({ id: s.id, question: s.text })));
  const { data } = await dispatch(
    apiGet(GET_SECURITY_QUESTIONS, gatewayIds.GATEWAY_ACCOUNT, '/security-questions', null, { answer }),
  );
  dispatch(
    saveParsedSecurityQuestions(data.map(({ id, question }) => ({ title: question, value: String(id) }))),
  );
};

type SecurityDetails = { securityQuestionId: number | string; securityQuestionAnswer: string };

/** For a member who is moving over from the former system. */
export const setSecurityQuestion =
  (
    accountId: string,
    { securityQuestionId, securityQuestionAnswer }: SecurityDetails,
  ): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const put = (what: 'id' | 'answer', body: Partial<SecurityDetails>) => {
      const path = `/accounts/${accountId}/security-question-${what}`;
      return dispatch(
        apiPut(SET_SECURITY_QUESTIONS, gatewayIds.GATEWAY_ACCOUNT, path, body, { withCredentials: true }),
      );
    };
    await Promise.all([put('id', { securityQuestionId }), put('answer', { securityQuestionAnswer })]);
    return dispatch(setSecurityAnswerState());
  };
