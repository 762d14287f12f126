import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import { askForCamera } from '../camera/cameraPermission';
import { pauseSession, resumeSession } from '../sessionRecording';
import { cropImage } from './cropImage';
import { selectImage } from './imagePicker';
import { choosePhotoSource, type PhotoSource } from './photoSource';

jest.mock('expo-image-picker');
jest.mock('../camera/cameraPermission');
jest.mock('./photoSource');
jest.mock('../sessionRecording');
// A picture's address is its size, and a saved file's address what was done to it.
jest.mock('expo-image-manipulator', () => {
  /** Its work is cancelled when it is released too early, or never, as then nothing need have held it. */
  const worker = <Own extends object>(own: Own) => {
    mockUnheld.add(own);
    return Object.assign(own, { release: () => void mockUnheld.delete(own) });
  };
  const finish = async <Result>(own: object, result: Result) => {
    await null;
    if (!mockUnheld.has(own)) throw new Error('Cancelled');
    return result;
  };
  const manipulate = (source: string | { size: number[] }) => {
    const size = typeof source === 'string' ? source.split('x').map(Number) : source.size;
    const steps: string[] = [];
    const context = worker({
      crop: (area: object) => void steps.push(Object.values(area).join()),
      resize: (to: object) => void steps.push(Object.values(to).join('x')),
      renderAsync: async () => {
        if (size.length < 2) throw new Error('No picture');
        const image = worker({
          width: size[0],
          height: size[1],
          size,
          saveAsync: () => finish(image, { base64: 'AAAAAA==', uri: steps.join(' to ') }),
        });
        return finish(context, image);
      },
    });
    return context;
  };
  return { SaveFormat: { JPEG: 'jpeg' }, ImageManipulator: { manipulate } };
});

const texts = { title: '', takePhotoButtonTitle: '', chooseFromLibraryButtonTitle: '', cancel: '' };
const square = { width: 1000, height: 1000 };

const mockUnheld = new Set<object>();

beforeEach(() => void jest.clearAllMocks());
afterEach(() => expect(mockUnheld.size).toBe(0));

const arrange = (source: PhotoSource | undefined, isAllowed: boolean, uri: string | null) => {
  jest.mocked(choosePhotoSource).mockResolvedValue(source);
  jest.mocked(askForCamera).mockResolvedValue(isAllowed);
  const answer = { canceled: !uri, assets: uri && [{ uri }] } as never;
  jest.mocked(launchCameraAsync).mockResolvedValue(answer);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue(answer);
};

test.each([
  ['library', true, '2000x1500', undefined, '0,0,2000,1500'],
  ['library', true, '4000x3000', undefined, '0,0,4000,3000 to 2000x1500'],
  ['camera', true, '1500x2001', undefined, '0,0,1500,2001 to 1499x2000'],
  ['library', true, '3000x2000', square, '500,0,2000,2000 to 1000x1000'],
  ['camera', true, '300x401', square, '0,51,300,300 to 1000x1000'],
  ['camera', false, '2000x1500', undefined, undefined],
  ['library', true, null, undefined, undefined],
  [undefined, true, '2000x1500', undefined, undefined],
] as const)('%s, camera allowed: %s, %s for %j', async (source, isAllowed, photo, target, uri) => {
  arrange(source, isAllowed, photo);
  expect(await selectImage(texts, target)).toEqual(uri && { base64: 'AAAAAA==', size: 4, uri });
  expect(pauseSession).toHaveBeenCalledTimes(1);
  expect(resumeSession).toHaveBeenCalledTimes(1);
});

test('a file that is no picture is a failure, told once an iPhone can show a notice', async () => {
  jest.useFakeTimers();
  arrange('library', true, 'notes');
  const tell = jest.fn();
  selectImage(texts).catch(tell);
  await jest.advanceTimersByTimeAsync(500);
  expect(tell).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 0 : 1);
  await jest.advanceTimersByTimeAsync(500);
  expect(tell).toHaveBeenCalledWith(expect.objectContaining({ message: 'error_crop_image' }));
});

test('a rectangle that juts out of the picture is moved back in', async () => {
  const crop = () => ({ offset: { x: -20, y: 700.4 }, size: { width: 500, height: 500 } });
  expect((await cropImage('1000x1000', crop)).uri).toBe('0,500,500,500');
});
