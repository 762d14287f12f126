/*
 * Tries out what pictures do when loading fails, when a row is reused and when a size must be
 * fitted. Errors are fired by hand on the drawn Image, and Image.getSize is replaced where a size
 * is needed. The address found on the Image then tells what is being asked for.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { Image } from 'react-native';
import { Avatar } from './Avatar';
import { ScalableImage } from './ScalableImage';
import { TileImage } from './TileImage';

/**
 * Null when no Image is drawn, as after a component has given up and shows an icon.
 */
const picture = () => screen.UNSAFE_queryByType(Image);
const fail = async (error: string) => {
  const shown = picture();
  if (shown) await fireEvent(shown, 'error', { nativeEvent: { error } });
};

test('a tile asks for its own size, and again for a picture that is not decoded, twelve times in all', async () => {
  await renderInScreen(<TileImage image="https://pictures.test/a?v=2" width={342.5} height={60} />);
  const asked: string[] = [];
  // The bound of 20 ends the loop should the tile never give up; the twelve expected requests stay
  // below it.
  while (picture() && asked.length < 20) {
    asked.push(picture()?.props.source.uri);
    await fail('unknown image format');
  }
  const address = 'https://pictures.test/a?v=2&width=343&height=60&scale=canvas&anchor=topcenter';
  expect(asked).toEqual([address, ...Array.from({ length: 11 }, (_, key) => `${address}&key=${key + 1}`)]);
});

// The rerender keeps the component and its state, so the second picture proves that the failure
// was tied to the first address.
test.each([
  ['tile', (address: string) => <TileImage image={address} />],
  ['avatar', (address: string) => <Avatar userName="Ann" avatar={address} />],
])('the %s gives up a missing picture at once, but shows the next one of a reused row', async (_, draw) => {
  await renderInScreen(draw('https://pictures.test/gone'));
  await fail('404');
  expect(picture()).toBeNull();
  await screen.rerender(draw('https://pictures.test/there'));
  expect(picture()?.props.source.uri).toContain('/there');
});

// The first row has both dates, and proves that memberSince wins.
test.each([
  [{ memberSince: '2021-03-15', createdDateUTC: '2019-01-15' }, ['Member since March 2021']],
  [{ createdDateUTC: '2019-01-15' }, ['Member since January 2019']],
  [{}, []],
])('an avatar with %j tells %j', async (dates, lines) => {
  await renderInScreen(<Avatar userName="Ann" {...dates} />);
  expect(screen.queryAllByText(/Member since/).flatMap(({ children }) => children)).toEqual(lines);
});

test.each([
  ['/a', { width: 375 }, '/a?width=375&height=188'],
  ['/a?v=2', { width: 28, height: 28 }, '/a?v=2&width=28&height=14'],
  ['/unmeasurable', { width: 375 }, '/unmeasurable'],
  ['/a.svg?v=2', { width: 375 }, undefined],
])('the wide picture %s, scaled to %j, is asked for as %s', async (uri, box, asked) => {
  // Tells 1000 by 500 unless the address is the one that refuses. A width of 375 thus asks for a
  // height of 188, and a box of 28 by 28 for 28 by 14.
  const measure = (_: string, tell: (width: number, height: number) => void, refuse: () => void) =>
    uri === '/unmeasurable' ? refuse() : tell(1000, 500);
  jest.spyOn(Image, 'getSize').mockImplementation(measure as typeof Image.getSize);
  await renderInScreen(<ScalableImage source={{ uri }} {...box} />);
  expect(picture()?.props.source.uri).toBe(asked);
});
