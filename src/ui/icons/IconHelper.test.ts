import { Platform } from 'react-native';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { glyphImage } from './glyphImage';
import { iconHelper } from './IconHelper';

jest.mock('./glyphImage', () => ({ glyphImage: jest.fn() }));

const mockImage = jest.mocked(glyphImage);

beforeEach(() => {
  jest.clearAllMocks();
  mockImage.mockImplementation(async ({ name, size }) => ({ uri: name, width: size }));
});

test('hands out the navigation images once they are all made', async () => {
  const making = iconHelper.generateNavigationIconImages();
  expect(iconHelper.getIcon('home')).toBeUndefined();
  await making;
  expect(iconHelper.getIcon('home')).toEqual({ uri: 'home', width: Platform.OS === 'ios' ? 20 : 30 });
  expect(Object.keys(iconHelper.icons)).toHaveLength(12);
  expect(iconHelper.getIcon('plus')).toBeUndefined();
});

test('one failed image leaves none, one report and no rejection', async () => {
  mockImage.mockRejectedValueOnce(new Error('no font'));
  await iconHelper.generateNavigationIconImages();
  expect(iconHelper.icons).toEqual({});
  expect(captureErrorReport).toHaveBeenCalledTimes(1);
  expect(captureErrorReport).toHaveBeenCalledWith(
    expect.objectContaining({ errorMessage: 'Error with IconUtils' }),
  );
});
