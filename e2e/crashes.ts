/*
 * Gathers what goes wrong in a page while a test runs, from uncaught errors and from the app's
 * error screen, into one set.
 */
import type { Page } from '@playwright/test';
import { testIds } from '@/ui/testIds';

/** Collects the page's uncaught errors, and the app's error screen however briefly it shows. */
export async function watchCrashes(page: Page): Promise<Set<string>> {
  // A set, because the observer reports the same screen again at every change of the DOM while it
  // shows.
  const crashes = new Set<string>();
  page.on('pageerror', (error) => crashes.add(error.stack || String(error)));
  await page.exposeFunction('tellCrash', (text: string) => void crashes.add(`The error screen: ${text}`));
  // Runs in each new document before the app's own scripts, so reloads are covered. The function
  // can't see this module's variables, hence the id as an argument.
  await page.addInitScript((testId) => {
    new MutationObserver(() => {
      const screen = document.querySelector(`[data-testid="${testId}"]`);
      if (screen) (window as unknown as { tellCrash: (text: unknown) => void }).tellCrash(screen.textContent);
    }).observe(document, { subtree: true, childList: true });
  }, testIds.GENERAL_ERROR);
  // The set stays live: later crashes are still added, so read it at the end of the test.
  return crashes;
}
