import type { Fake, Host } from '../phone/device';
import { granted } from '../phone/expoObjects';

/**
 * Expo's way to ask for a permission. On Android the system's question is a window of its own, which comes up
 * even when there is nothing left to ask: the app goes to the background meanwhile.
 */
export const ask =
  ({ model, clock, emit }: Host) =>
  async () => {
    if (model.platform === 'android') {
      emit('appStateDidChange', { app_state: 'background' });
      await new Promise<void>((resolve) => clock.after(200, resolve));
      emit('appStateDidChange', { app_state: 'active' });
    }
    return granted();
  };

/** The member allows everything. */
export default ((host) => ({
  modules: {
    PermissionsAndroid: {
      checkPermission: async () => true,
      requestPermission: async () => 'granted',
      shouldShowRequestPermissionRationale: async () => false,
    },
  },
  expoModules: {
    ExpoTrackingTransparency: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoCamera: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: ask(host) },
  },
})) satisfies Fake;
