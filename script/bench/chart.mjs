/*
 * Measures how smoothly a member's progress chart follows repeated drags in a landscape viewport,
 * and fails if the chart's slider stands where it began.
 */
import { shown, untilQuiet } from './browsing.mjs';
import { members } from './club.mjs';
import { printFrames } from './frames.mjs';

const DRAGS = 6;

export async function chart({ openAs }) {
  const page = await openAs(members.fiveYears, (opened) =>
    opened.setViewportSize({ width: 844, height: 390 }),
  );
  await shown(page, 'ProfileAvatar').click();
  await shown(page, 'ProgressChartPreviewButton').click();
  const week = page.getByTestId('ProgressChart').getByRole('slider');
  await week.waitFor();
  await untilQuiet(page);
  const weeks = await week.getAttribute('aria-valuenow');

  await printFrames(`Dragging a chart of ${weeks} weeks`, page, async () => {
    for (let drag = 0; drag < DRAGS; drag++) {
      // Each drag starts at the same point and goes 600 pixels to the right in 50 steps.
      await page.mouse.move(150, 200);
      await page.mouse.down();
      await page.mouse.move(750, 200, { steps: 50 });
      await page.mouse.up();
    }
  });
  // Without this check, the frames of a chart that ignored the drags would pass for smooth ones.
  if ((await week.getAttribute('aria-valuenow')) === weeks) throw new Error("The chart didn't move");
}
