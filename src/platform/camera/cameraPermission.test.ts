import { Alert, PermissionsAndroid, Platform } from 'react-native';
import type { CameraPermissionTexts } from './cameraPermission';
import { askForCamera } from './cameraPermission.android';

const texts: CameraPermissionTexts = {
  alertTitle: 'title',
  okButton: 'ok',
  cameraRationale: 'why camera',
  storageRationale: 'why storage',
  cameraNeverAskAgain: 'camera blocked',
  storageNeverAskAgain: 'storage blocked',
  bothNeverAskAgain: 'both blocked',
};

afterEach(() => jest.restoreAllMocks());

test.each([
  // version, camera, storage, camera opens, requests, notice
  [29, 'granted', 'denied', true, 1, undefined],
  [29, 'never_ask_again', 'denied', false, 1, 'camera blocked'],
  [28, 'granted', 'granted', true, 2, undefined],
  [28, 'granted', 'denied', false, 2, undefined],
  [28, 'denied', 'never_ask_again', false, 2, 'storage blocked'],
  [28, 'never_ask_again', 'granted', false, 2, 'camera blocked'],
  [28, 'never_ask_again', 'never_ask_again', false, 2, 'both blocked'],
] as const)(
  'Android %d: camera %s, storage %s',
  async (version, camera, storage, opens, requests, notice) => {
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    const request = jest
      .spyOn(PermissionsAndroid, 'request')
      .mockImplementation(async (permission) => (permission.endsWith('CAMERA') ? camera : storage));
    const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

    expect(await askForCamera(texts)).toBe(opens);
    expect(request).toHaveBeenCalledTimes(requests);
    expect(alert.mock.calls.map(([, message]) => message)).toEqual(notice ? [notice] : []);
  },
);
