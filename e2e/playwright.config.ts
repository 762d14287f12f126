import { defineConfig } from '@playwright/test';
import { chromiumPath } from '../script/chromium.mjs';

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  // A machine that does other work at the same time may make a story miss its moment.
  retries: process.env.CI ? 2 : 0,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    testIdAttribute: 'data-testid',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: chromiumPath },
  },
});
