// Never run: each marked line is a mistake that the compiler must go on refusing.
import { GET_NOTIFICATIONS, UPDATE_NOTIFICATION_COUNT } from '@/account/notificationCounts';
import { SET_CHAT_CLOSING, SET_CHAT_ERROR, setChatClosing } from '@/auth/chat/chatSlice';
import { createAction } from '@/store/actions';
import { foodSearchResultsCollectionId } from '@/store/collections/collectionIds';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import type { AddListener } from '@/store/listeners';
import type { AppDispatch } from '@/store/types';

declare const dispatch: AppDispatch;
declare const addListener: AddListener;

// @ts-expect-error another payload
createAction(SET_CHAT_CLOSING, 'yes');
// @ts-expect-error no payload
setChatClosing();
// @ts-expect-error written by hand
dispatch({ type: SET_CHAT_CLOSING, payload: 'yes' });
// @ts-expect-error a type that nobody has declared
dispatch({ type: 'SET_CHAT_CLOSNG', payload: true });
// @ts-expect-error another answer
void dispatch({ type: GET_NOTIFICATIONS, payload: Promise.resolve({ totals: 3 }) });

type State = { count: number };
handleActionsAsync<State>(
  {
    // @ts-expect-error a text into a number
    [SET_CHAT_ERROR]: fieldHandlers<State>().set('count'),
    // @ts-expect-error a misspelt field
    [UPDATE_NOTIFICATION_COUNT]: (_state, { payload }) => ({ count: payload.totalUnred }),
    // @ts-expect-error no request, no phases
    [SET_CHAT_CLOSING]: { resolved: (state: State) => state },
    [GET_NOTIFICATIONS]: {
      // @ts-expect-error no answer yet
      pending: (_state, { payload }) => ({ count: payload.totals.totalRead }),
      resolved: (_state, { payload }) => ({ count: payload.totals.totalRead }),
      // @ts-expect-error a failure is no answer
      rejected: (_state, { payload }) => ({ count: payload.totals.totalRead }),
    },
  },
  { count: 0 },
);

addListener({ actionType: GET_NOTIFICATIONS, phase: 'resolved' }, ({ payload }) => payload.totals.totalRead);
// @ts-expect-error in the other phases there is no answer
addListener({ actionType: GET_NOTIFICATIONS }, ({ payload }) => payload.totals.totalRead);
// @ts-expect-error a flag has no fields
addListener({ actionType: SET_CHAT_CLOSING }, ({ payload }) => payload.isClosing);

const wholeQuery = { query: 'apple', limit: 12, sort: 'DisplayName' };
foodSearchResultsCollectionId(wholeQuery);
// @ts-expect-error a misspelt parameter
foodSearchResultsCollectionId({ qurey: 'apple' });
// @ts-expect-error also beside a whole query
foodSearchResultsCollectionId({ ...wholeQuery, ofset: 12 });
