import { Alert } from 'react-native';

type SystemAlertButton = { text: string; onPress?: () => void; style?: 'cancel' | 'destructive' };
export type SystemAlert = {
  title: string;
  message?: string;
  /** In reading order. */
  buttons: SystemAlertButton[];
  /** A tap outside or the back key closes it, and nothing else happens. */
  cancelable?: boolean;
};

/** A question or notice in the phone's own look, above everything. */
export const systemAlert = ({ title, message, buttons, cancelable = false }: SystemAlert): void =>
  Alert.alert(title, message, buttons, { cancelable });
