import { useEffect } from 'react';
import { AppState } from 'react-native';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { registerForPushNotifications } from '@/auth/device/deviceRegistration';
import { checkForUpdate } from '@/auth/device/updateCheck';
import { today } from '@/common/diary/dates';
import { activeDateOf, updateActiveDate } from '@/common/diary/plannerActions';
import { getMessage } from '@/messages/catalogue';
import { memberAliasEvent, memberTypeEvent } from '@/platform/sessionRecording';
import { useAppStore } from '@/store/hooks';
import { syncWearableIfNeeded } from '@/wearables/sync/syncWearableIfNeeded';
import { catchUpOnWeek } from './catchUpOnWeek';

export const AppStateNames = { ACTIVE: 'active', BACKGROUND: 'background', INACTIVE: 'inactive' } as const;

/** Catches up on what may have changed while the member was in another app. */
export const useReturnToApp = () => {
  const store = useAppStore();
  useEffect(() => {
    let appState: string | undefined;
    let openedOn = today();
    // Whoever left the planner on today finds today's, and doesn't put her breakfast on yesterday.
    const leavePastDay = () => {
      const activeDay = activeDateOf(store.getState());
      if (openedOn <= activeDay && activeDay < today()) store.dispatch(updateActiveDate(today()));
      openedOn = today();
    };
    const handleAppStateChange = (next: string) => {
      const wasInBackground = appState === AppStateNames.BACKGROUND;
      appState = next;
      if (next !== AppStateNames.ACTIVE) return;
      if (wasInBackground) leavePastDay();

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
};
