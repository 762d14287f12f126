import { frameFor } from './frameFor';

const sized = (text: string) => {
  const [width = 0, height = 0] = text.split('x').map(Number);
  return { width, height };
};

test.each([
  ['a portrait tablet is filled', '768x1024', '768x1024', false, '768x1024'],
  ['an upright window has no frame to turn', '390x844', '390x844', true, '390x844'],
  ['a large window shows a phone', '1920x1080', '1920x1080', false, '390x844'],
  ['a laptop keeps a margin', '1280x800', '1280x800', false, '390x752'],
  ['a low window gives all its height', '1366x650', '1366x650', false, '390x650'],
  ['a landscape screen turns the frame', '1280x800', '1280x800', true, '844x390'],
  ['a window dragged narrow keeps the width', '700x1000', '1280x800', false, '390x844'],
  ['a phone laid on its side keeps the width', '740x360', '360x740', false, '360x360'],
  ['and is filled by a landscape screen', '740x360', '360x740', true, '740x360'],
])('%s', (_name, window, atStart, isTurned, frame) => {
  expect(frameFor(sized(window), sized(atStart), isTurned)).toEqual(sized(frame));
});
