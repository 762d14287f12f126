/*
 * Builds and opens the page of connected rows, waits until it has left its figures in
 * globalThis.bench, and prints them.
 */
import { buildPage } from './buildPage.mjs';
import { ms, print } from './figures.mjs';

export async function store({ open, serve }) {
  // buildPage replaces {root} with the relative path to the repository.
  const page = await open(await serve(buildPage('rows', "import '{root}/script/bench/rows';\n")));
  const { perAction, draws } = await (await page.waitForFunction('globalThis.bench')).jsonValue();
  print('An unrelated action with 500 connected rows', ms(perAction), `aim: 1 ms; redraws: ${draws}`);
}
