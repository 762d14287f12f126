import { useEffect } from 'react';
import { screenIds } from '@/config/screenIds';
import { dismissAllModals, setNavigationStackRoot } from '@/navigation/moves';
import { reportAs } from '@/platform/reporting/reportAs';

/** Past the screen's gate, which would drop the move if a link had been tapped while the account was made. */
export const useShowAccountCreated = (isCreated: boolean) =>
  useEffect(() => {
    if (!isCreated) return;
    dismissAllModals()
      .then(() => setNavigationStackRoot({ page: screenIds.ACCOUNT_CREATION_SUCCESS }))
      .catch(reportAs('Error showing that the account was created'));
  }, [isCreated]);
