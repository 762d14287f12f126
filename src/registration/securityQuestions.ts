import * as v from 'valibot';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const SAVE_SECURITY_QUESTIONS = 'securityQuestionActions/SAVE_SECURITY_QUESTIONS';

const question = v.object({ title: v.string(), value: v.string() });
type SecurityQuestion = v.InferOutput<typeof question>;
export const savedSecurityQuestions = savedAs(2, v.array(question));

declare module '@/store/actions' {
  interface Payloads {
    [SAVE_SECURITY_QUESTIONS]: SecurityQuestion[];
  }
}

declare module '@/store/rootState' {
  interface RootState {
    securityQuestions: SecurityQuestion[];
  }
}

export const securityQuestionsReducer = handleActionsAsync<SecurityQuestion[]>(
  { [SAVE_SECURITY_QUESTIONS]: (_state, { payload }) => [...payload] },
  [],
);
