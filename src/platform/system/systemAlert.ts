import { Alert, AppState } from 'react-native';
import { isAndroid } from './platformFlags';

type SystemAlertButton = { text: string; onPress?: () => void; style?: 'cancel' | 'destructive' };
export type SystemAlert = {
  title: string;
  message?: string;
  /** In reading order. */
  buttons: SystemAlertButton[];
  /** A tap outside or the back key closes it, and nothing else happens. */
  cancelable?: boolean;
};

const open = new Set<SystemAlert>();

/** Whether one waits for its answer. An iPhone piles others on top of it; Android closes it for them. */
export const isAlertOpen = (): boolean => open.size > 0;

/** A question or notice in the phone's own look, above everything. */
export const systemAlert = (alert: SystemAlert): void => {
  const { title, message, buttons, cancelable = false } = alert;
  const closing = (answer?: () => void) => () => {
    open.delete(alert);
    answer?.();
  };
  // From the background, Android shows none, and doesn't say so.
  if (isAndroid) open.clear();
  if (!isAndroid || AppState.currentState !== 'background') open.add(alert);
  Alert.alert(
    title,
    message,
    buttons.map((button) => ({ ...button, onPress: closing(button.onPress) })),
    { cancelable, onDismiss: closing() },
  );
};
