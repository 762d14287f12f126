import { shown, untilQuiet } from './browsing.mjs';
import { members } from './club.mjs';
import { print } from './figures.mjs';
import { printFrames } from './frames.mjs';
import { countRedraws, watchRedraws } from './redraws.mjs';

const DEPTH = 500;
const TILES = '[data-testid^="PostArticle"]';
/** Points a frame: a brisk flick. */
const SPEED = 30;

export async function feed({ openAs }) {
  const page = await openAs(members.online, (opened) => opened.addInitScript(watchRedraws));
  await shown(page, 'CommunityTab').click();
  await page.getByRole('button', { name: 'Go to the Community now' }).click();
  const list = page.getByTestId('CommunityScrollView');
  await page.waitForFunction(
    ([element, tiles, depth]) => {
      element.scrollTop = element.scrollHeight;
      return [...element.querySelectorAll(tiles)].some(
        ({ dataset }) => dataset.testid.match(/\d+$/) >= depth,
      );
    },
    [await list.elementHandle(), TILES, DEPTH],
    { polling: 50, timeout: 120_000 },
  );
  await untilQuiet(page);

  await printFrames(`Scrolling a feed ${DEPTH} posts deep`, page, () =>
    list.evaluate(async (element, speed) => {
      for (let frame = 0; frame < 400; frame++) {
        element.scrollTop += frame < 200 ? -speed : speed;
        await new Promise(requestAnimationFrame);
      }
    }, SPEED),
  );

  const heart = await list.getByRole('button', { name: /like/i }).nth(2).elementHandle();
  await heart.hover();
  await untilQuiet(page);
  const like = await countRedraws(page, TILES, () => heart.click());
  print('A like in that feed: tiles drawn again', like.count, `aim: 1; components: ${like.components}`);

  await shown(page, 'PostButton').click();
  await page.getByTestId('PostTitleField').fill('My soup week');
  await page.getByTestId('PostBodyField').pressSequentially('Leeks and');
  await untilQuiet(page);
  const key = await countRedraws(page, 'input, textarea', () => page.keyboard.press('x'));
  print('A key in the composer: fields drawn again', key.count, `aim: 1; components: ${key.components}`);
}
