import type { Page } from '@playwright/test';
import { type Club, expect } from './club';

type Tray = { tray: { body?: string; onclick?: () => void }[] };

/** Gives the page a notification tray that allows everything. Before the app is opened. */
export const allowPush = (page: Page) =>
  page.addInitScript(`
    window.tray = [];
    window.Notification = class {
      static permission = 'granted';
      static requestPermission = async () => 'granted';
      constructor(title, { body }) { this.body = body; tray.push(this); }
      close() { tray.splice(tray.indexOf(this), 1); }
    };`);

/** Until the phone is registered and listening. */
export async function untilReachable(club: Club) {
  for (const path of ['/message/v2/devices', '/push/messages/']) {
    await expect.poll(async () => (await club.requests(path)).map(({ status }) => status)).toContain(200);
  }
}

/** Waits for a push message, taps it and answers with its text. */
export async function tapPush(page: Page) {
  await page.waitForFunction(() => (window as unknown as Tray).tray.length > 0);
  return page.evaluate(() => {
    const [message] = (window as unknown as Tray).tray;
    message?.onclick?.();
    return message?.body;
  });
}
