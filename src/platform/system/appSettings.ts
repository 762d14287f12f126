import { Linking } from 'react-native';

/** The app's own page in the phone's settings; undefined where there is none. */
export const openAppSettings: (() => Promise<void>) | undefined = () => Linking.openSettings();
