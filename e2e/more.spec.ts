import { expect, startAs, test } from './club';

test("More leads to the club's pages in the browser, and to a screen and back", async ({ page, club }) => {
  await startAs(page, club, 'online');
  await page.getByTestId('MoreTab').click();

  for (const [name, address] of [
    ['Halvora Kitchen', /public-site\/kitchen$/],
    ['Frequently asked questions', /member-site\/faqs/],
    ['Halvora science', /public-site\/the-science-behind-halvora/],
  ] as const) {
    const opened = page.context().waitForEvent('page');
    await page.getByRole('button', { name }).click();
    await expect(await opened).toHaveURL(address);
    await (await opened).close();
  }

  const settings = page.getByTestId('SettingsButton');
  await settings.click();
  await expect(settings).toBeHidden();
  await page.goBack();
  await expect(settings).toBeInViewport();
});
