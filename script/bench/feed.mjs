/*
 * Measures a long community feed in three ways: how smoothly it scrolls, how many of its tiles are
 * drawn again by one like, and how many fields by one key in the composer. The parts share one
 * page and run in this order, since the like needs the loaded feed below it. The redraw watch is
 * installed as an init script, so that it is there before React starts.
 */
import { idOf, shown, untilQuiet } from './browsing.mjs';
import { members } from './club.mjs';
import { print } from './figures.mjs';
import { printFrames } from './frames.mjs';
import { countRedraws, watchRedraws } from './redraws.mjs';

/**
 * Divided by the page size this gives the number of feed requests to wait for: 500 / 10 = 50.
 */
const DEPTH = 500;
const PAGE_SIZE = 10;
/** The virtual list's cells. */
const TILES = `${idOf('CommunityScrollView')} [style*="position: absolute"]`;
/** Points a frame: a brisk flick. */
const SPEED = 30;

export async function feed({ openAs }) {
  const page = await openAs(members.online, (opened) => opened.addInitScript(watchRedraws));
  await shown(page, 'CommunityTab').click();
  await page.getByRole('button', { name: 'Go to the Community now' }).click();
  const list = page.getByTestId('CommunityScrollView');
  await page.waitForFunction(
    ([element, pages]) => {
      // A page comes only for a move, so a list that is at its end goes back a little.
      const end = element.scrollHeight - element.clientHeight;
      // With a height of 5000 and a view of 800 the end is 4200: a list standing there goes to
      // 4150, and the next poll, 50 ms later, takes it to 4200 again.
      element.scrollTop = element.scrollTop < end - 1 ? end : end - 50;
      const asked = performance.getEntriesByType('resource').map(({ name }) => name);
      // The lookahead leaves out addresses with "following" after community-feed, so only the
      // other feed's requests count.
      return asked.filter((url) => /community-feed(?!.*following)/.test(url)).length >= pages;
    },
    [await list.elementHandle(), DEPTH / PAGE_SIZE],
    { polling: 50, timeout: 120_000 },
  );
  await untilQuiet(page);

  await printFrames(`Scrolling a feed ${DEPTH} posts deep`, page, () =>
    list.evaluate(async (element, speed) => {
      // The list is near its end, so it goes up first: 200 frames of 30 points are 6000 up, then
      // the same way down.
      for (let frame = 0; frame < 400; frame++) {
        element.scrollTop += frame < 200 ? -speed : speed;
        await new Promise(requestAnimationFrame);
      }
    }, SPEED),
  );

  // A post is liked on its own screen; the feed lies below, and counts along.
  await list.getByText('Like', { exact: true }).nth(2).click();
  await untilQuiet(page);
  const heart = shown(page, 'LikeInteraction');
  const like = await countRedraws(page, TILES, () => heart.click());
  print('A like in that feed: tiles drawn again', like.count, `aim: 1; components: ${like.components}`);

  await page.goBack();
  await shown(page, 'PostButton').click();
  await page.getByTestId('PostTitleField').fill('My soup week');
  await page.getByTestId('PostBodyField').pressSequentially('Leeks and');
  await untilQuiet(page);
  // One key is pressed in the body field, so a count of 2 would mean that the title field was
  // drawn again too.
  const key = await countRedraws(page, 'input, textarea', () => page.keyboard.press('x'));
  print('A key in the composer: fields drawn again', key.count, `aim: 1; components: ${key.components}`);
}
