import { useEffect, useState } from 'react';
import { requestAccountDelete } from '@/auth/account/accountApiActions';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { showModal } from '@/navigation/moves';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useIsShown } from '@/ui/dialogs/useIsShown';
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
  const [hasFailed, setHasFailed] = useState(false);
  const isShown = useIsShown();

  const deletion = useWrite(
    async () => {
      try {
        await dispatch(requestAccountDelete());
      } catch (errorObject) {
        captureErrorReport({
          errorMessage: `Error at account delete request: , ${messageOf(errorObject)}`,
          errorObject,
        });
        return false;
      }
      // Wherever she has gone meanwhile, she learns of it.
      if (!isShown()) {
        void showModal(screenIds.CONFIRM_DELETE_ACCOUNT).catch(reportAs('Error telling of a deletion'));
      }
      return true;
    },
    {
      lock: 'accountDeletion',
      failure: visible ? 'shownByScreen' : 'deleteAccount.confirmDeleteModal.failed',
      onFailed: () => setHasFailed(true),
      onDone: () => {
        setVisible(false);
        goToPage(screenIds.CONFIRM_DELETE_ACCOUNT);
      },
    },
  );

  // An earlier opening's answer is told outside the dialog, which would hide it.
  const isEarlierPending = deletion.isPending && deletion.status !== 'pending';
  useEffect(() => (isEarlierPending ? () => setVisible(false) : undefined), [isEarlierPending]);

  // An earlier failure says nothing of the next attempt.
  const open = () => {
    setHasFailed(false);
    setVisible(true);
  };
  const confirm = () => {
    setHasFailed(false);
    deletion.run();
  };

  return (
    <DeleteAccountRoutes routeId={routeId} onRestart={onRestart} onDelete={open}>
      <ConfirmDeleteModal
        visible={visible}
        isPending={deletion.isPending}
        mustWait={deletion.mustWait}
        hasFailed={hasFailed}
        close={() => setVisible(false)}
        onConfirm={confirm}
      />
    </DeleteAccountRoutes>
  );
};
