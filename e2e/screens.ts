import { existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';

const UNSEEN = 'data-unseen';
/** Pictures are decoded and animations over. */
const SETTLING_MS = 700;
/** Whatever measures its own text has been laid out anew. */
const MEASURING_MS = 200;

/** Where `npm run sheets` wants a picture of each view. */
const folder = process.env.HALVORA_SHOTS;

const LARGE_TEXT = 1.5;

type Hook = {
  next?: Hook;
  memoizedState?: { fontScale?: number };
  queue?: { dispatch?: (state: object) => void };
};

type Fiber = {
  return?: Fiber;
  memoizedState?: Hook;
  memoizedProps?: {
    page?: { name?: string };
    allowFontScaling?: boolean;
    maxFontSizeMultiplier?: number;
  };
};

type Watched = Window & {
  tellScreen: (name: string) => void;
  /** The screen in front, and which of its steps or dialogs. */
  viewInFront: () => string;
  scaleText: (scale: number) => Promise<() => void>;
};

/** Runs in the page: React's tree knows which screen an element belongs to. */
function watchInPage(mark: string | undefined) {
  const watched = window as unknown as Watched;
  const fibersAbove = (element?: Element | null) => {
    const all = [];
    let fiber: Fiber | undefined = Object.entries(element ?? {}).find(([key]) =>
      key.startsWith('__reactFiber'),
    )?.[1];
    for (; fiber; fiber = fiber.return) all.push(fiber);
    return all;
  };
  const propsAbove = (element?: Element | null) =>
    fibersAbove(element).map((fiber) => fiber.memoizedProps ?? {});
  const screenOf = (element?: Element | null) =>
    propsAbove(element).find(({ page }) => page?.name)?.page?.name;
  const inSight = (selector: string) =>
    [...document.querySelectorAll(selector)].filter((element) =>
      element.checkVisibility({ visibilityProperty: true }),
    );

  watched.viewInFront = () => {
    // A short screen doesn't reach the middle.
    const screen = [innerHeight / 2, 30]
      .flatMap((y) => document.elementsFromPoint(innerWidth / 2, y))
      .map(screenOf)
      .find(Boolean);
    const dialog = inSight('[role=dialog], [role=alertdialog]')
      .at(-1)
      ?.textContent?.replace(/\d/g, '')
      .slice(0, 20);
    const step = inSight('[role=progressbar]')
      .at(-1)
      ?.ariaLabel?.match(/\d+ of \d+/)?.[0];
    return screen ? [screen, dialog ?? step].join(' ').trim().replace(/\W+/g, '_') : '';
  };

  // In a browser `useWindowDimensions` always says 1, so its state is set from outside.
  const tellFontScale = (fontScale: number) => {
    for (const fiber of new Set([...document.querySelectorAll('[dir=auto]')].flatMap(fibersAbove))) {
      for (let hook = fiber.memoizedState; hook; hook = hook.next) {
        if (hook.memoizedState?.fontScale) hook.queue?.dispatch?.({ ...hook.memoizedState, fontScale });
      }
    }
  };

  // As a phone's setting would: a browser knows nothing of a text's own limit.
  watched.scaleText = async (scale) => {
    tellFontScale(scale);
    await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
    const texts = [
      ...document.querySelectorAll<HTMLElement>('[dir=auto], [dir=auto] *, input, textarea'),
    ].map((text) => {
      const { fontSize, lineHeight } = getComputedStyle(text);
      const own = propsAbove(text).find(
        (props) => props.allowFontScaling === false || props.maxFontSizeMultiplier,
      );
      const times = Math.min(scale, own ? (own.maxFontSizeMultiplier ?? 1) : scale);
      return { text, before: text.style.cssText, fontSize, lineHeight, times };
    });
    for (const { text, fontSize, lineHeight, times } of texts) {
      text.style.fontSize = `calc(${fontSize} * ${times})`;
      if (lineHeight !== 'normal') text.style.lineHeight = `calc(${lineHeight} * ${times})`;
    }
    return () => {
      for (const { text, before } of texts) text.style.cssText = before;
      tellFontScale(1);
    };
  };

  const seen = new Set<string>();
  const isNew = (name?: string): name is string => !!name && seen.size < seen.add(name).size;
  const markIfNew = () => {
    if (mark && isNew(watched.viewInFront())) document.documentElement.setAttribute(mark, '');
  };
  new MutationObserver((changes) => {
    for (const { addedNodes } of changes) {
      for (const added of addedNodes) {
        const name =
          added instanceof Element ? screenOf(added.querySelector('[dir=auto]') ?? added) : undefined;
        if (isNew(name)) watched.tellScreen(name);
      }
    }
    markIfNew();
  }).observe(document, { subtree: true, childList: true });
  // A screen slides into the middle after its elements have been added.
  if (mark) setInterval(markIfNew, 50);
}

/** Draws the page's texts as a phone with that text size would. The handle's function undoes it. */
export const scaleText = (page: Page, scale = LARGE_TEXT) =>
  page.evaluateHandle((times) => (window as unknown as Watched).scaleText(times), scale);

async function takePictures(page: Page, into: string) {
  await page.evaluate((mark) => document.documentElement.removeAttribute(mark), UNSEEN);
  const isSmall = page.viewportSize()?.width === 320;
  const pathOf = (view: string, sight = isSmall ? '320' : '390') => join(into, `${view}.${sight}.png`);
  const wantedView = async () => {
    const view = await page.evaluate(() => (window as unknown as Watched).viewInFront?.());
    return view && !existsSync(pathOf(view)) ? view : undefined;
  };
  if (!(await wantedView())) return;
  await page.waitForTimeout(SETTLING_MS);
  const view = await wantedView();
  if (!view) return;

  await page.screenshot({ path: pathOf(view) });
  if (isSmall) return;
  const undo = await scaleText(page);
  await page.waitForTimeout(MEASURING_MS);
  await page.screenshot({ path: pathOf(view, 'large-text') });
  await undo.evaluate((restore) => restore());
}

/** Notes which screens a story draws. The function that is returned gives their ids. */
export async function watchScreens(page: Page): Promise<() => Promise<string[]>> {
  const drawn = new Set<string>();
  await page.exposeFunction('tellScreen', (name: string) => void drawn.add(name));
  await page.addInitScript(watchInPage, folder && UNSEEN);
  if (!folder) return async () => [...drawn];

  mkdirSync(folder, { recursive: true });
  await page.addLocatorHandler(page.locator(`html[${UNSEEN}]`), () => takePictures(page, folder), {
    noWaitAfter: true,
  });
  return async () => {
    if (!page.isClosed()) await takePictures(page, folder);
    return [...drawn];
  };
}
