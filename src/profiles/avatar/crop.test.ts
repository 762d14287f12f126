import { type CropState, type Finger, followFingers, visibleSquare, wholePicture, zoomBy } from './crop';

const limits = { width: 400, minScale: 1, maxScale: 5 };
const target = { width: 1000, height: 1000 };
const at = (pageX: number, pageY = 0): Finger => ({ pageX, pageY });
const pinch = (...spreads: number[]) => spreads.map((spread) => [at(0), at(spread)]);
const play = (moves: Finger[][]) =>
  moves.reduce<CropState>((state, fingers) => followFingers(state, fingers, limits), wholePicture);

const zoomedAndDragged = [...pinch(100, 200), [at(0)], [at(900, -60)]];

test.each<[string, Finger[][], [scale: number, x: number, y: number]]>([
  ['the whole picture has nowhere to go', [[at(0)], [at(50, 50)]], [1, 0, 0]],
  ['a drag counts before the zoom, and stops at the edge', zoomedAndDragged, [2, 100, -30]],
  ['a pinch past either end keeps the last zoom', pinch(100, 300, 500, 100), [3, 0, 0]],
  ['zooming out draws the picture back in', [...zoomedAndDragged, ...pinch(160, 100)], [1.25, 40, -30]],
  ['a second finger may join later', [[at(0)], [at(9)], ...pinch(50, 100)], [2, 0, 0]],
  [
    'three fingers do nothing',
    [...pinch(100, 200), [at(0), at(1), at(2)], [at(9), at(90), at(2)]],
    [2, 0, 0],
  ],
])('%s', (_name, moves, expected) => {
  const { scale, offsetX, offsetY } = play(moves);
  expect([scale, offsetX + 0, offsetY + 0]).toEqual(expected);
});

test('the wheel leads all the way back to the whole picture', () => {
  expect(zoomBy(play(zoomedAndDragged), 0.1, limits)).toEqual({ scale: 1, offsetX: 0, offsetY: -0 });
});

test.each([
  ['a square picture', target, { x: 0, y: 325 }, 500],
  ['an older, wide avatar', { width: 600, height: 400 }, { x: 100, y: 130 }, 200],
])('what shows of %s is what is cut out', (_name, picture, offset, side) => {
  expect(visibleSquare(play(zoomedAndDragged), limits.width, picture, target)).toEqual({
    offset,
    size: { width: side, height: side },
    displaySize: target,
  });
});
