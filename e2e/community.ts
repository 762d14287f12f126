import type { Page } from '@playwright/test';
import { type Club, expect, startAs } from './club';

/** The home screen has one of that name, too. */
export const firstPost = (page: Page) => page.getByTestId('CommunityScrollView').getByTestId('PostArticle1');

/** Until it has faded out, the dialog keeps the keyboard. */
export async function closeWelcome(page: Page) {
  await page.getByRole('button', { name: 'Go to the Community now' }).click();
  await expect(page.getByText('Go to the Community now')).toHaveCount(0);
}

/** The online member's community tab, past what a first visit is met with. */
export async function openCommunity(page: Page, club: Club) {
  await page.addInitScript("localStorage.setItem('communityGuidelinesShown', 'true')");
  await startAs(page, club, 'online');
  await page.getByTestId('CommunityTab').first().click();
  await closeWelcome(page);
  await expect(firstPost(page)).toBeVisible();
}

export async function searchCommunity(page: Page, words: string) {
  await page.getByTestId('CommunitySearchField').fill(words);
  await page.getByTestId('CommunitySearchField').press('Enter');
}

export async function openPost(page: Page, title: string) {
  await searchCommunity(page, title);
  await expect(page.getByText(`Results for ${title}`)).toBeVisible();
  await firstPost(page).getByText(title, { exact: true }).click();
  await expect(page.getByTestId('PostAuthor')).toBeVisible();
}
