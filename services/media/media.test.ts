/*
 * Asks the app for a picture in several sizes and for a part of each recording, without opening a
 * port.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import sharp from 'sharp';
import { createApp } from '../app';
import { openStore } from '../state';
import recordings from './recordings.json';

const app = createApp(openStore());
const page = 'http://localhost:8081';

// The file measures 720 by 480, so one side decides the other: width 1080 gives 1080 / 720 * 480 =
// 720, and height 159.6 is rounded to 160 and gives 240. 90000 exceeds the limit of 4000, and
// "wide" is no number.
for (const [query, answered] of [
  ['', [720, 480]],
  ['?width=343&height=343&scale=canvas&anchor=topcenter&key=1', [343, 343]],
  ['?width=1080', [1080, 720]],
  ['?height=159.6', [240, 160]],
  ['?width=90000', 400],
  ['?width=wide', 400],
] as const) {
  test(`a picture comes in the size asked for: "${query}"`, async () => {
    const answer = await app.request(`/pictures/article-picnic.webp${query}`, { headers: { Origin: page } });
    assert.equal(answer.headers.get('Access-Control-Allow-Origin'), page);
    const size = answer.ok && (await sharp(await answer.arrayBuffer()).metadata());
    assert.deepEqual(size ? [size.width, size.height] : answer.status, answered);
  });
}

test('every recording can be played from the middle', async () => {
  for (const { path } of Object.values(recordings).flatMap((kind) => Object.values(kind))) {
    // Both ends of a range count: 1000 to 1099 is 100 bytes.
    const answer = await app.request(path, { headers: { Range: 'bytes=1000-1099' } });
    assert.deepEqual([answer.status, (await answer.arrayBuffer()).byteLength], [206, 100], path);
    assert.match(answer.headers.get('Content-Type') ?? '', /^(video\/mp4|audio\/mpeg)$/);
  }
});
