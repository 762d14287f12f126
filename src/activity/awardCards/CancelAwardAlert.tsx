import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { AlertDialog, type AlertDialogProps } from '@/ui/dialogs/AlertDialog';
import type { ActivityGoal } from '../goals/records';

type Props = Pick<AlertDialogProps, 'visible' | 'isRunning' | 'onOkPress' | 'onCancelPress'> & {
  goal: ActivityGoal;
};

export const CancelAwardAlert = ({ goal, ...alert }: Props) => {
  const { getMessage } = useLocaleAndNavigation();
  return (
    <AlertDialog
      {...alert}
      title={getMessage('movessa.Alert.title')}
      description={getMessage('movessa.Alert.description', { AWARD: goal.goalDetails.name })}
      okButtonText={getMessage('movessa.Alert.ok')}
      cancelButtonText={getMessage('movessa.Alert.cancel')}
    />
  );
};
