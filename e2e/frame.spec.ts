import { expect, test } from './club';
import { chooseOption, openPlanner } from './planner';

test.use({ viewport: { width: 1280, height: 800 } });

test('a wide window shows the app, its menus and its dialogs in a centred portrait frame', async ({
  page,
  club,
}) => {
  await openPlanner(page, club);
  const frame = { x: 445, y: 24, width: 390, height: 752 };
  expect(await page.locator('#root').boundingBox()).toEqual(frame);

  const tabs = page.getByRole('tablist');
  const measured = await tabs.evaluate(
    (bar) =>
      new Promise((tell) =>
        Reflect.get(
          bar,
          'measureInWindow',
        )((x: number, y: number, width: number, height: number) =>
          tell({ x, width, bottom: Math.round(y + height) }),
        ),
      ),
  );
  expect(measured).toEqual({ x: 0, width: frame.width, bottom: frame.height });

  await chooseOption(page, 'Switch to Vittara PX');
  await expect.poll(() => page.locator('[aria-modal]').last().boundingBox()).toEqual(frame);
  await page.setViewportSize({ width: 1000, height: 600 });
  await expect
    .poll(() => page.locator('[aria-modal]').last().boundingBox())
    .toEqual({ x: 305, y: 0, width: 390, height: 600 });
});
