/*
 * Runs the picture script alone, with the stories' settings at double density.
 */
import { defineConfig } from '@playwright/test';
import stories from './playwright.config';

export default defineConfig({
  ...stories,
  testMatch: 'screenshots.ts',
  reporter: 'list',
  use: { ...stories.use, deviceScaleFactor: 2 },
});
