/*
 * Measures smoothness by noting the time of each animation frame in the page while a movement
 * runs, then printing the share of short gaps.
 */
import { print } from './figures.mjs';

const FRAME = 17;

/** Prints how many of the frames drawn during `move` came in time. */
export async function printFrames(what, page, move) {
  await page.evaluate(() => {
    globalThis.frameTimes = [];
    // Once frameTimes is undefined the push is skipped and no further frame is requested, which
    // ends the loop.
    const note = (time) => globalThis.frameTimes?.push(time) && requestAnimationFrame(note);
    requestAnimationFrame(note);
  });
  await move();
  const stamps = await page.evaluate('[frameTimes, (frameTimes = undefined)][0]');
  // Stamps 0, 16 and 50 give lengths 16 and 34, so 50 of 100.
  const lengths = stamps.slice(1).map((time, index) => time - stamps[index]);
  const share = (100 * lengths.filter((length) => length <= FRAME).length) / lengths.length;
  print(`${what}: frames within ${FRAME} ms`, `${Math.floor(share)} of 100`, 'aim: 95');
}
