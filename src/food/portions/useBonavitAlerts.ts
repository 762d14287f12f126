import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { systemAlert } from '@/platform/system/systemAlert';

/** Asks the service before an item is added that may be one of the day's Bonavit choices. */
export const useBonavitAlerts = (isAllowed: () => Promise<boolean>) => {
  const { getMessage } = useLocaleAndNavigation();

  /** Runs the action at once, or when the member agrees to count the item as Zets. */
  const showBonavitWarning = async (action: () => unknown): Promise<void> => {
    if (await isAllowed()) {
      await action();
      return;
    }
    systemAlert({
      title: getMessage('ItemDetailPicker.confirmation.head'),
      message: getMessage('ItemDetailPicker.confirmation.description.default'),
      buttons: [
        { text: getMessage('ItemDetailPicker.confirmation.no'), style: 'cancel' },
        { text: getMessage('ItemDetailPicker.confirmation.yes'), onPress: () => void action() },
      ],
      cancelable: true,
    });
  };
  return { showBonavitWarning };
};
