/*
 * Plays a new member's first week on one phone, from joining to asking for help, then logs her out
 * and lets another member log in. Along the way she leaves a marker word, an address, an id and
 * tokens in the app's store and the phone's storage. Everything held is copied before she leaves
 * and searched again afterwards, where none of those traces may turn up. The helpers each play one
 * part of the week and rely on the screen the one before them left, so their order matters. The
 * page runs on a clock of its own, which the helpers push forward to skip waits and a whole week.
 */
import type { Page } from '@playwright/test';
import { logActivity, openActivity } from './activities';
import { buildProfile } from './buildProfile';
import { button, type Club, expect, members, test } from './club';
import { closeWelcome } from './community';
import { checkCard, chooseSecrets, fillIn, introduceAnn, newPassword, tap } from './joining';
import { lesson, readOnTo } from './lesson';
import { openFood, plannedRows } from './planner';
import { connect, openConnections } from './trackers';
import { next, pick } from './weighIn';

type Kind = 'group' | 'online';

const ann = 'ann.lee@example.org';
const WEEK_MS = 7 * 24 * 60 * 60 * 1000;
/** Ann writes it wherever she can, and nobody else does. */
const SECRET = 'Quince';

/** A screen makes one move in two seconds; the page's clock skips them. */
const later = (page: Page) => page.clock.fastForward(2100);

/**
 * Time is skipped before the press so that it isn't dropped as a second move, and after it so that
 * the caller can move again at once.
 */
async function back(page: Page) {
  await later(page);
  // Pages further down may stay in the document with back buttons of their own; the last visible
  // one belongs to the page on top.
  await page.getByTestId('PageHeaderBackButton').filter({ visible: true }).last().click();
  await later(page);
}

/**
 * Takes either of two forms: online members look up their address, group members start from a card
 * and fill in two pages. Both then meet at the terms and must end where the login button is, since
 * logIn goes on from there.
 */
async function join(page: Page, kind: Kind) {
  await tap(page, 'JoinTodayButton');
  if (kind === 'online') {
    await button(page, 'Join now').last().click();
    await introduceAnn(page);
    await tap(page, 'EatingDisordersNoButton', 'MedicalConditionsNoButton', 'NextButton');
    await fillIn(page, { EmailAddressField: ann, ConfirmEmailAddressField: ann });
    await chooseSecrets(page);
    await fillIn(page, { AddressLookupField: '12 mill la' });
    await page.getByRole('button', { name: /^12 Mill Lane/ }).click();
    // Choosing an address fills in the rest of the form, so the postcode shows that the choice has
    // arrived before the form is sent.
    await expect(page.getByTestId('Postcode')).toHaveValue('WF10 1AA');
    await fillIn(page, { PhoneNumberField: '01234567890' });
  } else {
    await button(page, 'Register for TethraOnline').last().click();
    await checkCard(page, ann, 'Ireland', '40030001', '20260');
    await introduceAnn(page);
    await tap(page, 'GroupRegistrationNextButton');
    await chooseSecrets(page);
    await fillIn(page, { PhoneNumberField: '0871234567', AddressLine1: '3 Church Street' });
  }
  await tap(page, 'AddToTermsCheckbox');
  await expect(page.getByTestId('AddToTermsCheckbox')).toBeChecked();
  await tap(page, kind === 'online' ? 'NextButton' : 'GroupRegistrationNextButton');
  await expect(page.getByText('All that’s left to do now is log in')).toBeVisible();
}

/** Without loading the page anew, so that whatever the app still holds is still there. */
async function logIn(page: Page, email: string, password: string) {
  await tap(page, 'LoginButton');
  await fillIn(page, { UsernameField: email, PasswordField: password });
  await tap(page, 'SignInButton');
}

async function learnThePlan(page: Page) {
  await expect(lesson(page).getByText('Hi Ann')).toBeVisible();
  await readOnTo(page, 'What next?');
  await button(page, 'Finish').click();
  await tap(page, 'DoItLaterButton');
}

async function takeTheTour(page: Page) {
  await page.getByText('Take the quick tour').click();
  // Nine presses in all: the opening one, six times Next, then the two that end the tour. Each
  // waits out the two seconds first, or the tour would ignore it.
  for (const onward of ['Let’s go', ...Array(6).fill('Next'), 'Finish', 'Get started']) {
    await later(page);
    await page.getByRole('dialog').getByText(onward, { exact: true }).click();
  }
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

/**
 * Expects the weigh-in to be open already. Pass an award only when this weight earns one, because
 * the award adds a step that needs its own press.
 */
async function weighIn(page: Page, [stones, pounds]: [string, string], award?: RegExp) {
  await tap(page, 'WeightPicker');
  await pick(page, stones, pounds);
  await next(page);
  if (award) {
    await expect(page.getByText(award)).toBeVisible();
    await next(page);
  }
  await page.getByRole('radio', { name: "I'm pleased" }).click();
  await next(page);
  // The mood step has to be gone before the next press, otherwise that press could land on the
  // same step twice.
  await expect(page.getByRole('radio', { name: "I'm pleased" })).toBeHidden();
  await next(page);
  await page.getByText('Tell us how much').click();
  await pick(page, '1', '½');
  await next(page);
  await button(page, 'Continue').click();
  // A member can't weigh in again in the same week; the button only comes back into use after
  // aWeekLater.
  await expect(page.getByTestId('WeighInButton')).toBeDisabled();
}

async function planTheDay(page: Page) {
  await tap(page, 'PlannerTab');
  await button(page, 'Continue').click();
  await openFood(page, 'Banana', 'Breakfast');
  await tap(page, 'AddToPlannerButton');
  await expect(page.getByText(/^Banana.* has been added to your plan/)).toBeVisible();
  await back(page);

  await button(page, 'add to Lunch').click();
  await tap(page, 'RecipeButton');
  await page.getByText('Lantern-night pumpkin soup', { exact: true }).filter({ visible: true }).click();
  await tap(page, 'AddToPlannerInteraction', 'AddToPlannerButton');
  await expect(page.getByText('Lantern-night pumpkin soup has been added to your plan')).toBeVisible();
  // The recipe was opened from a list, so there are two pages to leave here, against one for the
  // banana.
  await back(page);
  await back(page);
  // Given a list, the check also wants the order: breakfast's banana ahead of lunch's soup.
  await expect(plannedRows(page)).toContainText([/Banana/, /pumpkin soup/]);
  await expect(plannedRows(page, 'Banana')).toBeVisible();
}

async function goForAWalk(page: Page) {
  await button(page, 'Add activity').click();
  await openActivity(page, 'Walking');
  await logActivity(page, 0, 30);
  await expect(page.getByText('Stridon!')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByRole('checkbox', { name: 'Walking 30 minutes' })).toBeChecked();
}

async function connectATracker(page: Page) {
  await openConnections(page);
  await connect(page, 'Fitbit');
  await back(page);
}

/**
 * Moves both clocks, the club's by 7 days and the page's by the same number of milliseconds,
 * because a week passed on one side only would leave the two disagreeing about the date.
 */
async function aWeekLater(page: Page, club: Club) {
  await club.control('POST', 'clock', { days: 7 });
  // The week is added to the page's own time, which the skipped seconds have already taken ahead
  // of the test's.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + WEEK_MS);
  // The app starts afresh, so that it reads the new date and asks the club again.
  await page.reload();
  await tap(page, 'DoItLaterButton');
}

async function lookAtTheChart(page: Page) {
  await later(page);
  await tap(page, 'ProfileAvatar');
  // Passes over awards whose name starts with "Vittara" and wants at least one other.
  await expect(page.getByRole('img', { name: /^Award for (?!Vittara)/ }).first()).toBeVisible();
  await tap(page, 'ProgressChartPreviewButton');
  const week = page.getByTestId('ProgressChart').getByRole('slider');
  // Two weigh-ins have been made by now, and the slider stands at 2.
  await expect(week).toHaveAttribute('aria-valuenow', '2');
  await page.goBack();
  await back(page);
}

async function postAndSearch(page: Page) {
  await page.getByTestId('CommunityTab').first().click();
  await button(page, 'Close').click();
  await closeWelcome(page);
  await tap(page, 'PostButton');
  await fillIn(page, {
    PostTitleField: 'My first half stone',
    PostBodyField: 'Soup for lunch, all week long',
  });
  await tap(page, 'PublishPostButton');
  await button(page, 'Continue').click();
  await expect(page.getByTestId('CommunityScrollView').getByText('My first half stone')).toBeVisible();
  // The search is for the marker word, so that it too becomes something the phone might keep. The
  // success stories are searched for the same reason.
  await fillIn(page, { CommunitySearchField: SECRET });
  await page.keyboard.press('Enter');
}

async function readASuccessStory(page: Page) {
  await tap(page, 'SuccessStoriesTab');
  await page.getByRole('button', { name: /^Priya,/ }).click();
  const like = page.getByTestId('LikeInteraction').filter({ visible: true });
  await like.click();
  // Waits until the like has been counted before leaving the story.
  await expect(like).toContainText('213');
  await back(page);
  await page.getByRole('searchbox').fill(SECRET);
  await page.keyboard.press('Enter');
}

async function leaveAChatAndADraft(page: Page) {
  await tap(page, 'MoreTab', 'ContactUsButton');
  await tap(page, 'ContactUsChatButton');
  await page.getByLabel('Type your message').fill(`Is ${SECRET} a Zerofood?`);
  await page.keyboard.press('Enter');
  // One message is sent and a second only typed, as a draft may be kept in a different place from
  // the conversation.
  await page.getByLabel('Type your message').fill(`${SECRET}, never sent`);
  // The chat is put aside and not ended, so logging out has to deal with one that is still open.
  await button(page, 'Minimise the chat').click();
  await back(page);
  await expect(button(page, 'Open your live chat')).toBeVisible();
}

/** All that the app holds: its store, which React's tree leads to, and the phone's storage. */
const held = (page: Page) =>
  page.evaluate(() => {
    type Fiber = { child?: Fiber; return?: Fiber; memoizedProps?: { store?: { getState: () => object } } };
    // Without the tab there is nothing to climb from; the result then holds the two storages and
    // no slices of the store.
    const tab = document.querySelector('[data-testid=MoreTab]') ?? {};
    // React hangs its tree on each element under a key that starts this way and ends in random
    // characters, hence the search by prefix.
    let fiber = Object.entries(tab).find(([key]) => key.startsWith('__reactFiber'))?.[1] as Fiber | undefined;
    // Climbs from the tab towards the root until a component that was handed the store turns up.
    while (fiber && !fiber.memoizedProps?.store) fiber = fiber.return;
    const slices = Object.entries(fiber?.memoizedProps?.store?.getState() ?? {});
    // Each slice becomes a text under a name such as "state.entities". The prefix keeps slices
    // apart from stored items, which reopenWith depends on.
    return Object.fromEntries([
      ...slices.map(([name, slice]) => [`state.${name}`, JSON.stringify(slice)]),
      ...Object.entries({ ...localStorage, ...sessionStorage }),
    ]) as Record<string, string>;
  });

/** Opens the app on a phone that holds no more than this, as after the app was closed. */
async function reopenWith(page: Page, club: Club, places: Record<string, string>) {
  // A page of the app's origin that doesn't start the app.
  await page.goto(new URL('/metadata.json', club.app).href);
  // The function runs inside the page and can't see the test's variables, so the places are handed
  // over as an argument.
  await page.evaluate((stored) => {
    localStorage.clear();
    sessionStorage.clear();
    for (const [place, value] of Object.entries(stored)) {
      // The store lived in memory and is lost when an app closes, so its slices are not put back.
      if (place.startsWith('state.')) continue;
      (place.startsWith('halvora.') ? sessionStorage : localStorage).setItem(place, value);
    }
  }, places);
  await page.goto(club.app);
}

/**
 * Names the places whose text contains at least one trace. Names and not values are returned, so a
 * failed check shows at once where something was left.
 */
const placesWith = (places: Record<string, string>, traces: string[]) =>
  Object.entries(places)
    .filter(([, value]) => traces.some((trace) => value.includes(trace)))
    .map(([place]) => place);

// Each kind of member is followed by one of the other kind, so the pair also covers the change
// between group and online.
for (const { kind, nextMember, greeting } of [
  { kind: 'online', nextMember: members.group, greeting: 'Hi Grace' },
  { kind: 'group', nextMember: members.online, greeting: 'Hi Owen' },
] as const) {
  test(`a visitor's first week as ${kind} member, of which the phone's next member finds nothing`, async ({
    page,
    club,
  }) => {
    // Five minutes, since the whole week is a single test.
    test.setTimeout(300_000);
    // Has to come before the app is opened: the later helper can only skip timers that were
    // started on this clock.
    await page.clock.install();
    await page.goto(club.app);
    await test.step('joins', () => join(page, kind));
    await logIn(page, ann, newPassword);
    await test.step('builds her profile', () => buildProfile(page, kind, 9));
    await test.step('learns the plan', () => learnThePlan(page));
    await test.step('takes the tour', () => takeTheTour(page));

    await test.step('weighs in for the first time', async () => {
      await tap(page, 'WeighInButton');
      // An online member passes four more steps before her first weight. The names are only there
      // to tell them apart; each turn just presses Next.
      if (kind === 'online') for (const _ of ['welcome', 'weight', 'height', 'ready']) await next(page);
      await weighIn(page, ['12', '0.0']);
      if (kind === 'online') await button(page, 'Done').click();
    });
    await test.step('plans a day', () => planTheDay(page));
    await test.step('goes for a walk', () => goForAWalk(page));

    await aWeekLater(page, club);
    await test.step('weighs in, and has lost half a stone', async () => {
      await tap(page, 'WeighInButton');
      // From 12 stone 0 to 11 stone 7 is 168 pounds down to 161, and 7 pounds make the half stone
      // that earns the award.
      await weighIn(page, ['11', '7.0'], /achieved 1 new award!/);
    });
    await test.step('sees her chart', () => lookAtTheChart(page));
    await test.step('meets others', () =>
      kind === 'online' ? postAndSearch(page) : readASuccessStory(page));
    await test.step('connects a tracker', () => connectATracker(page));
    await test.step('asks for help', () => leaveAChatAndADraft(page));

    // The copy must be taken before she logs out, both to learn her id and tokens and to restore
    // her phone further down.
    const hers = await held(page);
    const tokens = ['halvora.refreshtoken', 'halvora.fitbit'];
    // The quotes around the id make it match only as a whole text in JSON, so an id of 12 would
    // not be found inside "123".
    const traces = [ann, SECRET, `"${hers['@userid']}"`, ...tokens.map((place) => String(hers[place]))];
    // A page that nobody else opens.
    traces.push('/connections_landing');
    // Proves that the search can find her at all. Without it, an empty result after the logout
    // could just mean that the traces were wrong.
    expect(placesWith(hers, traces)).toEqual(
      expect.arrayContaining(['state.entities', 'state.wearables', ...tokens]),
    );
    await page.getByTestId('LogoutButton').click({ position: { x: 40, y: 20 } });
    // The page isn't loaded anew in between, so whatever the logout fails to clear from memory
    // would still be found.
    await logIn(page, nextMember, members.password);
    await expect(page.getByTestId('Greeting')).toHaveText(greeting);
    expect(placesWith(await held(page), traces)).toEqual([]);
    // From here on the same is asked of the screens: no open chat, no tracker, no planned soup, no
    // draft and no marker word.
    await expect(button(page, 'Open your live chat')).toBeHidden();
    await tap(page, 'PlannerTab');
    await expect(button(page, 'Connect your fitness app')).toBeVisible();
    await expect(plannedRows(page, 'pumpkin soup')).toHaveCount(0);
    await tap(page, 'MoreTab', 'ContactUsButton', 'ContactUsChatButton');
    await expect(page.getByLabel('Type your message')).toHaveValue('');
    await expect(page.getByText(SECRET)).toHaveCount(0);

    await test.step('nor when her session ends by refusal instead', async () => {
      // Puts back what her phone held before the logout, old tokens included. The app has to come
      // to its login page by itself this time, as nobody presses the logout button, and clear her
      // traces on the way.
      await reopenWith(page, club, hers);
      await logIn(page, nextMember, members.password);
      await expect(page.getByTestId('Greeting')).toHaveText(greeting);
      expect(placesWith(await held(page), traces)).toEqual([]);
    });
  });
}
