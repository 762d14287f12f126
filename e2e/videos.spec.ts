import type { Page } from '@playwright/test';
import { chooseDuration } from './activities';
import { button, type Club, expect, pressAgain, startAs, test } from './club';
import { openPlanner } from './planner';

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const control = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const back = (page: Page) => control(page, 'PageHeaderBackButton').click();
const asked = async (club: Club) =>
  (await club.requests('/activity-videos?')).map(({ path }) =>
    Object.fromEntries(new URLSearchParams(path.split('?')[1])),
  );

async function openMore(page: Page, club: Club, row: string) {
  await startAs(page, club, 'online');
  await page.getByTestId('MoreTab').click();
  await shown(page, row).last().click();
}

async function openFromHome(page: Page, club: Club, tile: string) {
  await startAs(page, club, 'online');
  await page.getByText(tile, { exact: true }).click();
}

async function scrollTo(page: Page, title: string) {
  await page.mouse.move(200, 300);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(shown(page, title)).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [0] });
}

test('a video is found from the planner and planned', async ({ page, club }) => {
  await openPlanner(page, club);
  await button(page, 'Add activity').click();
  await page.getByTestId('ActivitySearchField').fill('salsa');
  await page.getByTestId('ActivitySearchField').press('Enter');
  await expect(page.getByRole('tab', { name: 'Videos (1)', selected: true })).toBeVisible();
  await expect(page.getByTestId('ActivitiesTab')).toHaveText('Activities (0)');

  await page.getByTestId('ActivityVideoTileAddToPlannerButton').click();
  await expect(shown(page, 'Activity type:')).toBeVisible();
  await chooseDuration(page, 0, 10);
  await page.getByTestId('AddToPlannerButton').click();
  await expect(page.getByTestId('ActivitySearchField')).toBeVisible();
  await expect(shown(page, 'Activity type:')).toBeHidden();
  await back(page);
  const row = page.getByRole('button', { name: /^Edit .*Salsa basics/ });
  await expect(row).toContainText('Video: Salsa basics');
  await expect(shown(page, '10 mins')).toBeVisible();

  await row.click();
  await page.getByRole('tab').filter({ visible: true }).last().click();
  await button(page, 'Go to the video info screen').click();
  await expect(shown(page, 'Related videos')).toBeVisible();
  await expect(page.getByTestId('AddToPlannerInteraction')).toBeDisabled();
  await expect(shown(page, 'Ready for a cool-down?')).toBeHidden();
});

test('the hub’s filters reach the list, and are cleared there', async ({ page, club }) => {
  await openFromHome(page, club, 'Activity essentials');
  for (const box of ['segmentDuration-1', 'segmentDuration-8', 'movessaLevel-8']) {
    await page.getByTestId(box).click();
    await expect(page.getByTestId(box)).toBeChecked();
  }
  await button(page, 'Show activity videos').click();
  await expect(page.getByTestId('ActivityVideoCount')).toHaveText('8 results');
  expect(await asked(club)).toMatchObject([{ segmentDuration: '9', movessaLevel: '8', activityType: '0' }]);
  await expect(page.getByTestId('FilterButton')).toContainText('Filter (3)');

  await page.getByTestId('FilterButton').click();
  await expect(page.getByTestId('MovessaFilter-segmentDuration')).toContainText('Time (2)');
  await page.getByTestId('ClearFiltersButton').click();
  await page.getByText('Apply').click();
  await expect(page.getByTestId('ActivityVideoCount')).toHaveText('18 results');
  await expect(shown(page, 'Salsa basics')).toBeInViewport();
  await expect(page.getByTestId('FilterButton')).not.toContainText('(');

  await pressAgain(page, page.getByTestId('FilterButton'));
  await button(page, 'Cool-down videos').click();
  await expect(shown(page, 'Cool-down videos (5)')).toBeVisible();
});

test('videos come page by page, after a failure too', async ({ page, club }) => {
  await club.fail({ path: '/activity-videos', status: 500, times: 1 });
  await openFromHome(page, club, 'Activity videos');
  await button(page, 'Try again').click();
  await expect(shown(page, 'Salsa basics')).toBeVisible();
  await scrollTo(page, 'Balance and core');
  expect((await asked(club)).map(({ offset }) => offset)).toEqual(['0', '0', '4', '8', '12', '16']);
});

test('a video plays, stops for a related one, and leads to the cool-downs', async ({ page, club }) => {
  await openMore(page, club, 'Activity videos');
  await shown(page, 'Salsa basics').click();
  await button(page, '...more').click();
  await expect(button(page, 'less')).toBeVisible();
  await button(page, 'Activity video').click();
  const video = page.locator('video');
  await expect
    .poll(() => video.evaluate(({ currentTime }: HTMLVideoElement) => currentTime))
    .toBeGreaterThan(0.5);

  await page.getByRole('button', { name: /^Related Video tile 1 of 2/ }).click();
  await expect(page.getByRole('heading', { name: 'Kitchen disco.' })).toBeVisible();
  await expect(video).toHaveJSProperty('paused', true);
  await control(page, 'DisclaimerButton').click();
  await expect(shown(page, /^Before you start/)).toBeVisible();
  await back(page);
  await control(page, 'CoolDownButton').click();
  await shown(page, 'Whole body cool-down').click();
  await expect(page.getByRole('heading', { name: 'Cool-down video', exact: true })).toBeVisible();
  await back(page);
  await expect(shown(page, 'Cool-down videos (5)')).toBeVisible();
  await back(page);
  await expect(page.getByTestId('ActivityVideoCount')).toBeVisible();
});

test('a video that a link has opened is planned, and found among the bookmarks', async ({ page, club }) => {
  await openMore(page, club, 'Activity essentials');
  await page.getByTestId('FeatureTileButton-0').click();
  await page.getByTestId('ActivityVideoDetailBookmarkButton').click();
  await page.getByTestId('AddToPlannerInteraction').click();
  await chooseDuration(page, 0, 5);
  await page.getByTestId('AddToPlannerButton').click();
  await expect(control(page, 'DisclaimerButton')).toBeVisible();

  await page.reload();
  await page.getByTestId('MoreTab').click();
  await page.getByTestId('BookmarksButton').click();
  await page.getByRole('link', { name: /Good morning wake-up/ }).click();
  await expect(shown(page, 'Ready for a cool-down?')).toBeVisible();
  await expect(page.getByTestId('CoolDownButton')).toBeHidden();
});
