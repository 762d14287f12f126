import type { Page } from '@playwright/test';
import { button, expect } from './club';

export const lesson = (page: Page) => page.getByTestId('StepsToSuccessScrollView');

/** Presses on, answering "True" to everything, until the lesson shows `words`. */
export async function readOnTo(page: Page, words: string) {
  const onward = lesson(page).getByRole('button').last();
  while (!(await lesson(page).getByText(words).isVisible())) {
    if (await button(page, 'True').isVisible()) {
      await button(page, 'True').click();
      await expect(button(page, 'Next')).toBeVisible();
    }
    const before = await lesson(page).innerText();
    // A button that stays for the next roundels drops a press that comes too soon.
    await expect(async () => {
      await onward.click();
      await expect.poll(() => lesson(page).innerText(), { timeout: 700 }).not.toBe(before);
    }).toPass();
  }
}
