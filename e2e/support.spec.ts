/*
 * Covers the ways to reach the club and to change or end an account: the message form, the live
 * chat, the settings and the deletion. Most stories arm a failure that strikes once, act, look for
 * the message about it, and then repeat the same step to see it succeed. Where a repeat could do
 * harm, the club's record is read at the end to count what arrived. Failures are armed late, so
 * that no earlier request uses them up.
 */
import type { Page } from '@playwright/test';
import { button, type Club, expect, holdRequests, members, pressAgain, startAs, test } from './club';
import { openFood, openPlanner } from './planner';

/**
 * For members only: it signs in and goes through the More tab. A visitor finds a button with the
 * same test id on the landing screen instead.
 */
async function openFromMore(page: Page, club: Club, row: 'ContactUsButton' | 'SettingsButton') {
  await startAs(page, club, 'week.finished@example.org');
  await page.getByTestId('MoreTab').click();
  await page.getByTestId(row).click();
}

test('a visitor’s message is checked, outlasts a failure, and reaches the club once', async ({
  page,
  club,
}) => {
  await page.goto(club.app);
  await page.getByTestId('ContactUsButton').click();
  await page.getByTestId('ChooseDropdownOption').click();
  await page.getByRole('listbox').selectOption('Our supermarket range');
  await button(page, 'Done').click();
  await expect(page.getByText(/pass your details to one of our partners/)).toBeVisible();

  // The keys complete the test ids, as in `ContactUsFullName`. Only the telephone number is wrong,
  // so its message is the one to expect.
  const details = {
    FullName: 'Jo Bell',
    Email: 'jo@example.org',
    Postcode: 'AB1 2CD',
    Telephone: 'abc',
    Message: 'Where is the soup sold?',
  };
  for (const [field, text] of Object.entries(details)) await page.getByTestId(`ContactUs${field}`).fill(text);
  const send = page.getByTestId('ContactUsSendButton');
  await send.click();
  await expect(page.getByText('Please enter a valid telephone number')).toBeVisible();

  // The other fields aren't filled again. Their values in the record below show that they
  // outlasted both the check and the failed request.
  await page.getByTestId('ContactUsTelephone').fill('01234567890');
  await club.fail({ method: 'POST', path: '/v3/contact', status: 500, times: 1 });
  await pressAgain(page, send);
  await expect(page.getByText(/couldn’t send your message/)).toBeVisible();
  await pressAgain(page, send);
  await expect(page.getByText('Thank you', { exact: true })).toBeVisible();
  // The list has to match as a whole, so a second copy or a trace of the failed attempt would
  // show. The time of receipt differs with each run, so only its type is compared.
  expect(await club.control('GET', 'enquiries')).toEqual([
    {
      name: 'Jo Bell',
      email: 'jo@example.org',
      postcode: 'AB1 2CD',
      telephone: '01234567890',
      message: 'Where is the soup sold?',
      contactReasonId: '11',
      reference: 'APP-PUBLIC',
      receivedUTC: expect.any(String),
    },
  ]);
  // Sent from the test and not from the page, so it lacks what the app sends along. The refusal
  // shows that the form's own message had to pass this check.
  const forged = await fetch(`${club.services}/content/v3/contact`, { method: 'POST', body: '{}' });
  expect(await forged.json()).toMatchObject({ error: { code: 'antiforgery' } });
});

test('a visitor chats from the sign-in screen; the bubble keeps its place until the chat is ended', async ({
  page,
  club,
}) => {
  const bubble = button(page, 'Open your live chat');
  // A bubble that isn't drawn gives NaN, which never equals 16, so the polls go on until it is
  // there.
  const left = async () => Math.round((await bubble.boundingBox())?.x ?? Number.NaN);
  const chatAndMinimise = async () => {
    await button(page, 'Start live chat').click();
    await button(page, 'Minimise the chat').click();
  };
  await page.goto(club.app);
  await page.getByTestId('LoginButton').click();
  await chatAndMinimise();
  // Hovering waits until the bubble rests, so `home` isn't read in mid-movement, and puts the
  // mouse on it for the press that follows.
  await bubble.hover();
  const home = await left();

  await page.mouse.down();
  // The steps make a real drag out of what would otherwise be a single jump. The mouse lets go at
  // 70, and the bubble comes to rest with its left edge at 16.
  await page.mouse.move(70, 400, { steps: 30 });
  await page.mouse.up();
  await expect.poll(left).toBe(16);
  await page.reload();
  await page.getByTestId('LoginButton').click();
  await chatAndMinimise();
  await expect.poll(left).toBe(16);

  // Cancelled first, then confirmed: the single DELETE counted below shows that cancelling sent
  // nothing.
  await button(page, 'End the chat').click();
  await button(page, 'Cancel').click();
  await pressAgain(page, button(page, 'End the chat'));
  await button(page, 'End').click();
  await expect(bubble).toBeHidden();
  expect((await club.requests('/conversations/')).filter(({ method }) => method === 'DELETE')).toHaveLength(
    1,
  );
  // A new chat after the ended one starts from the bubble's first place, so ending has forgotten
  // the 16 that the reload had kept.
  await chatAndMinimise();
  await expect.poll(left).toBe(home);
});

test('a member is answered in the chat, resumes it from another screen, and leaves it behind at log-out', async ({
  page,
  club,
}) => {
  await openFromMore(page, club, 'ContactUsButton');
  await club.fail({ path: '/conversations', status: 503, times: 1 });
  await page.getByTestId('ContactUsChatButton').click();
  await expect(page.getByText('Oops, something went wrong. Please try again in a moment')).toBeVisible();
  await pressAgain(page, page.getByTestId('ContactUsChatButton'));
  await expect(page.getByText(/^Hello Carol/)).toBeVisible();
  await page.getByLabel('Type your message').fill('How do I restart?');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/A fresh start is a few taps away/)).toBeVisible();

  // Leaves the chat and then the contact screen, so the bubble has to bring back the same
  // conversation from somewhere else.
  await page.goBack();
  await page.getByTestId('PageHeaderBackButton').click();
  await button(page, 'Open your live chat').click();
  await expect(page.getByText('How do I restart?')).toBeVisible();
  await button(page, 'Minimise the chat').click();
  await page.getByTestId('LogoutButton').click({ position: { x: 40, y: 20 } });
  await expect(page.getByTestId('LoginButton')).toBeVisible();
  // A hidden bubble proves nothing while the page is still changing, so the landing screen is
  // awaited first.
  await expect(button(page, 'Open your live chat')).toBeHidden();
});

test('the chat stays open when a slow addition closes its screen beneath it', async ({ page, club }) => {
  await openPlanner(page, club);
  // Screens beneath the current one can hold a tab with the same id, and Playwright refuses to
  // click when several match.
  await page.getByTestId('MoreTab').filter({ visible: true }).click();
  await page.getByTestId('ContactUsButton').click();
  await page.getByTestId('ContactUsChatButton').click();
  await button(page, 'Minimise the chat').click();
  await page.goBack();
  await page.getByTestId('PlannerTab').filter({ visible: true }).click();
  await openFood(page, 'Banana bread', 'Lunch');
  // Held back until the chat is open and half a question typed; answered earlier, the food screen
  // would close with nothing above it.
  const answer = await holdRequests(page, /\/plannedfoods$/);
  await page.getByTestId('AddToPlannerButton').click();
  await button(page, 'Open your live chat').click();
  const entry = page.getByLabel('Type your message');
  await entry.fill('Why does it take');
  answer();
  // This comes first because it shows that the addition has gone through. Before that, the chat
  // would be open in any case.
  await expect(page.getByText('Banana bread has been added to your plan')).toBeVisible();
  await expect(entry).toBeVisible();
});

test('settings go back when refused and hold when taken', async ({ page, club }) => {
  await openFromMore(page, club, 'SettingsButton');
  const push = page.getByRole('switch', { name: 'Reminders and updates' });
  const awards = page.getByRole('button').filter({ has: page.getByTestId('AwardsPrivacyToggle') });
  // Each row holds a control, the attribute that tells its state, and the state it starts in.
  for (const [control, state, before] of [
    [push, 'aria-checked', true],
    [awards, 'aria-pressed', false],
  ] as const) {
    // The delay leaves 800 ms in which the new state can be seen before the refusal takes it back.
    // For the first switch: "true", tapped to "false", refused to "true" again.
    await club.fail({ method: 'PATCH', path: '/', status: 500, delayMs: 800, times: 1 });
    await control.click();
    await expect(control).toHaveAttribute(state, String(!before));
    await expect(control).toHaveAttribute(state, String(before));
    // The wait is set up together with the click, since a quick answer could otherwise be missed.
    // Having it also means that the change was taken before the page moves on.
    await Promise.all([
      page.waitForResponse((answer) => answer.request().method() === 'PATCH'),
      control.click(),
    ]);
  }

  // The reload drops what the page itself remembers. Both controls must come back opposite to
  // where they started.
  await page.reload();
  await page.getByTestId('MoreTab').click();
  await page.getByTestId('SettingsButton').click();
  await expect(push).not.toBeChecked();
  await expect(awards).toHaveAttribute('aria-pressed', 'true');
});

test('a member deletes the account behind the password, and is told when that fails', async ({
  page,
  club,
}) => {
  await openFromMore(page, club, 'SettingsButton');
  await page.getByTestId('StartDeleteAccount').click();
  await page.getByTestId('DeleteReason-6').click();
  await expect(page.getByRole('heading', { name: 'delete all my data' })).toBeVisible();
  await page.getByTestId('PasswordField').fill(members.password);
  await page.keyboard.press('Enter');

  await page.getByTestId('DeleteAccount').click();
  await club.fail({ path: 'account-delete-request', status: 500, times: 1 });
  await page.getByTestId('ConfirmDeleteAccount').click();
  await expect(page.getByText(/couldn’t confirm your request/)).toBeVisible();
  await pressAgain(page, page.getByTestId('ConfirmDeleteAccount'));
  await expect(page.getByText('Your account is now scheduled for deletion.')).toBeVisible();
  // Exactly two requests, the failed one and its repeat, so neither press has sent more than one.
  expect((await club.requests('account-delete-request')).map(({ status }) => status)).toEqual([500, 204]);

  await page.goBack();
  await button(page, 'Log out').click();
  await expect(page.getByTestId('LoginButton')).toBeVisible();
});
