import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { askForCamera } from '../camera/cameraPermission';
import { selectImage } from './imagePicker';
import { choosePhotoSource, type PhotoSource } from './photoSource';

jest.mock('expo-image-picker');
jest.mock('../camera/cameraPermission');
jest.mock('./photoSource');
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => ({
      resize: (side: object) => ({
        renderAsync: async () => ({
          saveAsync: async () => ({ base64: 'AAAA', uri: JSON.stringify(side) }),
        }),
      }),
    }),
  },
}));

const texts = { title: '', takePhotoButtonTitle: '', chooseFromLibraryButtonTitle: '', cancel: '' };
const small = { uri: 'small', width: 2000, height: 1500, base64: 'AAAAAA==' };
const wide = { ...small, width: 4000, height: 3000 };
const high = { ...small, width: 1500, height: 2001 };

test.each([
  ['library', true, small, { base64: 'AAAAAA==', size: 4, uri: 'small' }],
  ['library', true, wide, { base64: 'AAAA', size: 3, uri: '{"width":2000}' }],
  ['camera', true, high, { base64: 'AAAA', size: 3, uri: '{"height":2000}' }],
  ['camera', false, small, undefined],
  ['library', true, null, undefined],
  [undefined, true, small, undefined],
])('%s, camera allowed: %s, %j', async (source, isAllowed, asset, picked) => {
  jest.mocked(choosePhotoSource).mockResolvedValue(source as PhotoSource | undefined);
  jest.mocked(askForCamera).mockResolvedValue(isAllowed);
  const answer = { canceled: !asset, assets: asset && [asset] } as never;
  jest.mocked(launchCameraAsync).mockResolvedValue(answer);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue(answer);
  expect(await selectImage(texts)).toEqual(picked);
});
