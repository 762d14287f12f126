import type { Fake } from '../phone/device';
import { granted } from '../phone/expoObjects';

/** The member allows everything. */
export default (() => ({
  modules: {
    PermissionsAndroid: {
      checkPermission: async () => true,
      requestPermission: async () => 'granted',
      shouldShowRequestPermissionRationale: async () => false,
    },
  },
  expoModules: {
    ExpoTrackingTransparency: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoCamera: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted },
  },
})) satisfies Fake;
