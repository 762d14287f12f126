import type { Page } from '@playwright/test';
import type { CollectedEvent } from '../services/analytics/seed';
import { foodNamed } from '../services/food/catalogue';
import { details } from '../services/food/foodSearch';
import { type Club, test as clubTest, expect, pressAgain } from './club';
import { cameraArgs, pointCameraAt, removeClip } from './fakeCamera';
import { openFoodSearch } from './planner';

const launchedWith = (args: string[]) =>
  clubTest.extend({
    launchOptions: [
      async ({ launchOptions }, use) => {
        await use({ ...launchOptions, args });
        removeClip();
      },
      { scope: 'worker' },
    ],
  });

const test = launchedWith([...cameraArgs, '--use-fake-ui-for-media-stream']);
/** Nobody answers this browser's question about the camera. */
const unansweredTest = launchedWith(cameraArgs);

const knownBarcode = '5012345678900';
const unknownBarcode = '4000000000006';

async function openScanner(page: Page, club: Club) {
  await openFoodSearch(page, club);
  await page.evaluate(() => localStorage.setItem('consent.C0002', 'granted'));
  await page.getByLabel('Barcode scanner').click();
}

const eventsOf = (club: Club) => async () =>
  ((await club.control('GET', 'events')) as CollectedEvent[]).map(({ name }) => name);

const search = (page: Page) => page.getByTestId('FoodSearchField');
/** Eleven readings of a moving picture take their time. */
const scanTime = { timeout: 30_000 };

test.describe('with a camera', () => {
  test.use({ permissions: ['camera'] });

  test('a scanned food opens, and leads back to the search once it is planned', async ({ page, club }) => {
    pointCameraAt(knownBarcode);
    await openScanner(page, club);
    await expect(page.getByText('Crispa bar')).toBeVisible(scanTime);
    const [lookup, ...more] = await club.requests('barcodes=');
    expect(more).toEqual([]);
    const { searchParams } = new URL(lookup?.path ?? '', club.services);
    expect(JSON.parse(searchParams.get('barcodes') ?? '')).toEqual(Array(10).fill(knownBarcode));
    await expect.poll(eventsOf(club)).toEqual(['barcodeScannerSuccess']);

    await page.getByText('Add to Planner').click();
    await expect(page.getByText('has been added to your plan')).toBeVisible();
    await expect(search(page)).toBeVisible();
  });

  test('of several foods with one code, the member picks theirs', async ({ page, club }) => {
    pointCameraAt(knownBarcode);
    const data = ['Crispa bar', 'Banana bread'].map(foodNamed).map(details);
    await club.fail({ path: 'barcodes=', status: 200, body: { data } });
    await openScanner(page, club);
    await expect(page.getByText('We’ve found more than one match')).toBeVisible(scanTime);
    await page.getByRole('button', { name: /^Banana bread/ }).click();
    await page.getByText('Add to Planner').click();
    await expect(page.getByText('Banana bread has been added to your plan')).toBeVisible();
    await expect(search(page)).toBeVisible();
  });

  test('a connection lost during the lookup gives the camera back', async ({ page, club, context }) => {
    pointCameraAt(knownBarcode);
    await club.fail({ path: 'barcodes=', hang: true });
    await openScanner(page, club);
    await expect(async () => expect(await club.requests('barcodes=')).toHaveLength(1)).toPass(scanTime);
    await context.setOffline(true);
    await club.heal();
    await expect(page.getByText('No Network Connection Available')).toBeVisible();
    await context.setOffline(false);
    await expect(page.getByText('Crispa bar')).toBeVisible(scanTime);
  });

  test('an unknown product: its photos go to the club, at the second attempt', async ({ page, club }) => {
    pointCameraAt(unknownBarcode);
    await openScanner(page, club);
    await expect(page.getByText('Sorry! We haven’t verified this product just yet')).toBeVisible(scanTime);
    await page.getByText('Send us a photo').click();

    const buffer = await page.screenshot({ type: 'jpeg' });
    for (const slot of ['Front of pack', 'Nutritional information']) {
      const chooser = page.waitForEvent('filechooser');
      await page.getByLabel(`${slot}, Required`).click();
      await (await chooser).setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer });
      await expect(page.getByLabel(`remove ${slot} image button`)).toBeVisible();
    }
    await expect(
      page.locator('[data-recording-masked]').getByLabel('Front of pack', { exact: true }).first(),
    ).toBeAttached();
    await club.fail({ path: '/packageupload/image', status: 500, times: 1 });
    const send = page.getByRole('button', { name: 'Send photos' });
    await send.click();
    await expect(page.getByText('Your upload has failed - Please try again')).toBeVisible();
    expect(await club.requests('/packageupload/complete')).toEqual([]);

    const failed = (await club.requests('/packageupload')).length;
    await pressAgain(page, send);
    await expect(search(page)).toBeVisible();
    await expect(page.getByText('Thank you! Your photos are on their way to us')).toBeVisible();
    const sent = (await club.requests('/packageupload')).slice(failed);
    expect(sent.map(({ path }) => path.split('/').at(-1))).toEqual(['start', 'image', 'image', 'complete']);
    expect(sent[0]?.body).toMatchObject({ barcodeNumber: unknownBarcode, comment: '' });
    const ids = new Set(sent.map(({ body }) => (body as { correlationId: string }).correlationId));
    expect(ids.size).toBe(1);
    await expect
      .poll(eventsOf(club))
      .toEqual(['barcodeScannerNoResults', 'packageUploadPage', 'packageUploadComplete']);
  });
});

unansweredTest(
  'without leave to use the camera, or without one, the member is told so',
  async ({ page, club }) => {
    pointCameraAt(knownBarcode);
    await openScanner(page, club);
    const alert = page.getByRole('alertdialog', { name: 'Camera access required' });
    await alert.getByRole('button').click();
    await expect(search(page)).toBeVisible();

    await page.evaluate(() => {
      navigator.mediaDevices.enumerateDevices = async () => [];
    });
    await page.waitForTimeout(2000);
    await page.getByLabel('Barcode scanner').click();
    await expect(page.getByText('No camera found')).toBeVisible();
    await page.getByText('Search for it').click();
    await expect(search(page)).toBeVisible();
  },
);
