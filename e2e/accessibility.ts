import type { Page } from '@playwright/test';
import axe from 'axe-core';

/** Rules that the app cannot meet, each with its reason. */
const exceptions = {
  'color-contrast': "The colours are the club's fixed palette.",
  'link-in-text-block': 'Links in running text are marked by a colour of that palette.',
};

const UNCHECKED = 'data-unchecked';

/** Runs in the page: marks it whenever an element is drawn of a kind that it has not shown before. */
function markWhenNew(mark: string) {
  const seen = new Set<string>();
  const kindOf = (element: Element) =>
    [
      element.tagName,
      element.getAttribute('role'),
      element.getAttribute('data-testid')?.replace(/\d+/g, ''),
      element.getAttributeNames().filter((name) => name.startsWith('aria-')),
      element.textContent === '',
      element.parentElement?.closest('[role]')?.getAttribute('role'),
    ].join();
  new MutationObserver(() => {
    const { size } = seen;
    const elements = document.querySelectorAll('[role], [data-testid], [tabindex], input, img, iframe');
    for (const element of elements) seen.add(kindOf(element));
    if (seen.size > size) document.documentElement.setAttribute(mark, '');
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['role', 'aria-label'] });
}

/** Runs in the page. */
async function audit({ mark, rules }: { mark: string; rules: string[] }) {
  const { axe: inPage } = window as unknown as { axe: typeof axe };
  const run = async () => {
    const { violations } = await inPage.run(document, {
      runOnly: rules,
      resultTypes: ['violations'],
      iframes: false,
    });
    return violations.flatMap(({ id, help, nodes }) =>
      nodes
        .filter(({ impact }) => impact === 'critical' || impact === 'serious')
        .map(({ html }) => `${id}: ${help}\n${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)}`),
    );
  };
  document.documentElement.removeAttribute(mark);
  const found = await run();
  // A screen that changed while it was read may seem wrong; a real fault is found twice.
  return found.length === 0 ? found : (await run()).filter((fault) => found.includes(fault));
}

const rules = axe
  .getRules(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'best-practice'])
  .filter(
    ({ ruleId, tags }) =>
      !(ruleId in exceptions) && !tags.includes('experimental') && !tags.includes('deprecated'),
  )
  .map(({ ruleId }) => ruleId);

/**
 * Lets axe read the page before a story's next step whenever it shows something new. The function that is
 * returned reads it a last time and gives all critical and serious faults.
 */
export async function watchAccessibility(page: Page): Promise<() => Promise<string[]>> {
  const faults = new Set<string>();
  const check = async () => {
    try {
      if (await page.evaluate(() => !('axe' in window))) await page.evaluate(`${axe.source};0`);
      for (const fault of await page.evaluate(audit, { mark: UNCHECKED, rules })) faults.add(fault);
    } catch (error) {
      if (!/context was destroyed|has been closed|Test ended/.test(String(error))) throw error;
    }
  };
  let last = Promise.resolve();
  const checkInTurn = () => {
    last = last.then(check);
    return last;
  };
  const unchecked = page.locator(`html[${UNCHECKED}]`);
  await page.addInitScript(markWhenNew, UNCHECKED);
  await page.addLocatorHandler(unchecked, checkInTurn, { noWaitAfter: true });
  return async () => {
    if (!page.isClosed() && (await unchecked.count()) > 0) await checkInTurn();
    return [...faults];
  };
}
