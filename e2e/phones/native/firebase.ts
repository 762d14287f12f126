import type { Fake } from '../phone/device';

/** The library copies a module's methods, so even those that do nothing are listed. */
export default (() => ({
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
      getInitialNotification: async () => null,
    },
  },
})) satisfies Fake;
