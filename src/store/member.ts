import { useState } from 'react';
import { useAppStore } from './hooks';
import type { RootState } from './types';

/** Whose store it is; a renewed token leaves that as it is. */
export const signedInMemberOf = (state: RootState): string | undefined => state.authentication?.userInfo?.sub;

/** Another one after each sign-in, also of the same member; a renewed token leaves it as it is. */
export const sessionOf = (state: RootState): unknown => state.lastMember;

/** Tells whether the member for whom the component was opened has signed out. Opened for nobody, it stays false. */
export const useHasMemberGone = (): (() => boolean) => {
  const store = useAppStore();
  const [hasMemberGone] = useState(() => {
    const member = signedInMemberOf(store.getState());
    const session = sessionOf(store.getState());
    const isSame = (state: RootState) => member === signedInMemberOf(state) && session === sessionOf(state);
    return () => member !== undefined && !isSame(store.getState());
  });
  return hasMemberGone;
};
