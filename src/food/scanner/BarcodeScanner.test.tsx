/*
 * Runs the scanner screen inside the app harness, with the camera, permissions and alerts mocked.
 * Codes are fed straight into the camera's onRead, and the tests look at the requests sent and the
 * pages opened. They cover when a search starts, where its answer leads, what happens to a late
 * answer, and how a refused camera recovers.
 */
import { act, screen } from '@testing-library/react-native';
import { openApp } from '@tests/harness';
import { AppState } from 'react-native';
import type { FoodRecord } from '@/common/diary/records';
import { BarcodeCamera } from '@/platform/camera/camera';
import { askForCameraAccess, hasCameraAccess } from '@/platform/camera/cameraAccess';
import { openAppSettings } from '@/platform/system/appSettings';
import { systemAlert } from '@/platform/system/systemAlert';
import { BarcodeScanner } from './BarcodeScanner';

const oats: FoodRecord = { portionId: 1, displayName: 'Oats' };
const milk: FoodRecord = { portionId: 2, name: 'Milk', displayName: 'Milk (Oakmere)' };

const draw = async (foods: FoodRecord[] | Promise<FoodRecord[]> = []) => {
  const getScannedFood = jest.fn(async (_request: { barcodes: string }) => foods);
  const app = openApp();
  app.render(<BarcodeScanner getScannedFood={getScannedFood} />);
  // Lets the pending camera permission settle, so that the camera is drawn before any code is
  // read.
  await act(async () => {});
  const read = (...codes: string[]) =>
    act(async () => {
      // Takes the props of the latest render, since an older onRead could belong to a state that
      // has passed.
      const camera = jest.mocked(BarcodeCamera).mock.lastCall?.[0];
      for (const code of codes) camera?.onRead(code);
    });
  // The request carries its codes as JSON text, parsed here for comparison.
  const sent = () => getScannedFood.mock.calls.map(([{ barcodes }]) => JSON.parse(barcodes));
  return { ...app, read, sent };
};

const times = (count: number, code: string) => Array<string>(count).fill(code);
const isFilming = () => screen.queryByText('Line up the barcode in the space below') !== null;

// The misread code fails on its check digit: weighting the first twelve digits of 5012345678900 by
// 1 and 3 in turn gives 90, so the last must be 0 and not 1.
test.each([
  ['one kind', times(11, '5012345678900'), times(10, '5012345678900')],
  [
    'misread ones between',
    [...times(10, '5012345678900'), '5012345678901', '', '5012345678900'],
    times(10, '5012345678900'),
  ],
  ['the longer form, too', times(11, '987654321012'), [...times(11, '987654321012'), '0987654321012']],
])('the eleventh valid read searches, once: %s', async (_case, reads, codes) => {
  const { read, sent } = await draw();
  // Leaves ten valid reads, one short of a search.
  await read(...reads.slice(0, -1));
  expect(sent()).toEqual([]);
  // The first of these is the eleventh and searches; the second must not start another search.
  await read(...reads.slice(0, 1), ...reads.slice(0, 1));
  expect(sent()).toEqual([codes]);
});

test.each([
  [[], 'hv.barcode_zero_results', { barcodes: '12345670' }],
  [
    [milk],
    'hv.food_detail',
    { itemToDisplay: milk, fromBarcode: true, recordingScreenName: 'Food Detail - Milk' },
  ],
  [[oats, milk], 'hv.barcode_scanner_results', { foods: [oats, milk] }],
])('%j leads to %s', async (foods, screenId, passProps) => {
  const { read, navigation } = await draw(foods);
  // Different codes count together, 4 + 7 = 11. With no food found, the next page gets 12345670,
  // the code read more often.
  await read(...times(4, '5012345678900'), ...times(7, '12345670'));
  expect(navigation.goToPage.mock.calls).toEqual([[screenId, { passProps }]]);
});

test('back in view, it scans the next barcode, and an answer to the last one is too late', async () => {
  let answer: (foods: FoodRecord[]) => void = () => {};
  const { read, sent, navigation, appear } = await draw(
    new Promise((resolve) => {
      // Keeps the resolver, so the test decides when the answer comes.
      answer = resolve;
    }),
  );
  await read(...times(11, '5012345678900'));
  appear();
  await act(async () => answer([oats]));
  expect(navigation.goToPage).not.toHaveBeenCalled();

  await read(...times(11, '12345670'));
  // Nothing of the first barcode is left in the second request. The mock returns the same promise,
  // by now resolved, so this search opens a page at once.
  expect(sent()[1]).toEqual(times(10, '12345670'));
  expect(navigation.goToPage).toHaveBeenCalledTimes(1);
});

test('a refused camera is explained, and works as soon as the settings allow it', async () => {
  jest.mocked(askForCameraAccess).mockResolvedValue('refused');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { navigation } = await draw();
  expect(isFilming()).toBe(false);
  // Relies on the order of the alert's buttons: refusing first, settings second.
  const [deny, settings] = jest.mocked(systemAlert).mock.lastCall?.[0].buttons ?? [];
  deny?.onPress?.();
  expect(navigation.goBack).toHaveBeenCalled();

  await act(async () => settings?.onPress?.());
  expect(openAppSettings).toHaveBeenCalled();
  expect(screen.getByText('Camera access required')).toBeTruthy();

  jest.mocked(hasCameraAccess).mockResolvedValue(true);
  // The second argument of addEventListener is the handler; calling it plays the return from the
  // settings.
  await act(async () => listen.mock.lastCall?.[1]('active'));
  expect(isFilming()).toBe(true);
});
