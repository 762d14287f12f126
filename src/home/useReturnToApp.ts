import { useEffect } from 'react';
import { AppState } from 'react-native';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { registerForPushNotifications } from '@/auth/device/deviceRegistration';
import { checkForUpdate } from '@/auth/device/updateCheck';
import { today } from '@/common/diary/dates';
import { activeDateOf, updateActiveDate } from '@/common/diary/plannerActions';
import { getMessage } from '@/messages/catalogue';
import { memberAliasEvent, memberTypeEvent } from '@/platform/sessionRecording';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { syncWearableIfNeeded } from '@/wearables/sync/syncWearableIfNeeded';
import { catchUpOnWeek } from './catchUpOnWeek';

export const AppStateNames = { ACTIVE: 'active', BACKGROUND: 'background', INACTIVE: 'inactive' } as const;

/** Catches up on what may have changed while the member was in another app. */
export const useReturnToApp = () => {
  const store = useAppStore();
  useEffect(() => {
    let appState: string | undefined;
    let openedOn = today();
    // After a night she finds today's plan, and doesn't put her breakfast on a day that she looked at before.
    const showToday = () => {
      const hasSlept = openedOn < today();
      openedOn = today();
      if (hasSlept && activeDateOf(store.getState()) !== openedOn) store.dispatch(updateActiveDate(openedOn));
    };
    const handleAppStateChange = (next: string) => {
      const wasInBackground = appState === AppStateNames.BACKGROUND;
      appState = next;
      if (next !== AppStateNames.ACTIVE) return;
      if (wasInBackground) showToday();

      const state = store.getState();
      if (state.network.isConnected) {
        void store.dispatch(checkForUpdate(getMessage));
        void store.dispatch(registerForPushNotifications());
        void store.dispatch(syncWearableIfNeeded());
        void store.dispatch(catchUpOnWeek());
      }
      if (wasInBackground) {
        memberAliasEvent(state.tracking.persistentData.memberId as string | undefined);
        memberTypeEvent(userAccountSelector(state)?.memberType);
      }
    };
    const subscription = AppState.addEventListener('change', handleAppStateChange);
    return () => subscription.remove();
  }, [store]);

  // The phone may be connected only after she has opened the app.
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  useEffect(() => {
    if (isConnected) void store.dispatch(catchUpOnWeek());
  }, [store, isConnected]);
};
