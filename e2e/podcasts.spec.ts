/*
 * Plays podcast episodes in the browser and checks what sounds, what the player shows and when it
 * falls silent. Each story begins with openPodcasts, which replaces the page's audio constructor
 * and media controls, signs in and opens the podcasts. It hands back two probes: playing lists the
 * files that sound, and system presses a control as the operating system would. Failures and
 * delays are arranged through the club, or through a page route for the recordings.
 */
import type { Page } from '@playwright/test';
import { type Club, expect, startAs, test } from './club';

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const back = (page: Page) => page.getByTestId('PageHeaderBackButton').filter({ visible: true }).click();
const playButton = (page: Page) => page.getByTestId('PlayEpisodeButton').filter({ visible: true });

/**
 * The shape of what the script below puts on window; the probes cast to it because the browser's
 * own type knows nothing of these fields.
 */
type Listener = { sounds: HTMLAudioElement[]; controls: Record<string, MediaSessionActionHandler | null> };

/** Takes the place of the ear, and of the lock screen. */
async function openPodcasts(page: Page, club: Club) {
  // Must come before startAs: an init script runs ahead of the page's own code, so each Audio the
  // app creates is recorded. The subclass still plays real sound.
  await page.addInitScript(`
    window.sounds = [];
    window.controls = {};
    window.Audio = class extends Audio { constructor(url) { super(url); sounds.push(this); } };
    navigator.mediaSession.setActionHandler = (action, handler) => { controls[action] = handler; };
  `);
  await startAs(page, club, 'group');
  await page.getByTestId('MoreTab').click();
  await page.getByTestId('Podcast').click();
  return {
    // Gives file names without their path, so "…/welcome.mp3" becomes "welcome.mp3". An empty list
    // means silence.
    playing: () =>
      page.evaluate(() =>
        (window as unknown as Listener).sounds
          .filter(({ paused }) => !paused)
          .map(({ src }) => src.split('/').pop()),
      ),
    // An action for which the app has set no handler, or has cleared it with null, does nothing.
    system: (action: MediaSessionAction, seekTime?: number) =>
      page.evaluate((details) => (window as unknown as Listener).controls[details.action]?.(details), {
        action,
        seekTime,
      }),
  };
}

test('a member pages and filters episodes, and a late answer stays out of the next category', async ({
  page,
  club,
}) => {
  await club.fail({ path: '/member-podcasts', status: 500, times: 1 });
  await openPodcasts(page, club);
  await button(page, 'Try again').click();
  await expect(button(page, /^Pull up a chair/)).toContainText(
    /\d{1,2} [A-Z][a-z]{2} \d{4} \| 1 hour 15 minutes/,
  );
  await button(page, /^Pull up a chair/).hover();
  // Further episodes may load as the list scrolls, so the wheel is turned repeatedly. The short
  // limit of 500 ms brings on the next turn instead of waiting out the usual 25 seconds.
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(button(page, /^What is a Bonavit/)).toBeInViewport({ timeout: 500 });
  }).toPass();

  // Holds back the first category's answer for a second, so that the second category is chosen
  // while it is still under way.
  await club.fail({ path: '/member-podcasts', delayMs: 1000, times: 1 });
  const late = page.waitForResponse(/category=1/);
  await page.getByRole('radio', { name: 'Active lifestyle' }).click();
  await page.getByRole('radio', { name: 'Vittara' }).click();
  // The list is checked after the late answer has fully arrived; before that, it could not yet
  // have spoiled anything.
  await (await late).finished();
  await expect(page.getByTestId('EpisodeDetail')).toHaveText([
    /^Your first week/,
    /^A table/,
    /^Breakfast/,
    /^What is/,
  ]);

  await page.getByTestId('AboutPodcast').click();
  await button(page, /^Ollie/).click();
  await expect(shown(page, 'One stop early')).toBeVisible();
});

test('an episode plays, seeks, ends, obeys the system’s controls and stops on leaving', async ({
  page,
  club,
}) => {
  const { playing, system } = await openPodcasts(page, club);
  await button(page, /^Pull up a chair/).click();
  await page.getByRole('tab', { name: 'View transcript' }).click();
  await expect(shown(page, /the kettle is on/)).toBeVisible();
  expect(await playing()).toEqual([]);

  await playButton(page).click();
  const bar = page.getByTestId('PodcastPlayer').filter({ visible: true });
  // The two clocks run together in the text: one to nine seconds played, then the length of 24
  // seconds.
  await expect(bar).toContainText(/00:00:0[1-9]00:00:24/);
  await system('pause');
  await expect(playButton(page)).toHaveAccessibleName('Play');
  // Playback is paused, so the clock moves by seeking alone: 2 seconds, then 15 forward, makes 17.
  await system('seekto', 2);
  await system('seekforward');
  await expect(bar).toContainText('00:00:17');
  // Leaves one second to play, so the end comes quickly and the button turns back to Play.
  await bar.getByRole('slider').fill('23');
  await expect(bar).toContainText('00:00:23');
  await system('play');
  await expect(bar).toContainText('00:00:2400:00:24');
  await expect(playButton(page)).toHaveAccessibleName('Play');

  // It starts over, and goes on under another screen until that one's episode is played.
  await playButton(page).click();
  await page.getByRole('tab', { name: 'About' }).click();
  await page.getByRole('link', { name: 'Your first week' }).click();
  await expect(page.getByRole('heading', { name: 'Your first week' })).toBeVisible();
  expect(await playing()).toEqual(['welcome.mp3']);
  await playButton(page).click();
  await expect.poll(playing).toEqual(['first-week.mp3']);
  // Leaving stops this episode, and the one played earlier doesn't resume by itself.
  await back(page);
  await expect.poll(playing).toEqual([]);
  await playButton(page).click();
  await expect.poll(playing).toEqual(['welcome.mp3']);
  await back(page);
  await expect.poll(playing).toEqual([]);
});

test('sound that can’t be had is told and tried again; it stops when the member is signed out', async ({
  page,
  club,
}) => {
  const { playing } = await openPodcasts(page, club);
  await page.route('**/recordings/*', (route) => route.abort());
  await button(page, /^Pull up a chair/).click();
  await playButton(page).click();
  await expect(shown(page, /couldn’t play this episode/)).toBeVisible();
  await page.unroute('**/recordings/*');
  await playButton(page).click();
  await expect(page.getByTestId('PodcastPlayer')).toContainText(/00:00:0[1-9]/);

  // The request is refused and so is the renewal of the token, which leaves the session no way on
  // and signs the member out while the episode is playing.
  await club.fail(
    { path: '/member-podcasts/', status: 401 },
    { path: '/connect/token', status: 400, body: { error: 'invalid_grant' } },
  );
  await page.getByRole('link', { name: 'Your first week' }).click();
  await expect(page.getByTestId('LoginButton')).toBeVisible();
  expect(await playing()).toEqual([]);
});
