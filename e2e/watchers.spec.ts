import { testIds } from '@/ui/testIds';
import { test } from './club';

const pageWith = (body: string) =>
  `data:text/html,<html lang="en"><title>Page</title><button>Next</button>${encodeURIComponent(body)}`;

for (const [fault, body] of Object.entries({
  nothing: '',
  'an uncaught error': '<script>throw new Error("Boom")</script>',
  'the error screen': `<div id="passing" data-testid="${testIds.GENERAL_ERROR}">Sorry</div>`,
  'an invalid state': '<div id="passing" role="button" tabindex="0" aria-selected="true">Save</div>',
})) {
  test(`a story that passes by ${fault} ${body ? 'fails' : 'passes'}`, async ({ page }) => {
    test.fail(body !== '');
    await page.goto(pageWith(body));
    await page.getByText('Next').click();
    await page.evaluate(() => document.getElementById('passing')?.remove());
  });
}
