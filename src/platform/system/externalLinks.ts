import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

/** How long a browser may take to come up. */
const COMING_UP = 600;

let openedAt = Number.NEGATIVE_INFINITY;

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Hands the link to the app that the phone has for it: mail, telephone. */
export const openWithPhone = (url: string): Promise<unknown> => Linking.openURL(url);

/** A browser view over the app. */
export const showInAppBrowser = async (url: string): Promise<void> => {
  const isComingUp = Date.now() - openedAt < COMING_UP;
  if (!isComingUp) openedAt = Date.now();
  const { type } = await WebBrowser.openBrowserAsync(url);
  // The second of two quick taps finds the browser under way.
  if (type !== WebBrowser.WebBrowserResultType.LOCKED || isComingUp) return;
  // One that an iPhone couldn't show, as another was just closing, would bar all others until the next start.
  await WebBrowser.dismissBrowser();
  await WebBrowser.openBrowserAsync(url);
};
