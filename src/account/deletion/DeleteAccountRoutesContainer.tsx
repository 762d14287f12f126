import { useState } from 'react';
import { requestAccountDelete } from '@/auth/account/accountApiActions';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import { useRestartJourney } from '../useRestartJourney';
import { ConfirmDeleteModal } from './ConfirmDeleteModal';
import { DeleteAccountRoutes } from './DeleteAccountRoutes';
import type { DeleteAccountRouteId } from './reasons';

export const DeleteAccountRoutesContainer = ({ routeId }: { routeId: DeleteAccountRouteId }) => {
  const dispatch = useAppDispatch();
  const { goToPage } = useLocaleAndNavigation();
  const { accountType } = useAppSelector(accountStandingSelector);
  const onRestart = useRestartJourney(accountType === 'online');
  const [visible, setVisible] = useState(false);

  const deletion = useWrite(
    () =>
      dispatch(requestAccountDelete()).catch((errorObject) => {
        captureErrorReport({
          errorMessage: `Error at account delete request: , ${messageOf(errorObject)}`,
          errorObject,
        });
        return false;
      }),
    {
      failure: 'shownByScreen',
      onDone: () => {
        setVisible(false);
        goToPage(screenIds.CONFIRM_DELETE_ACCOUNT);
      },
    },
  );

  return (
    <DeleteAccountRoutes routeId={routeId} onRestart={onRestart} onDelete={() => setVisible(true)}>
      <ConfirmDeleteModal
        visible={visible}
        isPending={deletion.isPending}
        hasFailed={deletion.status === 'failed'}
        close={() => setVisible(false)}
        onConfirm={deletion.run}
      />
    </DeleteAccountRoutes>
  );
};
