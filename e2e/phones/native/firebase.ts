import type { Fake } from '../phone/device';

/**
 * The library copies a module's methods, so even those that do nothing are listed. The message that was tapped last
 * lies on the disk "messaging" until it is asked for, whether it started the app or not.
 */
export default (({ disk }) => ({
  modules: {
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1' } }],
        FIREBASE_RAW_JSON: '{}',
      }),
      eventsNotifyReady: () => {},
      eventsAddListener: () => {},
      eventsRemoveListener: () => {},
    },
    NativeRNFBTurboUtils: {},
    NativeRNFBTurboMessaging: {
      getConstants: () => ({ isRegisteredForRemoteNotifications: true }),
      getToken: async () => 'ios-messaging-token',
      deleteToken: async () => {},
      getInitialNotification: async () => {
        const tapped = disk('messaging').get('tapped');
        disk('messaging').clear();
        return tapped ? JSON.parse(tapped) : null;
      },
    },
  },
})) satisfies Fake;
