/*
 * Saves bookmarks through the community service, then pages through them and removes one in the
 * app. The first removal is refused, so the row has to survive it for the second slide to find it.
 */
import { expect, sendAs, startAs, test } from './club';

test('bookmarks come six at a time, and slide away once the service agrees', async ({ page, club }) => {
  // Thirteen are two full pages of six and one over, so the list grows from 6 to 12 to 13 and the
  // button then goes.
  for (let index = 0; index < 13; index += 1) {
    await sendAs(club, 'online', '/profiles/me/bookmarks', {
      subjectId: String(3001 + index),
      subjectKind: 0,
    });
  }
  await sendAs(club, 'online', '/profiles/me/bookmarks', { subjectId: '6001', subjectKind: 1 });
  await startAs(page, club, 'online');
  await page.getByTestId('MoreTab').click();
  await page.getByTestId('BookmarksButton').click();

  const rows = page.getByRole('link');
  await expect(rows.nth(6)).toHaveAccessibleName('Food guides');
  await expect(rows.nth(7)).toHaveAccessibleName('Vittara essentials');

  const tabs = page.getByTestId('BookmarkTabsScrollView');
  const loadMore = page.getByRole('button', { name: 'Load more' });
  await tabs.getByRole('tab', { name: 'Recipes' }).click();
  for (const count of [6, 12]) {
    await expect(rows).toHaveCount(count);
    await loadMore.click();
  }
  await expect(rows).toHaveCount(13);
  await expect(loadMore).toBeHidden();

  await tabs.getByRole('tab', { name: 'Features' }).click();
  await expect(rows).toHaveCount(1);
  // Presses 280 pixels into the row and drags left to 40 on the page, at the same height. The row
  // is measured again each time, as it may have moved.
  const slide = async () => {
    await rows.hover({ position: { x: 280, y: 60 } });
    const { y = 0 } = (await rows.boundingBox()) ?? {};
    await page.mouse.down();
    await page.mouse.move(40, y + 60, { steps: 8 });
    await page.mouse.up();
  };
  await club.fail({ method: 'DELETE', path: '/bookmarks/', status: 500, times: 1 });
  await slide();
  await expect(page.getByText(/not quite worked/)).toBeVisible();
  await slide();
  await expect(page.getByText("You don't have any features bookmarked yet.")).toBeVisible();
});
