import { spawn, spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { buildPage } from './bench/buildPage.mjs';
import { fillDay, measureDiary } from './bench/diary.mjs';
import { chromiumPath } from './chromium.mjs';
import { env, installWhatIsMissing, root } from './install.mjs';
import { serveApp } from './serveApp.mjs';

const ROUNDS = 5;
const SERVICES = 4180;
const member = { email: 'group.member@example.org', password: 'Halvora2026' };

const emptyPage = `
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';
registerRootComponent(() => createElement(Text, { testID: 'Ready' }, 'Ready'));
`;

const print = (what, value, aim = '') => console.log(`${what.padEnd(62)}${value.padStart(12)}   ${aim}`);
const ms = (value) => `${value.toFixed(value < 10 ? 2 : 0)} ms`;
const kB = (value) => `${(value / 1000).toFixed(0)} kB`;
const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

installWhatIsMissing();
console.log('Building (about a minute) ...');
const app = join(root, 'dist/web');
const built = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', app],
  { cwd: root, env: { ...env, HALVORA_SERVICES: 'http://localhost:4010' }, encoding: 'utf8' },
);
if (built.status !== 0) throw new Error(built.stderr);
const empty = buildPage('empty', emptyPage);
const rows = buildPage('rows', "import '{root}/script/bench/rows';\n");

const services = spawn(process.execPath, ['--import', 'tsx', 'services/main.ts'], {
  cwd: root,
  env: { ...env, PORT: String(SERVICES), STATE_FILE: '' },
  stdio: 'ignore',
});
const address = { from: 'http://localhost:4010', to: `http://localhost:${SERVICES}` };
const serve = (folder) => serveApp({ folder, services: address });
const [appSite, emptySite, rowsSite] = [await serve(app), await serve(empty), await serve(rows)];

const browser = await chromium.launch({ executablePath: chromiumPath, args: ['--js-flags=--expose-gc'] });
const open = async (url) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  const loaded = [];
  page.on('requestfinished', async (request) => {
    const sizes = await request.sizes().catch(() => undefined);
    if (sizes) loaded.push({ url: request.url(), bytes: sizes.responseBodySize });
  });
  const started = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  return { context, page, loaded, started };
};

const timeTo = async (url, testId) => {
  const times = [];
  for (let round = 0; round < ROUNDS; round++) {
    const { context, page, started } = await open(url);
    await page.getByTestId(testId).waitFor();
    times.push(performance.now() - started);
    await context.close();
  }
  return median(times);
};

try {
  const bare = await timeTo(emptySite.url, 'Ready');
  const useful = await timeTo(appSite.url, 'LoginButton');
  console.log();
  print('First useful screen, beside an empty page', `${(useful / bare).toFixed(2)} x`, 'aim: at most 1.5 x');
  print('  in time, on this machine', `${ms(useful)}`, `empty page: ${ms(bare)}`);

  await fillDay(address.to, member.email, member.password);
  const { page, loaded } = await open(appSite.url);
  await page.getByTestId('LoginButton').waitFor();
  await page.waitForLoadState('networkidle');
  const sum = (pattern) =>
    loaded.filter(({ url }) => pattern.test(url)).reduce((total, { bytes }) => total + bytes, 0);
  const scripts = sum(/\.js(\?|$)/);
  const art = sum(/\.(ttf|woff2?|png|webp|jpe?g)(\?|$)/);
  print('Scripts at first load, compressed', kB(scripts), 'aim: 600 kB or less');
  print('Icons, fonts and pictures at first load', kB(art), 'aim: under 250 kB');

  await page.getByTestId('LoginButton').click();
  await page.getByTestId('UsernameField').fill(member.email);
  await page.getByTestId('PasswordField').fill(member.password);
  await page.getByTestId('SignInButton').click();
  await page.getByTestId('PlannerTab').first().waitFor();
  await page.waitForTimeout(1000);
  const heap = await page.evaluate(() => {
    globalThis.gc?.();
    return performance.memory.usedJSHeapSize;
  });
  print('Memory after sign-in', `${(heap / 1e6).toFixed(0)} MB`);

  const { drawn, added } = await measureDiary(page);
  print('Planner day of 60 foods, from tap to drawn', ms(drawn));
  print('  a food added to it, from tap to drawn row, answer included', ms(added));

  const bench = await open(rowsSite.url);
  await bench.page.waitForFunction(() => globalThis.bench);
  const { perAction, draws, messages } = await bench.page.evaluate(() => globalThis.bench);
  print('An unrelated action with 500 connected rows', ms(perAction), `aim: under 1 ms; redraws: ${draws}`);
  print('Message catalogue: first text, with what start-up reads', ms(messages.first));
  print('  every text read', ms(messages.all));
  print('  compressed', kB(messages.size));
} finally {
  await browser.close();
  services.kill();
  for (const { server } of [appSite, emptySite, rowsSite]) server.close();
}
