/*
 * Follows members through profiles, blocking, a group, bookmarks and notifications, and checks
 * that the page reports a change once the service has taken it. The helpers build on one another:
 * openOwnProfile signs in, openEditor and openProfileOf go on from there, and blockMember starts
 * from openProfileOf. Since covered pages stay in the document, many lookups take the last visible
 * match. Failures are set up ahead of the click that should meet them, and mostly strike once, so
 * that the same button can then be tried again.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { idOf } from '../services/club/members';
import { button, type Club, expect, pressAgain, sendAs, startAs, test } from './club';
import { openCommunity, openPost } from './community';
import { pick } from './weighIn';

/** Pages lower in the stack stay in the document. */
const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true }).last();

async function openOwnProfile(page: Page, club: Club) {
  await startAs(page, club, 'online');
  await page.getByTestId('ProfileAvatar').click();
  await expect(page.getByTestId('ProfileUsername')).toHaveText('OwenInTheKitchen');
}

async function openEditor(page: Page, club: Club) {
  await openOwnProfile(page, club);
  await page.getByTestId('PageHeaderEditUserProfileButton').click();
  await page.getByTestId('EditUsernameBioButton').click();
}

/** Through the list of those whom the member follows, to the top of which the service puts them. */
async function openProfileOf(page: Page, club: Club, userName: string) {
  // Sent before the browser signs in, so the list holds this member when it is first read. It also
  // means that the profile's button starts out as Unfollow.
  await sendAs(club, 'online', `/profiles/${idOf(userName)}/follow`);
  await openOwnProfile(page, club);
  await page.getByTestId('MyFollowingTab').click();
  await page.getByRole('link', { name: userName }).click();
  await expect(shown(page, 'ProfileUsername')).toHaveText(userName);
}

test('a member unfollows and follows from a profile, and the own one under it keeps its content', async ({
  page,
  club,
}) => {
  await openProfileOf(page, club, 'MarcusMeasures');
  await shown(page, 'MyFollowersTab').click();
  await expect(page.getByText('MarcusMeasures hasn’t shared this info.')).toBeVisible();

  const follow = shown(page, 'ProfileFollowButton');
  await follow.click();
  await expect(follow).toHaveText('Follow');
  // Waits for the first change to settle, so that the double click meets an idle button.
  await expect(follow).toHaveAttribute('aria-busy', 'false');
  // Two quick clicks must count as one. If both took effect, the member would be followed and at
  // once unfollowed, and the log would hold a second unfollow.
  await follow.dblclick();
  await expect(follow).toHaveText('Unfollow');
  expect(await club.requests('/unfollow')).toHaveLength(1);

  await shown(page, 'PageHeaderBackButton').click();
  await expect(page.getByTestId('ProfileUsername')).toHaveText('OwenInTheKitchen');
  // The list under the profile has kept its place and shows the member as followed again.
  await expect(page.getByTestId('unfollow-MarcusMeasures')).toBeInViewport();
  await expect(page.getByText(/^You follow \d+ people$/)).toBeVisible();
});

test('the biography is called updated only once it is; a cover is chosen', async ({ page, club }) => {
  await openEditor(page, club);
  await page.getByTestId('EditBiographyField').fill('Hello');
  // Fails the first save alone; the next one goes through without club.heal.
  await club.fail({ method: 'PATCH', path: '/profiles/', status: 500, times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByText(/not quite worked/)).toBeVisible();
  await expect(page.getByText('Profile updated')).toBeHidden();

  await button(page, 'Edit cover photo.').click();
  await page.getByLabel('Select cover photo 6').click();
  // The cover chooser lies over the editor, and each has a Save button; the last one belongs to
  // the chooser.
  await button(page, 'Save').last().click();
  await expect(page.getByLabel('Select cover photo 6')).toBeHidden();

  await pressAgain(page, button(page, 'Save'));
  await expect(page.getByText('Profile updated')).toBeVisible();
  await button(page, 'Continue').click();
  // The text was typed before the failed save and not again, so it survived both the failure and
  // the choice of a cover.
  await expect(page.getByTestId('ProfileBiography')).toHaveText('Hello');
  await expect(page.locator('img[src*="cover-harbour"]')).toHaveCount(1);
});

/**
 * Two ways to enlarge the photo and bring its upper left corner into the area, given the area's
 * middle. The keys end up in the titles of the tests.
 */
const zooms = {
  'a mouse': async (page: Page, x: number, y: number) => {
    await page.mouse.move(x, y);
    await page.mouse.wheel(0, -700);
    // This matrix is the untouched state. Dragging waits until the photo has really been enlarged.
    await expect(page.getByLabel('Current profile image').locator('> div').first()).not.toHaveCSS(
      'transform',
      'matrix(1, 0, 0, 1, 0, 0)',
    );
    // Each drag pulls the photo 200 pixels right and down, 600 in all, which uncovers its upper
    // left part.
    for (const _ of [1, 2, 3]) {
      await page.mouse.move(x - 80, y - 80);
      await page.mouse.down();
      await page.mouse.move(x + 120, y + 120, { steps: 10 });
      await page.mouse.up();
    }
  },
  fingers: async (page: Page, x: number, y: number) => {
    // Playwright's own touchscreen can tap but not pinch, so the touches go through Chromium's
    // debugging protocol.
    const screen = await page.context().newCDPSession(page);
    // Asks for the fingers' positions at steps 0 to 10: step 0 puts them down, the others move
    // them. The index serves as the touch's id, by which the browser follows one finger from step
    // to step. The empty list at the end lifts them.
    const gesture = async (fingersAt: (step: number) => { x: number; y: number }[]) => {
      for (let step = 0; step <= 10; step += 1) {
        const touchPoints = fingersAt(step).map((finger, id) => ({ ...finger, id }));
        await screen.send('Input.dispatchTouchEvent', {
          type: step ? 'touchMove' : 'touchStart',
          touchPoints,
        });
      }
      await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    };
    // The fingers start 30 pixels either side of the middle and end 150 either side, so their
    // distance grows from 60 to 300 pixels.
    await gesture((step) => [-1, 1].map((side) => ({ x: x + side * (30 + step * 12), y })));
    // One finger then drags from 100 pixels before the middle to 150 beyond it, 250 pixels each
    // time in both directions.
    for (const _ of [1, 2, 3]) await gesture((step) => [{ x: x - 100 + step * 25, y: y - 100 + step * 25 }]);
  },
};

for (const [hand, zoomToTopLeft] of Object.entries(zooms)) {
  test(`the avatar is the part of the photo chosen with ${hand}`, async ({ page, club }) => {
    const patch = (side: number, background: string) => ({
      create: { width: side, height: side, channels: 3 as const, background },
    });
    // A blue square of 800 pixels whose upper left quarter is red. The saved part can be wholly
    // red only if the photo was enlarged at least twofold and moved into that corner.
    const redCorner = await sharp(patch(800, 'blue'))
      .composite([{ input: patch(400, 'red'), left: 0, top: 0 }])
      .png()
      .toBuffer();

    await openEditor(page, club);
    await button(page, 'Edit profile picture').click();
    // The wait starts before the click, or the chooser could open unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByText('Pictures').click();
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: redCorner });
    const area = page.getByLabel('Current profile image');
    // The chosen photo must have replaced the old picture before any gesture begins.
    await expect(area.locator('img')).toHaveAttribute('src', /^(blob|data):/);
    await area.hover();
    // Half the width serves for both directions, as the area is taken to be square.
    const { x = 0, y = 0, width = 0 } = (await area.boundingBox()) ?? {};
    await zoomToTopLeft(page, x + width / 2, y + width / 2);

    const upload = page.waitForRequest((request) => request.method() === 'PUT');
    await button(page, 'Save').last().click();
    // Examines the picture that was sent, not what the screen shows: the avatar travels as base64
    // within the JSON body.
    const picture = sharp(Buffer.from((await upload).postDataJSON().avatar, 'base64'));
    expect(await picture.metadata()).toMatchObject({ width: 1000, height: 1000 });
    const [red, , blue] = (await picture.stats()).channels;
    // The darkest red and the strongest blue speak for every pixel. A single blue one would bring
    // red down to 0 and blue up to 255. The margins allow for slight shifts of colour.
    expect(red?.min).toBeGreaterThan(240);
    expect(blue?.max).toBeLessThan(15);
    await expect(area).toBeHidden();
    // The page now shows the copy that the service keeps, no longer the local blob.
    await expect(page.getByLabel('Profile picture', { exact: true }).last().locator('img')).toHaveAttribute(
      'src',
      /uploads/,
    );
  });
}

/**
 * Stops after the confirmation and leaves the outcome to the caller, because the service may
 * accept or refuse the block.
 */
async function blockMember(page: Page, club: Club, userName: string) {
  await openProfileOf(page, club, userName);
  await page.getByTestId('PageHeaderOptionsButton').click();
  await page.getByTestId('BlockInteraction').click();
  await expect(page.getByText('Are you sure you’d like to block this member?')).toBeVisible();
  await button(page, 'Block').click();
  await page.getByTestId('ConfirmAlert').click();
}

test('a blocked member leaves the lists', async ({ page, club }) => {
  await blockMember(page, club, 'GentleJean');
  await expect(page.getByText('This member has been blocked')).toBeVisible();
  await button(page, 'OK, thanks').click();
  await page.getByTestId('ProfileAvatar').click();
  await page.getByTestId('MyFollowingTab').click();
  // Some member must be listed first; on a list still loading, the absence below would prove
  // nothing.
  await expect(page.getByTestId('FollowerTile').first()).toBeVisible();
  await expect(page.getByRole('link', { name: 'GentleJean' })).toBeHidden();
});

test('staff can’t be blocked, and nobody is told that they were', async ({ page, club }) => {
  await blockMember(page, club, 'HalvoraTeam');
  await expect(page.getByText("Halvora staff can't be blocked")).toBeVisible();
  await expect(page.getByText('This member has been blocked')).toBeHidden();
  // The refusal closes the question and leaves Block usable, instead of a page stuck halfway.
  await expect(page.getByTestId('ConfirmAlert')).toHaveCount(0);
  await expect(button(page, 'Block')).toBeEnabled();
});

test('a group shows five posts until it is joined, and five again once it is left', async ({
  page,
  club,
}) => {
  await openCommunity(page, club);
  await page.getByTestId('CommunityDiscoverGroups').click();
  await page.getByTestId('discoverGroup-first-steps').click();
  const count = page.getByText(/^\d+\+ members$/).filter({ visible: true });
  const posts = page.getByTestId(/^GroupPost/);
  await expect(posts.first()).toBeVisible();
  await expect(count).toHaveText('100+ members');

  // The first attempt to join fails, and the second goes through.
  await club.fail({ method: 'POST', path: '/community-groups/', status: 500, times: 1 });
  await page.getByTestId('CommunityJoinGroup').click();
  await expect(page.getByText(/not quite worked/)).toBeVisible();
  await pressAgain(page, page.getByTestId('CommunityJoinGroup'));
  await expect(count).toHaveText('150+ members');
  await expect(page.getByText('Most recent').last()).toBeVisible();
  await expect(shown(page, 'PostButton')).toBeVisible();

  // Scrolls until the post at this position is in the document. Looking for just 200 ms each time
  // keeps the wheel turning while more posts load.
  const reach = (position: number) =>
    expect(async () => {
      await page.mouse.move(200, 500);
      await page.mouse.wheel(0, 400);
      await expect(page.getByTestId(`GroupPost${position}`)).toBeAttached({ timeout: 200 });
    }).toPass();
  await reach(6);

  await shown(page, 'PageHeaderOptionsButton').click();
  await page.getByTestId('CommunityGroupLeave').click();
  await expect(count).toHaveText('100+ members');
  // The fifth post is reached first, so that the missing sixth means the limit is back and not
  // that the list is still loading.
  await reach(5);
  await expect(page.getByTestId('GroupPost6')).toHaveCount(0);
});

test('a post is bookmarked, then reported and blocked, and leaves the bookmarks with the feed', async ({
  page,
  club,
}) => {
  const title = 'Biscuits at the office';
  await openCommunity(page, club);
  await openPost(page, title);
  await shown(page, 'BookmarkInteraction').click();
  await shown(page, 'PageHeaderBackButton').click();
  await page.getByTestId('MoreTab').click();
  await page.getByTestId('BookmarksButton').click();
  await page.getByRole('link', { name: title }).click();

  await shown(page, 'PageHeaderOptionsButton').click();
  await page.getByTestId('ReportInteraction').click();
  await page.getByText('Self-promotion').click();
  await button(page, 'Report and block').click();
  await page.getByTestId('ConfirmAlert').click();
  await expect(page.getByText('This post has been reported and blocked')).toBeVisible();
  await button(page, 'OK, thanks').click();

  await page.getByTestId('BookmarksButton').click();
  // Another bookmark shows that the list has loaded, which gives the missing title its meaning.
  await expect(page.getByRole('link', { name: 'Food guides' })).toBeVisible();
  await expect(page.getByText(title, { exact: true })).toHaveCount(0);
});

test('blocking the post that a push has opened closes it, and reads the notifications anew', async ({
  page,
  club,
}) => {
  await startAs(page, club, 'online');
  const bell = page.getByRole('button', { name: /^\d+ unread notifications$/ });
  await expect(bell).toBeVisible();
  const push = await club.control('POST', 'push', { memberId: '10002', type: 'MentionReplyNotification' });
  // The push is handed over in the address as encoded JSON. This loads the app afresh, so the
  // member has to be still signed in.
  await page.goto(`${club.app}/?push=${encodeURIComponent(JSON.stringify(push))}`);
  await expect(page.getByText('I have a spare nail')).toBeVisible();
  await shown(page, 'PageHeaderOptionsButton').click();
  await page.getByTestId('BlockInteraction').click();
  await button(page, 'Block').click();
  await page.getByTestId('ConfirmAlert').click();
  await expect(page.getByText('This post has been blocked')).toBeVisible();

  // Empties the log of requests, so that a read of the notifications found below must have come
  // after the post was closed.
  await club.control('DELETE', 'requests');
  await button(page, 'OK, thanks').click();
  await expect(page.getByText('I have a spare nail')).toHaveCount(0);
  await expect(bell).toBeVisible();
  // Polled, because the new read may start a little after the post has gone.
  await expect.poll(() => club.requests('/notifications?')).not.toEqual([]);
});

test('the start weight can be changed until the first weigh-in', async ({ page, club }) => {
  await startAs(page, club, 'first.weigh.in@example.org');
  await page.getByTestId('ProfileAvatar').click();
  await page.getByTestId('PageHeaderEditUserProfileButton').click();
  await page.getByRole('button', { name: /start weight/ }).click();
  await expect(page.getByText('What was your starting weight?')).toBeVisible();
  await button(page, 'Edit your start weight').last().click();
  await pick(page, '14', '2.0');
  await button(page, 'Save').click();
  // Accepts "stone" or "stones", with or without a comma, so the wording may vary but not the
  // numbers.
  await expect(
    page.getByTestId('WeightProgress').getByLabel(/^Start weight, 14 ?stones?,? 2 ?pounds/),
  ).toBeVisible();
});

test('the own profile is previewed as others see it, and leads nowhere', async ({ page, club }) => {
  await openOwnProfile(page, club);
  await page.getByTestId('PageHeaderEditUserProfileButton').click();
  await page.getByRole('button', { name: /Privacy settings/ }).click();
  await page.getByTestId('ProfilePreviewButton').click();
  await expect(page.getByRole('heading', { name: 'Preview' })).toBeVisible();
  await expect(shown(page, 'ProfileUsername')).toHaveText('OwenInTheKitchen');
  // The button is shown as others would see it, but a click brings the notice instead of a change.
  await shown(page, 'ProfileFollowButton').click();
  await expect(page.getByText('This link doesn’t work in preview mode.')).toBeVisible();
});
