import { spawn } from 'node:child_process';
import { type AddressInfo, createServer } from 'node:net';
import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { decodeJwt } from 'jose';
import { serveApp } from '../script/serveApp.mjs';
import type { Fault, LoggedRequest } from '../services/control';

import { credentialsOf, type Member, password, seededMembers } from '../tests/members';
import { watchAccessibility } from './accessibility';
import { watchCrashes } from './crashes';
import { watchScreens } from './screens';

export { expect };

/** The control door of the stand-in services. */
export type Club = {
  app: string;
  services: string;
  fail: (...faults: Fault[]) => Promise<void>;
  heal: () => Promise<void>;
  requests: (part?: string) => Promise<LoggedRequest[]>;
  control: (method: string, path: string, body?: unknown) => Promise<unknown>;
};

const builtFor = 'http://localhost:4010';

const freePort = () =>
  new Promise<number>((resolve) => {
    const server = createServer().listen(0, () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => resolve(port));
    });
  });

async function openClub(): Promise<Club & { close: () => void }> {
  const port = await freePort();
  const services = `http://localhost:${port}`;
  const child = spawn(process.execPath, ['--import', 'tsx', 'services/main.ts'], {
    env: { ...process.env, PORT: String(port), STATE_FILE: '' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const { server, url: app } = await serveApp({
    folder: process.env.HALVORA_DIST ?? 'dist/web',
    services: { from: builtFor, to: services },
  });
  const control = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${services}/control/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    if (!response.ok) throw new Error(`${method} /control/${path}: ${response.status} ${text}`);
    return text ? JSON.parse(text).data : undefined;
  };
  for (;;) {
    const isUp = await control('GET', 'requests').then(
      () => true,
      () => false,
    );
    if (isUp) break;
    if (child.exitCode !== null) throw new Error("The club's services didn't start: see above");
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  return {
    app,
    services,
    control,
    fail: async (...faults) => {
      await control('POST', 'faults', faults);
    },
    heal: async () => {
      await control('DELETE', 'faults');
    },
    requests: async (part = '') =>
      ((await control('GET', 'requests')) as LoggedRequest[]).filter(({ path }) => path.includes(part)),
    close: () => {
      child.kill();
      server.close();
    },
  };
}

type Fixtures = {
  club: Club;
  /** For a story that is about a crash: `test.use({ mayCrash: true })`. */
  mayCrash: boolean;
};

/**
 * Every worker has a club of its own, which starts anew for each story. A story fails, too, when its page
 * throws, shows the error screen, or has something that a screen reader can't make sense of.
 */
export const test = base.extend<Fixtures, { openedClub: Club }>({
  openedClub: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixture's needs from this pattern.
    async ({}, use) => {
      const club = await openClub();
      await use(club);
      club.close();
    },
    { scope: 'worker' },
  ],
  club: async ({ openedClub }, use) => {
    await openedClub.control('POST', 'reset');
    await use(openedClub);
  },
  mayCrash: [false, { option: true }],
  page: async ({ page, mayCrash }, use, { annotations }) => {
    const crashes = await watchCrashes(page);
    // The headless shell's `connection` never tells of a change; without it, "offline" is listened for.
    await page.context().addInitScript('delete Navigator.prototype.connection');
    // It refuses notifications unasked, too; a story about push messages brings its own (`allowPush`).
    await page.context().addInitScript('delete window.Notification');
    const accessibilityFaults = await watchAccessibility(page);
    const screensDrawn = await watchScreens(page);
    letHistorySettle(page);
    await use(page);
    for (const description of await screensDrawn()) annotations.push({ type: 'screen', description });
    expect.soft(await accessibilityFaults(), 'what axe found').toEqual([]);
    if (!mayCrash) expect([...crashes], 'crashes').toEqual([]);
  },
});

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** A button takes one press in 600 ms; nobody's second one comes sooner, but a test's does. */
export const untilPressable = (page: Page) => page.waitForTimeout(650);
export const pressAgain = async (page: Page, button: Locator) => {
  await untilPressable(page);
  await button.click();
};

/**
 * When a screen or a dialog closes, the browser's history follows a moment later. A step back that comes meanwhile
 * is the same step to the browser, and so is lost; nobody's comes so soon, but a test's does.
 */
const letHistorySettle = (page: Page) => {
  const goBack = page.goBack.bind(page);
  page.goBack = async (options) => {
    await untilPressable(page);
    return goBack(options);
  };
};

/** Keeps the requests to an address waiting, until the function that is returned is called. */
export async function holdRequests(page: Page, address: string | RegExp) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, (route) => released.then(() => route.continue()));
  return release;
}

export const members = { ...seededMembers, password };

/** Opens the app as a new visitor and signs in. */
export async function signIn(page: Page, club: Club, email: string, password = members.password) {
  await page.goto(club.app);
  await page.getByTestId('LoginButton').click();
  await page.getByTestId('UsernameField').fill(email);
  await page.getByTestId('PasswordField').fill(password);
  await page.getByTestId('SignInButton').click();
}

async function tokensOf(club: Club, member: Member) {
  const response = await fetch(`${club.services}/identity/connect/token`, {
    method: 'POST',
    body: new URLSearchParams({ client_id: 'halvora-app', grant_type: 'password', ...credentialsOf(member) }),
  });
  if (!response.ok) throw new Error(`${member} could not sign in: ${await response.text()}`);
  return (await response.json()) as { access_token: string; refresh_token: string };
}

/** Posts to the community service as a member would have on another phone; to its first version unless the path names the second. */
export async function sendAs(club: Club, member: Member, path: string, body?: object) {
  const { access_token } = await tokensOf(club, member);
  const response = await fetch(`${club.services}/community${path.startsWith('/v2/') ? '' : '/v1'}${path}`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${access_token}`, 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  const text = await response.text();
  if (!response.ok) throw new Error(`POST ${path}: ${response.status} ${text}`);
  return (text ? JSON.parse(text).data : {}) as { id?: number };
}

/** Opens the app as a member who signed in on an earlier day: quicker than the form, and with no first-time screens. */
export async function startAs(page: Page, club: Club, member: Member) {
  const tokens = await tokensOf(club, member);
  const left = { token: tokens.refresh_token, memberId: String(decodeJwt(tokens.access_token).sub) };

  // Any page of the app's origin can write its storage; this one doesn't start the app.
  await page.goto(new URL('/metadata.json', club.app).href);
  await page.evaluate(({ token, memberId }) => {
    sessionStorage.setItem('halvora.refreshtoken', token);
    localStorage.setItem('initialLoad', 'true');
    localStorage.setItem('@userid', memberId);
  }, left);
  await page.goto(club.app);
}
