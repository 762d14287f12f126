import { nobodySignedIn } from '@/gateway/GatewayError';
import type { GetState } from '@/store/types';
import { userIdSelector } from './accountSelectors';

/** Requests about the member's own records can't be made for nobody. */
export const requireOwnId = (getState: GetState): string => {
  const id = userIdSelector(getState());
  if (!id) throw nobodySignedIn();
  return id;
};

/** Callers say "me" where they mean the signed-in member. */
export const resolveId = <Id extends string | number>(getState: GetState, id: Id): Id | string =>
  id === 'me' ? requireOwnId(getState) : id;
