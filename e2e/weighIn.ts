import type { Page } from '@playwright/test';
import { credentialsOf, type Member } from '../tests/members';
import { type Club, expect, pressAgain } from './club';

/** Turns the two wheels that are open. */
export async function pick(page: Page, ...entries: [string, string]) {
  for (const [wheel, entry] of entries.entries()) await page.locator('select').nth(wheel).selectOption(entry);
  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click();
  await expect(page.locator('select')).toHaveCount(0);
}

export const nextButton = (page: Page) =>
  page.getByTestId('PageHeaderNextButton').filter({ visible: true }).first();
export const next = (page: Page) => pressAgain(page, nextButton(page));

/** Asks the services in the member's name, as their other phone would. */
export async function elsewhere(club: Club, member: Member) {
  const body = new URLSearchParams({
    client_id: 'halvora-app',
    grant_type: 'password',
    ...credentialsOf(member),
  });
  const { access_token: token } = await (
    await fetch(`${club.services}/identity/connect/token`, { method: 'POST', body })
  ).json();
  return async (method: string, path: string, sent?: object) => {
    const response = await fetch(club.services + path, {
      method,
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: sent && JSON.stringify(sent),
    });
    if (!response.ok) throw new Error(`${method} ${path}: ${await response.text()}`);
    return response.status === 204 ? undefined : (await response.json()).data;
  };
}
