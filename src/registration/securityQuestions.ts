import { type Handled, handleActionsAsync } from '@/store/handleActionsAsync';

export const SAVE_SECURITY_QUESTIONS = 'securityQuestionActions/SAVE_SECURITY_QUESTIONS';

export type SecurityQuestion = { title: string; value: number };

declare module '@/store/rootState' {
  interface RootState {
    securityQuestions: SecurityQuestion[];
  }
}

export const securityQuestionsReducer = handleActionsAsync<SecurityQuestion[]>(
  { [SAVE_SECURITY_QUESTIONS]: (_state, { payload }: Handled<SecurityQuestion[]>) => [...payload] },
  [],
);
