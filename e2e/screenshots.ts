// The README's pictures: `npm run screenshots`, after a browser build.
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { button, type Club, startAs, test } from './club';
import { openCommunity } from './community';
import { openPlanner } from './planner';

/**
 * Each key serves as the test's name and as the file name under docs. An entry has to bring the
 * page to its finished screen itself, because the loop below checks nothing before it takes the
 * picture.
 */
const ways: Record<string, (page: Page, club: Club) => Promise<void>> = {
  home: async (page, club) => {
    await startAs(page, club, 'online');
    await page.getByTestId('DailyInspirationArticle').waitFor();
  },
  planner: async (page, club) => {
    await openPlanner(page, club);
  },
  recipes: async (page, club) => {
    await startAs(page, club, 'group');
    await page.getByTestId('RecipesTab').click();
    await page.getByText(/^\d+ Results$/).waitFor();
  },
  progress: async (page, club) => {
    await startAs(page, club, 'group');
    await page.getByTestId('ProfileAvatar').click();
    await page.getByTestId('ProgressChartPreviewButton').waitFor();
  },
  award: async (page, club) => {
    await startAs(page, club, 'award.under.way@example.org');
    await page.getByTestId('PlannerTab').click();
    await page.getByTestId('AwardButton').click();
    await button(page, 'Add an activity').waitFor();
  },
  community: openCommunity,
};

for (const [name, arrive] of Object.entries(ways)) {
  test(name, async ({ page, club }) => {
    await arrive(page, club);
    // Pictures fade in and rings fill.
    await page.waitForTimeout(2500);
    // Only a width is given, so sharp keeps the proportions, and it picks the WebP format from the
    // file name's ending. A picture that already has this name is overwritten.
    await sharp(await page.screenshot())
      .resize(520)
      .toFile(`docs/${name}.webp`);
  });
}
