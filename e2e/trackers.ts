import type { Page } from '@playwright/test';
import { button, expect, pressAgain } from './club';

export async function openConnections(page: Page) {
  await page.getByTestId('MoreTab').click();
  await page.getByTestId('WearablesButton').click();
}

/** On a tracker's screen: through its own sign-in page, in a window of its own. */
export async function answerTracker(page: Page, decision: 'Allow' | 'Deny') {
  const opened = page.waitForEvent('popup');
  await pressAgain(page, button(page, 'Connect'));
  const window = await opened;
  const closed = window.waitForEvent('close');
  await window.getByRole('button', { name: decision }).click({ noWaitAfter: true });
  await closed;
}

/** From the list of trackers, and back to it. */
export async function connect(page: Page, tracker: string) {
  await button(page, tracker).click();
  await answerTracker(page, 'Allow');
  await expect(page.getByText('You’re connected!')).toBeVisible();
  await pressAgain(page, button(page, 'Done'));
  await expect(button(page, `${tracker}, connected`)).toBeVisible();
}
