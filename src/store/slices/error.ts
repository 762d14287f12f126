import { createAction } from '../actions';
import { handleActionsAsync } from '../handleActionsAsync';

export const ADD_ERROR = 'errorActions/ADD_ERROR';
export const CLEAR_ERRORS = 'errorActions/CLEAR_ERRORS';

export type ErrorEntry = {
  statusCode?: number;
  /** A message key of the catalogue or a fixed code. */
  code?: string;
  message?: unknown;
  stack?: string | null;
};

type NewError = { errorCode?: string; errorMessage?: unknown; statusCode?: number; stack?: string | null };

declare module '../actions' {
  interface Payloads {
    [ADD_ERROR]: ErrorEntry;
    [CLEAR_ERRORS]: undefined;
  }
}

/** While there is an entry, every screen shows the general error screen instead of itself. */
export const addError = ({ errorCode, errorMessage, statusCode, stack }: NewError) =>
  createAction(ADD_ERROR, { statusCode, code: errorCode, message: errorMessage, stack });

export const clearErrors = () => createAction(CLEAR_ERRORS);

const noErrors: ErrorEntry[] = [];

export const errorReducer = handleActionsAsync<ErrorEntry[]>(
  {
    [ADD_ERROR]: (state, { payload }) => [...state, payload],
    [CLEAR_ERRORS]: () => noErrors,
  },
  noErrors,
);

export const hasErrors = (errors: ErrorEntry[]): boolean => errors.length > 0;
export const getError = (errors: ErrorEntry[]): ErrorEntry | undefined => errors[0];
