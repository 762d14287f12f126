/*
 * Measures what a browser fetches before the login button shows, and how long that takes beside a
 * nearly empty page built with the same tools. The sizes come from one opening of the app. The
 * times come from repeated openings of both pages, compared by their medians, so that the ratio
 * depends less on the machine than the plain times do.
 */
import { bytesOf, idOf, resourcesOf, SCRIPTS, timeTo, untilQuiet } from './browsing.mjs';
import { buildPage } from './buildPage.mjs';
import { kB, median, ms, print, times } from './figures.mjs';

const ROUNDS = 9;
const ART = /\.(ttf|woff2?|png|webp|jpe?g)$/;

const emptyPage = `
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';
registerRootComponent(() => createElement(Text, { testID: 'Ready' }, 'Ready'));
`;

export async function firstLoad({ app, open, serve }) {
  const page = await open(app);
  const shownAt = await timeTo(page, idOf('LoginButton'));
  await untilQuiet(page);
  const all = await resourcesOf(page);
  await page.close();
  // Resources are listed only after the page has gone quiet, so the start time separates what came
  // before the first screen from what was fetched ahead.
  const first = all.filter(({ startTime }) => startTime < shownAt);
  print('Scripts at first load, compressed', kB(bytesOf(first, SCRIPTS)), 'aim: 400 kB');
  print('  fetched ahead once the first screen is up', kB(bytesOf(all, SCRIPTS) - bytesOf(first, SCRIPTS)));
  print('Icons, fonts and pictures at first load', kB(bytesOf(first, ART)), 'aim: 250 kB');

  const empty = await serve(buildPage('empty', emptyPage));
  const time = async (url, testId) => {
    const opened = await open(url);
    // finally closes the page even if the wait fails, and passes the measured time through.
    return timeTo(opened, idOf(testId)).finally(() => opened.close());
  };
  const [bare, useful] = [[], []];
  // By turns, so that a busy moment of the machine hits both.
  for (let round = 0; round < ROUNDS; round++) {
    bare.push(await time(empty, 'Ready'));
    useful.push(await time(app, 'LoginButton'));
  }
  // Medians of 600 ms and 400 ms give 1.50 x.
  print('First useful screen, beside an empty page', times(median(useful) / median(bare)), 'aim: 1.5 x');
  print('  on this machine', ms(median(useful)), `empty page: ${ms(median(bare))}`);
}
