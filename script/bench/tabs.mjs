/*
 * Times how long each tab takes from the tap until its first content shows, on the first opening
 * and on later ones. Every tab gets a page of its own, so no first opening profits from a tab
 * opened before.
 */
import { idOf, shown, timeFromTap, untilQuiet } from './browsing.mjs';
import { members } from './club.mjs';
import { median, ms, print } from './figures.mjs';

const LATER_ROUNDS = 3;

/** A tab is open when its first content shows. */
const openings = [
  ['RecipesTab', members.online, `${idOf('RecipeSearchResults')} [style*="background-image"]`],
  ['PlannerTab', members.group, idOf('MealCategory0')],
  [
    'SuccessStoriesTab',
    members.group,
    `${idOf('SuccessStoryOverviewScrollView')} [style*="background-image"]`,
  ],
  ['CommunityTab', members.online, `${idOf('CommunityScrollView')} ${idOf('PostArticle1')}`],
  ['MoreTab', members.online, idOf('LogoutButton')],
];

export async function tabs({ openAs }) {
  for (const [tab, member, content] of openings) {
    const page = await openAs(member);
    await shown(page, 'ProfileAvatar').waitFor();
    await untilQuiet(page);
    // The selector is handed over as an argument because the test runs in the page, where content
    // isn't defined.
    const time = () => timeFromTap(shown(page, tab), (wanted) => globalThis.clock.isShown(wanted), content);
    const first = await time();
    // The Community's button is pressed once, after the first opening was timed, so it is in
    // neither figure.
    if (tab === 'CommunityTab') await page.getByRole('button', { name: 'Go to the Community now' }).click();
    const later = [];
    for (let round = 0; round < LATER_ROUNDS; round++) {
      await untilQuiet(page);
      // Goes home in between so that the next tap opens the tab again; the waits keep leftover
      // work out of the timing.
      await shown(page, 'HomeTab').click();
      await untilQuiet(page);
      later.push(await time());
    }
    print(`${tab}: first opening, and a later one`, ms(first), `${ms(median(later))}; aim: 400 ms, 100 ms`);
    await page.close();
  }
}
