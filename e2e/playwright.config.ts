import { defineConfig } from '@playwright/test';
import { chromiumPath } from '../script/chromium.mjs';

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  fullyParallel: true,
  // A story keeps a browser, the stand-ins and its own process busy.
  workers: '65%',
  // The limits only end a story that hangs. One step may hold the app's whole start and axe's readings of it,
  // on a busy machine.
  timeout: 120_000,
  // A story that needs a second try has found a fault, in the app or in itself.
  retries: 0,
  forbidOnly: Boolean(process.env.CI),
  expect: { timeout: 25_000 },
  reporter: [['list'], ['./screensReporter.ts']],
  use: {
    viewport: process.env.HALVORA_SMALL ? { width: 320, height: 568 } : { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    testIdAttribute: 'data-testid',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: chromiumPath },
  },
});
