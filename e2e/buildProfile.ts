import type { Page } from '@playwright/test';
import { expect } from './club';
import { pick } from './weighIn';

/** Taps the answers by their test ids, then Next. */
export async function answer(page: Page, ...choices: string[]) {
  const step = page.getByRole('progressbar', { name: /^Step / });
  const before = await step.getAttribute('aria-label');
  for (const choice of choices) await page.getByTestId(choice).click();
  await page.getByTestId('buildProfileNextButton').click();
  await expect(step).not.toHaveAttribute('aria-label', String(before));
}

/** In whole stones or kilograms. */
export async function pickWeight(page: Page, whole: number) {
  await page.getByTestId('WeightPicker').click();
  const zero = await page.locator('select').nth(1).locator('option').first().textContent();
  await pick(page, String(whole), String(zero));
}

/** Takes a new member from "Let’s get started" into the app. The target is in the account's unit. */
export async function buildProfile(page: Page, kind: 'group' | 'online', target = 11) {
  await page.getByTestId('ContinueToBuildProfileButton').click();
  await answer(page, 'PreviousMemberOptions3');
  if (kind === 'group') await answer(page, 'GroupDetailsToday', 'GroupDayOptions3');
  await answer(page);
  await answer(page, 'CookingAbilityOptions0');
  await answer(page);
  await answer(page, 'ActivityOptions2');
  await answer(page, 'SuggestedUsernameOptions0');
  await answer(page, 'MotivationOptions0');
  if (kind === 'group') {
    await pickWeight(page, target + 3);
    await answer(page);
  }
  await pickWeight(page, target);
  await page.getByTestId('BuildProfileFinishButton').click();
  await expect(page.getByTestId('ContinueToBuildProfileButton')).toHaveCount(0);
}
