/*
 * Drives the Community tab in a browser while the club fixture records the app's requests and can
 * be told to refuse some of them. The first test walks through the guidelines and the welcome
 * itself; the others go through openCommunity, which marks the guidelines as shown, and most then
 * reach a post by searching for its title. Refusals are armed just before the press that sends the
 * request, and limited to one, so that the next try succeeds. Posts by another member are sent
 * with sendAs, without a second browser.
 */
import { button, expect, pressAgain, sendAs, startAs, test } from './club';
import { closeWelcome, firstPost, openCommunity, openPost, searchCommunity } from './community';

test('a first visit: the guidelines, a word about groups, and then both feeds', async ({ page, club }) => {
  await startAs(page, club, 'online');
  await expect(page.getByTestId('CommunityTab').first()).toBeVisible();
  // The feed may not be fetched before its tab is opened. This looks once, without polling, so it
  // has to come after the tab is visible, when the app has started.
  expect(await club.requests('/community-feed')).toEqual([]);
  await page.getByTestId('CommunityTab').first().click();
  await expect(page.getByText('Community guidelines').first()).toBeVisible();
  // The welcome has to wait until the guidelines are closed, so the two don't lie over each other.
  await expect(button(page, 'Go to the Community now')).toBeHidden();
  await page.getByRole('button', { name: /close/i }).last().click();
  await closeWelcome(page);
  await expect(firstPost(page)).toContainText('This week: cook once, eat three times');
  await expect(page.getByTestId('joinedGroup-night-shift')).toBeVisible();

  // The tab sends its request when it's clicked, so the refusal has to be in place before. With
  // times: 1 it's used up by that click, and the retry gets through.
  await club.fail({ method: 'GET', path: '/following', status: 500, times: 1 });
  await page.getByRole('tab', { name: 'Following' }).click();
  await button(page, 'Try again').click();
  await expect(firstPost(page)).toBeAttached();
  await button(page, 'Close this announcement').click();
  await expect(page.getByTestId('FollowingAnnouncement')).toBeHidden();

  // Following was the last tab open, yet after a reload the Community starts on All posts again.
  await page.reload();
  await page.getByTestId('CommunityTab').first().click();
  await expect(page.getByRole('tab', { name: 'All posts' })).toHaveAttribute('aria-selected', 'true');
  await searchCommunity(page, 'soup');
  await expect(page.getByText(/^\d+ Results for soup$/)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Following' })).toBeHidden();
  await page.getByTestId('CancelSearch').click();
  await expect(firstPost(page)).toContainText('This week: cook once, eat three times');
  await expect(page.getByTestId('CommunityDiscoverGroups')).toBeVisible();
});

test('500 posts deep, while another member posts, the feed draws no more than at the top', async ({
  page,
  club,
}) => {
  // Triples the test's time limit, since the scrolling below may by itself take up to 90 seconds
  // for one call.
  test.slow();
  await openCommunity(page, club);
  const feed = page.getByTestId('CommunityScrollView');
  // Counts how often the main feed was asked for, which stands for how many pages were read. The
  // Following feed's requests share the path and are left out.
  const pages = async () =>
    (await club.requests('/community-feed')).filter(({ path }) => !path.includes('following')).length;
  // One jump to the end isn't enough: the list grows with every page, so its end moves on. Each
  // poll jumps to the end as it is at that moment, until the count is reached.
  const scrollToPage = (count: number) =>
    expect
      .poll(
        async () => {
          await feed.evaluate((list) => {
            list.scrollTop = list.scrollHeight;
          });
          return pages();
        },
        { intervals: [50], timeout: 90_000 },
      )
      .toBeGreaterThanOrEqual(count);
  await scrollToPage(3);
  // Sent when three pages have been read and many are still to come, so the feed changes under a
  // reader who is in the middle of it.
  await sendAs(club, 'group', '/v2/posts', {
    title: 'Written meanwhile',
    text: 'It belongs on top, not in between',
  });
  await scrollToPage(52);
  // After 52 pages the list would hold hundreds of links if it kept its rows. Fewer than 30 means
  // that rows out of sight have left the DOM.
  expect(await feed.getByRole('link').count()).toBeLessThan(30);
  // Only rows near the current position are drawn, so this says that the new post wasn't slipped
  // in down here; it says nothing about the top.
  await expect(feed.getByText('Written meanwhile')).toHaveCount(0);
});

test('a long thread is read page by page, and liked', async ({ page, club }) => {
  await openCommunity(page, club);
  await openPost(page, 'Biscuits at the office');
  await expect(page.getByText('Help, please')).toBeVisible();
  // The header counts the whole thread, 7, while only 3 comments can be answered so far. The steps
  // below load the rest until the two numbers agree.
  await expect(page.getByTestId('NumberOfComments')).toHaveText('7');
  await expect(page.getByRole('link', { name: '@PriyaPlansAhead' })).toBeVisible();
  await expect(page.getByTestId('ReplyInteraction')).toHaveCount(3);

  await club.fail({ method: 'GET', path: '/comments', status: 500, times: 1 });
  await button(page, 'Load more comments').click();
  await button(page, 'Try again').click();
  await page.getByTestId('ReplyDropdownInteraction').click();
  await expect(page.getByText('This reply was deleted by the - Halvora team')).toBeVisible();
  await button(page, 'Load more replies').click();
  await expect(page.getByText('Wool bought.')).toBeVisible();
  await pressAgain(page, button(page, 'Load more comments'));
  await expect(page.getByTestId('ReplyInteraction')).toHaveCount(7);
  // The pattern fits both "Load more comments" and "Load more replies", so nothing of the thread
  // is left to fetch.
  await expect(page.getByRole('button', { name: /^Load more/ })).toHaveCount(0);

  await button(page, 'Like').first().click();
  // Without exact, longer texts containing the word would count too. A count of one shows that
  // only the pressed button changed.
  await expect(page.getByText('Liked', { exact: true })).toHaveCount(1);
  await page.getByTestId('PageHeaderOptionsButton').click();
  await expect(button(page, 'Block post')).toBeVisible();
  await expect(button(page, 'Report post')).toBeVisible();
  // A closed menu would pass this as well, so it comes after the two entries that prove the menu
  // is open.
  await expect(button(page, 'Delete')).toBeHidden();
});

test('a group’s post takes comments only after joining', async ({ page, club }) => {
  await openCommunity(page, club);
  await openPost(page, 'Forty lengths, one goggle');
  await expect(page.getByText('Join the Early swimmers group to comment, like or bookmark')).toBeVisible();
  await expect(page.getByTestId('CommentInteraction')).toBeDisabled();
  await expect(page.getByTestId('ReplyInteraction')).toBeDisabled();
  await page.getByTestId('CommunityDetailJoinGroup').click();
  await expect(page.getByTestId('CommentInteraction')).toBeEnabled();
  await page.getByTestId('PageHeaderBackButton').click();
  // The post was opened from search results, so going back leads to those. The search has to be
  // cancelled before the joined groups are there again.
  await page.getByTestId('CancelSearch').click();
  await expect(page.getByTestId('joinedGroup-early-swimmers')).toBeAttached();
});

test('one’s own post is deleted, and a refusal leaves it standing', async ({ page, club }) => {
  await openCommunity(page, club);
  await openPost(page, 'What I eat at three in the morning');
  // Runs from the post's menu to the confirmed deletion. It's called twice, and the second call
  // can only work if the refused first one left the post and its menu in place.
  const remove = async () => {
    await page.getByTestId('PageHeaderOptionsButton').click();
    await expect(page.getByTestId('EditPost')).toBeVisible();
    await button(page, 'Delete').click();
    await expect(page.getByText('Are you sure you want to delete this?')).toBeVisible();
    await button(page, 'OK').click();
  };
  await club.fail({ method: 'DELETE', path: '/posts', status: 500, times: 1 });
  await remove();
  await expect(page.getByText('Oh no, it’s not quite worked')).toBeVisible();
  await remove();
  await expect(page.getByTestId('PostAuthor')).toBeHidden();
  // openPost searched for this title, and with the post gone that search has nothing left to list.
  await expect(page.getByText(/^We're sorry we don't have any content/)).toBeVisible();
});

test('markup and odd links stay text', async ({ page, club }) => {
  // The last word has 42 letters with no place to break. If it ran out of its tile or the post,
  // the checks with ratio: 1 would fail, as they want the whole element inside the viewport.
  const title = `<img src=x onerror=alert(1)> Y${'e'.repeat(40)}s`;
  const text =
    '<a href="javascript:alert(1)">tap</a> [url=tel:999]me[/url] <@!1> &amp; <@!10101> www.example.org';
  await sendAs(club, 'group', '/v2/posts', { title, text });
  await openCommunity(page, club);
  const tile = page.getByTestId('CommunityScrollView').getByText(title);
  await tile.scrollIntoViewIfNeeded();
  await expect(tile).toBeInViewport({ ratio: 1 });
  await tile.click();
  const post = page.getByTestId('CommunityPostScrollView');
  await expect(post.getByText(title)).toBeInViewport({ ratio: 1 });
  // Of the two mentions only 10101 becomes a name; <@!1> stays as typed, and so do the tags and
  // the &amp;.
  await expect(post).toContainText(text.replace('<@!10101>', '@SoupSeasonSue'));
  // Given a list, toHaveText checks number and order too: exactly these three links, so neither
  // the <a> nor the [url] has become one.
  await expect(post.getByRole('link')).toHaveText([/GraceWalksOn/, '@SoupSeasonSue', 'www.example.org']);
});
