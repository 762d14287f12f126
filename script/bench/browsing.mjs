export const idOf = (testId) => `[data-testid="${testId}"]`;

/** Runs in every page. Times are taken there: the driver looks too seldom. */
function lendClock() {
  const isShown = (selector) =>
    [...document.querySelectorAll(selector)].some((found) =>
      found.checkVisibility({ visibilityProperty: true }),
    );
  const until = (isDone) =>
    new Promise((resolve) => {
      const look = () => (isDone() ? resolve(performance.now()) : requestAnimationFrame(look));
      look();
    });
  performance.setResourceTimingBufferSize(10_000);
  globalThis.clock = { isShown, until, tappedAt: 0 };
  addEventListener(
    'pointerup',
    ({ timeStamp }) => Object.assign(globalThis.clock, { tappedAt: timeStamp }),
    true,
  );
}

/** Opens pages as a phone's browser would that has never seen the app's files. */
export function browsing(browser, club, app) {
  const open = async (url, prepare) => {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
    context.setDefaultTimeout(20_000);
    await context.addInitScript(lendClock);
    const page = await context.newPage();
    await prepare?.(page);
    await page.goto(url, { waitUntil: 'commit' });
    return page;
  };

  /** As a member who signed in on an earlier day. */
  const openAs = async (email, prepare) => {
    const { refreshToken, memberId } = await club.signIn(email);
    return open(app, async (page) => {
      await page.addInitScript(
        ([token, id]) => {
          sessionStorage.setItem('halvora.refreshtoken', token);
          localStorage.setItem('initialLoad', 'true');
          localStorage.setItem('@userid', id);
          localStorage.setItem('communityGuidelinesShown', 'true');
        },
        [refreshToken, memberId],
      );
      await prepare?.(page);
    });
  };

  return { open, openAs };
}

/** When the selector's element came into view, counted from the page's address being asked for. */
export const timeTo = async (page, selector) =>
  (
    await page.waitForFunction((wanted) => globalThis.clock?.isShown(wanted) && performance.now(), selector)
  ).jsonValue();

export const shown = (page, testId) => page.getByTestId(testId).filter({ visible: true }).first();

/** From the finger's lifting to the frame in which `isDone(argument)` holds in the page. */
export async function timeFromTap(control, isDone, argument) {
  const page = control.page();
  await page.evaluate(
    `clock.tappedAt = 0; void (clock.done = clock.until(() => clock.tappedAt && (${isDone})(${JSON.stringify(argument)})).then((at) => (clock.took = at - clock.tappedAt))); clock.took = 0`,
  );
  await control.click();
  return (await page.waitForFunction('clock.took')).jsonValue();
}

/** Until the page has asked for nothing for a while, as when a member reads a screen. */
export async function untilQuiet(page) {
  const asked = () => page.evaluate(() => performance.getEntriesByType('resource').length);
  let before;
  do {
    before = await asked();
    await page.waitForTimeout(700);
  } while ((await asked()) > before);
}

/** What the page has fetched, with the bytes that travelled. */
export const resourcesOf = (page) =>
  page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .map(({ name, startTime, encodedBodySize }) => ({ url: name, startTime, bytes: encodedBodySize })),
  );

export const SCRIPTS = /\.js$/;
export const bytesOf = (resources, pattern) =>
  resources.filter(({ url }) => pattern.test(url)).reduce((sum, { bytes }) => sum + bytes, 0);
