/*
 * Looks for memory that stays behind when screens are opened and left, by comparing the page's
 * heap after the first 10 visits with that after 90 more. The same page and debugging session
 * serve throughout, so whatever is kept adds up.
 */
import { shown, untilQuiet } from './browsing.mjs';
import { members } from './club.mjs';
import { MB, print, times } from './figures.mjs';

/** Ten screens, each by its tab and what opens it there. */
const screens = [
  ['HomeTab', 'ProfileAvatar'],
  ['HomeTab', 'Notifications'],
  ['HomeTab', 'RecipeArticle1'],
  ['HomeTab', 'FeatureArticle1'],
  ['HomeTab', 'SuccessArticle1'],
  ['PlannerTab', 'MealCategory0'],
  ['MoreTab', 'FoodGuideButton'],
  ['MoreTab', 'FeaturesButton'],
  ['MoreTab', 'BookmarksButton'],
  ['MoreTab', 'SettingsButton'],
];

export async function memory({ openAs }) {
  const page = await openAs(members.group);
  const session = await page.context().newCDPSession(page);
  const heapAfter = async (count) => {
    // 10 visits are one round of the list and 90 are nine, so both readings follow the same last
    // screen.
    for (let index = 0; index < count; index++) {
      const [tab, opener] = screens[index % screens.length];
      await shown(page, tab).click();
      // One handle is kept for the visit, so hidden and visible are awaited on the very element
      // that was clicked.
      const control = await shown(page, opener).elementHandle();
      await control.click();
      await control.waitForElementState('hidden');
      await page.waitForTimeout(300);
      await page.goBack();
      await control.waitForElementState('visible');
      // A handle keeps its element alive in the page, which would count as used memory.
      await control.dispose();
    }
    await untilQuiet(page);
    // Collecting first leaves only what is still referenced in the reading.
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  };
  const early = await heapAfter(10);
  const late = await heapAfter(90);
  print('Memory after 100 screens, against after the first 10', times(late / early), 'aim: 1.2 x');
  print('  after 100', MB(late), `after 10: ${MB(early)}`);
}
