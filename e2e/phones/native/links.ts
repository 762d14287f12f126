import type { Fake } from '../phone/device';

/** What the app opens outside itself is noted on the disk "opened", by address. */
export default (({ disk }) => {
  const open = (how: string, answer?: object) => async (url: string) => {
    disk('opened').set(url, how);
    return answer;
  };
  const linking = {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: open('system'),
    openSettings: async () => {},
  };
  return {
    modules: {
      LinkingManager: linking,
      IntentAndroid: linking,
      ShareModule: { share: async () => ({ action: 'sharedAction' }) },
    },
    expoModules: {
      ExpoLinking: { getLinkingURL: () => null },
      ExpoWebBrowser: {
        openBrowserAsync: open('browser', { type: 'cancel' }),
        openAuthSessionAsync: open('sign-in', { type: 'cancel' }),
        dismissBrowser: async () => ({ type: 'dismiss' }),
      },
    },
  };
}) satisfies Fake;
