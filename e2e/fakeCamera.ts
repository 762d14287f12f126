import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

// Chromium opens the file anew each time a page asks for the camera.
const clip = join(tmpdir(), `halvora-camera-${process.pid}.y4m`);

/** With these the browser has a camera, which plays what `pointCameraAt` has filmed. */
export const cameraArgs = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${clip}`];

const leftOdd = '0001101 0011001 0010011 0111101 0100011 0110001 0101111 0111011 0110111 0001011'.split(' ');
const parities = 'OOOOOO OOEOEE OOEEOE OOEEEO OEOOEE OEEOOE OEEEOO OEOEOE OEOEEO OEEOEO'.split(' ');
const inverted = (bars: string) => [...bars].map((bar) => (bar === '1' ? '0' : '1')).join('');
const reversed = (bars: string) => [...bars].reverse().join('');

/** The 95 bars and gaps of a 13-digit product code. */
const barsOf = (code: string): string => {
  const [first = 0, ...digits] = [...code].map(Number);
  const left = digits.slice(0, 6).map((digit, index) => {
    const odd = leftOdd[digit] ?? '';
    return parities[first]?.[index] === 'O' ? odd : reversed(inverted(odd));
  });
  const right = digits.slice(6).map((digit) => inverted(leftOdd[digit] ?? ''));
  return `101${left.join('')}01010${right.join('')}101`;
};

const WIDTH = 480;
const HEIGHT = 640;
const BAR = 2;

/** A white label with the barcode on a grey package; `shift` moves it as a hand would. */
const frame = (bars: string, shift: number): Buffer => {
  const luma = Buffer.alloc(WIDTH * HEIGHT, 100);
  const left = Math.round((WIDTH - bars.length * BAR) / 2) + shift;
  for (let y = 250; y < 390; y += 1) {
    luma.fill(235, y * WIDTH + left - 24, y * WIDTH + left + bars.length * BAR + 24);
    if (y < 265 || y > 375) continue;
    for (let bar = 0; bar < bars.length; bar += 1) {
      const start = y * WIDTH + left + bar * BAR;
      if (bars[bar] === '1') luma.fill(20, start, start + BAR);
    }
  }
  const noColour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  return Buffer.concat([Buffer.from('FRAME\n'), luma, noColour]);
};

export const pointCameraAt = (code: string) => {
  const bars = barsOf(code);
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`);
  writeFileSync(clip, Buffer.concat([head, ...[0, 2, 5, 3, -1, -4, -2].map((shift) => frame(bars, shift))]));
};

export const removeClip = () => rmSync(clip, { force: true });
