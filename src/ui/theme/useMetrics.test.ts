import { act, renderHook } from '@testing-library/react-native';
import { Dimensions, Platform } from 'react-native';
import { useMetrics } from './useMetrics';

const resize = (width: number, height: number, screenHeight = height) =>
  act(() => {
    const window = { width, height, scale: 3, fontScale: 1 };
    Dimensions.set({ window, screen: { ...window, height: screenHeight } });
  });

test('lengths follow the window, but not its turning nor a video’s picture in picture', async () => {
  await resize(360, 780);
  const { result } = await renderHook(useMetrics);
  for (const [width, height, recipeTileImageSize] of [
    [690, 780, 325],
    [780, 690, 325],
    [84, 150, 325],
    [360, 780, 160],
  ] as const) {
    await resize(width, height);
    expect(result.current.recipeTileImageSize).toBe(recipeTileImageSize);
  }
});

test('on half a screen, which is lower than wide, pictures keep their width', async () => {
  await resize(360, 780);
  const { result } = await renderHook(useMetrics);
  await resize(360, 330, 780);
  expect(result.current).toMatchObject({ screenWidth: 360, screenHeight: 330 });
});

test('in a browser, neither a keyboard nor the frame that turns for the chart changes them', async () => {
  jest.replaceProperty(Platform, 'OS', 'web' as never);
  await resize(390, 844);
  const { result } = await renderHook(useMetrics);
  for (const [width, height] of [
    [390, 300],
    [844, 390],
  ] as const) {
    await resize(width, height);
    expect(result.current.recipeTileImageSize).toBe(175);
  }
  jest.restoreAllMocks();
});
