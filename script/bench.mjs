import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { browsing } from './bench/browsing.mjs';
import { BUILT_FOR, exportApp } from './bench/buildPage.mjs';
import { chart } from './bench/chart.mjs';
import { openClub } from './bench/club.mjs';
import { diary } from './bench/diary.mjs';
import { feed } from './bench/feed.mjs';
import { firstLoad } from './bench/firstLoad.mjs';
import { memory } from './bench/memory.mjs';
import { phones } from './bench/phones.mjs';
import { returning } from './bench/returning.mjs';
import { store } from './bench/store.mjs';
import { tabs } from './bench/tabs.mjs';
import { chromiumPath } from './chromium.mjs';
import { installWhatIsMissing, root } from './install.mjs';
import { serveApp } from './serveApp.mjs';

const measures = { firstLoad, returning, tabs, diary, feed, chart, memory, store, phones };
const asked = process.argv.slice(2);

installWhatIsMissing();
console.log(`Some minutes for all of: ${Object.keys(measures).join(' ')}. Name some to run only those.\n`);
const folder = process.env.HALVORA_DIST ?? exportApp('web', join(root, 'dist/web'));

const club = await openClub();
const servers = [];
const serve = async (built) => {
  const { server, url } = await serveApp({ folder: built, services: { from: BUILT_FOR, to: club.url } });
  servers.push(server);
  return url;
};
const browser = await chromium.launch({ executablePath: chromiumPath });

try {
  const app = await serve(folder);
  for (const [name, measure] of Object.entries(measures)) {
    if (asked.length > 0 && !asked.includes(name)) continue;
    try {
      await measure({ app, club, serve, ...browsing(browser, club, app) });
    } catch (error) {
      console.log(`Not measured: ${name}. ${error.message}`);
    }
    for (const context of browser.contexts()) await context.close();
    await club.control('reset');
  }
} finally {
  await browser.close();
  club.close();
  for (const server of servers) server.close();
}
