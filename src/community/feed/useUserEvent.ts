import type { UserEventType } from '@/auth/account/memberTables';
import { getUserEvents } from '@/auth/profile/profileActions';
import { debugLog } from '@/platform/reporting/debugLog';
import { useAppDispatch } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';

const log = debugLog('CommunityUserEvents');

/** Whether the member has such an event, asked once; undefined until the service has said. */
export const useUserEvent = (type: UserEventType) => {
  const dispatch = useAppDispatch();
  const { data: count } = useLoad(
    () =>
      dispatch(getUserEvents(type)).then(
        ({ data }) => data.length,
        (error) => void log(`Unable to check for the event ${type}`, error),
      ),
    [type],
  );
  return count === undefined ? undefined : count > 0;
};
