import type { GetMessage } from '@/messages/catalogue';
import { systemAlert } from '@/platform/system/systemAlert';

type AlertOptions = {
  alertTitle: string;
  alertContent: string;
  alertAction: string;
  alertCancel: string;
};

/** Asks before something is done. */
export const renderAlert = (
  { alertTitle, alertContent, alertAction, alertCancel }: AlertOptions,
  onConfirm: () => void,
): void =>
  systemAlert({
    title: alertTitle,
    message: alertContent,
    buttons: [
      { text: alertCancel, style: 'cancel' },
      { text: alertAction, style: 'destructive', onPress: onConfirm },
    ],
    cancelable: true,
  });

export const removeAlertOptions = (getMessage: GetMessage, itemName = ''): AlertOptions => ({
  alertTitle: getMessage('PlannerCategory.removeItem.alertTitle'),
  alertContent: `${getMessage('PlannerCategory.removeItem.alertContent')} ${itemName}?`,
  alertAction: getMessage('PlannerCategory.removeItem.alertRemove'),
  alertCancel: getMessage('PlannerCategory.removeItem.alertCancel'),
});
