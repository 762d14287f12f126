import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Hands the link to the app that the phone has for it: mail, telephone. */
export const openWithPhone = (url: string): Promise<unknown> => Linking.openURL(url);

/** A browser view over the app. */
export const showInAppBrowser = (url: string): Promise<unknown> => WebBrowser.openBrowserAsync(url);
