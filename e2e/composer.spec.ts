/*
 * Writes posts and comments through the composer and follows them to where they're read, also when
 * the service refuses a request or the group's page can't be read again. placePhoto and confirm
 * cover the file chooser and the closing dialog. In the test with two members, push is allowed
 * before the Community opens and is waited for before the comment is written, because the answer
 * has to reach the first member as a push message.
 */
import type { Locator, Page } from '@playwright/test';
import { button, expect, startAs, test, untilPressable } from './club';
import { openCommunity, openPost } from './community';
import { allowPush, tapPush, untilReachable } from './push';

async function placePhoto(page: Page, slot: string, picture: string) {
  // The wait starts before the click and is awaited only after it. Begun later, it could miss a
  // chooser that opens at once.
  const chooser = page.waitForEvent('filechooser');
  await button(page, slot).click();
  await (await chooser).setFiles(picture);
}

/**
 * Closes the dialog with this title and waits until it's gone, so that the next step doesn't meet
 * it still on screen.
 */
async function confirm(page: Page, title: string) {
  await expect(page.getByText(title, { exact: true })).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByText(title, { exact: true })).toHaveCount(0);
}

test('a post with a mention, tags and a then-and-now picture outlasts a refusal, and is edited', async ({
  page,
  club,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openCommunity(page, club);
  await page.getByTestId('PostButton').click();
  const [title, body, publish] = ['PostTitleField', 'PostBodyField', 'PublishPostButton'].map((id) =>
    page.getByTestId(id),
  ) as [Locator, Locator, Locator];
  // Five characters, one short of the minimum of 6.
  await title.fill('Hello');
  await publish.click();
  await expect(page.getByTestId('PostTitleError')).toContainText('at least 6 characters');

  await title.fill('My soup week');
  // The two spaces after "Thanks" are meant: the mention goes between them.
  await body.fill('Thanks  for the <b>soup</b> idea');
  await body.press('Home');
  // "Thanks " has 7 characters, so 7 presses from the start put the cursor between the two spaces.
  for (const _ of 'Thanks ') await body.press('ArrowRight');
  await body.pressSequentially('@Gentle');
  await button(page, 'GentleJean').click();
  // Types wherever the focus is, so picking a name must have returned it to the body. The expected
  // text has one space on either side of "again", so the cursor must also have moved past the
  // space that was already there.
  await page.keyboard.type('again ');
  const typed = 'Thanks @GentleJean again for the <b>soup</b> idea';
  await expect(body).toHaveValue(typed);

  await page.getByTestId('AddTagsButton').click();
  await page.getByTestId('CommunityTag1').click();
  await page.getByTestId('CloseTagsButton').click();
  await expect(page.getByTestId('AddTagsButton')).toContainText('(1 added)');

  await button(page, 'Add a photo').click();
  await page.getByRole('tab', { name: 'Then and now' }).click();
  // Next opens up only once both photos are in place; here there are none.
  await expect(button(page, 'Next')).toBeDisabled();
  await placePhoto(page, 'Add your then photo', 'services/media/pictures/tomato-soup.webp');
  await placePhoto(page, 'Add your now photo', 'services/media/pictures/overnight-oats.webp');
  // A blob: or data: source means that the previews come from the browser itself.
  await expect(
    page.getByLabel('Your then and now photos').locator('img[src^="blob:"], img[src^="data:"]'),
  ).toHaveCount(2);
  await button(page, 'Next').click();
  await expect(button(page, 'Change your photo')).toBeVisible();

  await club.fail({ method: 'POST', path: '/v2/posts', status: 500, times: 1 });
  await publish.click();
  await expect(page.getByText("something's gone wrong")).toBeVisible();
  await expect(body).toHaveValue(typed);
  await untilPressable(page);
  // Two quick clicks may send only one post. The statuses below prove it: the refused 500, then a
  // single 200.
  await publish.dblclick();
  await expect(page.getByText('Post created')).toBeVisible();
  const sent = (await club.requests('/v2/posts')).filter(({ method }) => method === 'POST');
  expect(sent.map(({ status }) => status)).toEqual([500, 200]);
  // The field shows a name, but the request carries the member's number in its place, with the <b>
  // left as typed text. toMatchObject lets the body hold further fields.
  expect(sent[1]?.body).toMatchObject({
    text: expect.stringMatching(/^Thanks <@!\d+> again for/),
    tags: [expect.any(Number)],
    media: { type: 0 },
  });
  await confirm(page, 'Post created');
  await expect(page.getByTestId('CommunityScrollView').getByText('My soup week')).toBeVisible();

  await openPost(page, 'My soup week');
  await expect(page.getByRole('link', { name: '@GentleJean' })).toBeVisible();
  await page.getByTestId('PageHeaderOptionsButton').click();
  await button(page, 'Edit').click();
  // The composer has to turn the number back into the name, so the member edits exactly what was
  // typed before.
  await expect(body).toHaveValue(typed);
  await body.fill(`${typed}, twice`);
  await publish.click();
  await confirm(page, 'Post edited');
  await expect(page.getByText('idea, twice').last()).toBeVisible();
  await expect(page.getByRole('link', { name: '@GentleJean' })).toBeVisible();
  const edit = (await club.requests('/v2/posts/')).find(({ method }) => method === 'PATCH');
  // The picture wasn't touched, so the edit sends no media. Without a PATCH the list would be
  // empty and fail here too.
  expect(Object.keys(edit?.body ?? {})).toEqual(['title', 'text', 'tags']);
});

test('two members talk: one mentions the other, who is notified and answers', async ({
  page,
  club,
  browser,
}) => {
  await allowPush(page);
  await openCommunity(page, club);
  await untilReachable(club);
  await openPost(page, 'Soup number forty');
  await page.getByTestId('CommentInteraction').click();
  // Lower case on purpose: the suggestions have to find GraceWalksOn all the same.
  await page.getByTestId('CommentBodyField').pressSequentially('Your kind of soup, @gracew');
  await button(page, 'GraceWalksOn').click();

  // Leaving a begun comment brings up a question. After "Yes" the comment is still unpublished,
  // and its text must have survived.
  await page.goBack();
  await expect(page.getByText('Save your comment?')).toBeVisible();
  await button(page, 'Yes').click();
  await page.getByTestId('PublishCommentButton').click();
  await confirm(page, 'Comment created');
  await expect(page.getByText('Your kind of soup,')).toBeVisible();

  // A page opened from the browser gets a context of its own, so the second member's login doesn't
  // replace the first one's.
  const grace = await browser.newPage({ viewport: page.viewportSize() });
  await startAs(grace, club, 'group');
  await button(grace, '5 unread notifications').click();
  await grace.getByText('OwenInTheKitchen mentioned you in a comment on Soup number forty').click();
  await expect(grace.getByText('Your kind of soup,')).toBeInViewport();
  await grace.getByTestId('ReplyInteraction').first().click();
  await expect(grace.getByText('Your reply to OwenInTheKitchen')).toBeVisible();
  await grace.getByTestId('CommentBodyField').fill('Already on the stove!');
  await grace.getByTestId('PublishCommentButton').click();
  await confirm(grace, 'Reply created');
  await grace.close();

  // Back with the first member: the message names the post, and tapping it must lead right to the
  // answer.
  expect(await tapPush(page)).toContain('Soup number forty');
  await expect(page.getByText('Already on the stove!').last()).toBeInViewport();
});

test('a post written on a group’s page shows there, also when the page can’t be read anew at once', async ({
  page,
  club,
}) => {
  await openCommunity(page, club);
  await page.getByTestId('joinedGroup-night-shift').click();
  await expect(page.getByTestId('GroupPost1')).toBeVisible();
  // Another screen's button of the same name may still be in the DOM, and a click on two matches
  // would fail.
  await page.getByTestId('PostButton').filter({ visible: true }).click();
  await page.getByTestId('PostTitleField').fill('Flask reviews');
  await page.getByTestId('PostBodyField').fill('Which one stays hot until four?');
  // Armed after the group's posts were first read, so it hits the reading that follows publishing.
  // The POST itself gets through.
  await club.fail({ method: 'GET', path: '/night-shift/posts', status: 500, times: 1 });
  await page.getByTestId('PublishPostButton').click();
  await confirm(page, 'Post created');
  await button(page, 'Try again').click();
  await page
    .getByTestId(/^GroupPost/)
    .getByText('Flask reviews')
    .click();
  await expect(page.getByTestId('CommunityPostScrollView')).toContainText(/Night shift.*until four\?/);
});
