import type { Locator, Page } from '@playwright/test';
import { AwardMap } from '@/common/awards/awardCatalogue';
import { expect, pressAgain, sendAs, startAs, test } from './club';
import { openCommunity, openPost } from './community';
import { allowPush, tapPush, untilReachable } from './push';

const memberId = '10002';
const rows = (page: Page) => page.getByTestId(/^Notification\d+$/);
const unread = (page: Page, count: number) => page.getByText(`${count} unread notifications`);
const bell = (page: Page, count: number) =>
  page.getByRole('button', { name: `${count} unread notifications` });

async function slideAside(page: Page, index: number) {
  const box = await page.getByTestId(`Notification${index}`).boundingBox();
  const y = (box?.y ?? 0) + 30;
  await page.mouse.move(330, y);
  await page.mouse.down();
  await page.mouse.move(150, y, { steps: 6 });
  await expect(page.getByText('Mark as read')).toBeVisible();
  await page.mouse.up();
}

test('the list is read: a retry, sliding, a refusal, more, and all at once', async ({ page, club }) => {
  await page.setViewportSize({ width: 390, height: 1400 });
  await startAs(page, club, 'group');
  await expect(bell(page, 4)).toBeVisible();
  await club.fail({ method: 'GET', path: '/notifications', status: 500, times: 1 });
  await bell(page, 4).click();
  await page.getByRole('button', { name: /try again|retry/i }).click();
  const more = page.getByRole('button', { name: 'Load more' });
  await expect(more).toBeVisible();
  await expect(rows(page)).toHaveCount(10);
  await more.click();
  await expect(rows(page)).toHaveCount(11);
  await expect(more).toHaveCount(0);

  await slideAside(page, 0);
  await expect(unread(page, 3)).toBeVisible();
  await expect.poll(async () => (await club.requests('/notifications/')).at(-1)?.status).toBe(204);
  await club.fail({ method: 'PATCH', path: '/notifications/', status: 500, delayMs: 1000, times: 2 });
  await slideAside(page, 1);
  await expect(unread(page, 2)).toBeVisible();
  await expect(unread(page, 3)).toBeVisible();

  const markAll = page.getByRole('button', { name: 'Mark all as read' });
  await markAll.click();
  await expect(page.getByText("something's gone wrong")).toBeVisible();
  await pressAgain(page, markAll);
  await expect(unread(page, 0)).toBeVisible();
  await page.reload();
  await expect(bell(page, 0)).toBeVisible();
});

test('a push tapped in the background opens its subject, also from another tab or over a modal', async ({
  page,
  club,
}) => {
  await allowPush(page);
  await startAs(page, club, 'online');
  await untilReachable(club);
  await page.getByTestId('MoreTab').first().click();
  await club.control('POST', 'push', { memberId, type: 'AwardAchievedNotification' });
  await tapPush(page);
  const awards = page.getByRole('heading', { name: 'Awards' });
  await expect(awards).toBeInViewport();
  await page.goBack();
  await expect(page.getByTestId('SettingsButton')).toBeVisible();

  const reply = page.getByText('I have a spare nail');
  await club.control('POST', 'push', { memberId, type: 'MentionReplyNotification' });
  await tapPush(page);
  await expect(reply).toBeInViewport();
  await club.control('POST', 'push', { memberId, type: 'AwardAchievedNotification' });
  await tapPush(page);
  await expect(awards).toBeInViewport();
  await page.goBack();
  await expect(reply).toBeVisible();
});

test('a push leads over an open sheet, which comes back with its post; an open menu leaves “back” to other tabs', async ({
  page,
  club,
}) => {
  await allowPush(page);
  await openCommunity(page, club);
  await untilReachable(club);
  await openPost(page, 'What I eat at three in the morning');
  await page.getByTestId('PageHeaderOptionsButton').click();
  const sheet = page.getByRole('dialog', { name: 'More options' });
  await expect(sheet).toBeVisible();
  await club.control('POST', 'push', { memberId, type: 'AwardAchievedNotification' });
  await tapPush(page);
  await expect(page.getByRole('heading', { name: 'Awards' })).toBeInViewport();
  await expect(sheet).toBeHidden();
  await page.goBack();
  await expect(sheet).toBeVisible();
  await page.goBack();
  await expect(sheet).toBeHidden();
  await expect(page.getByTestId('PostAuthor')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('PostAuthor')).toBeHidden();

  await page.getByTestId('PlannerTab').filter({ visible: true }).click();
  await page.getByTestId('FloatingButton').click();
  await page.getByTestId('MoreTab').filter({ visible: true }).click();
  await page.getByTestId('SettingsButton').click();
  await expect(page.getByTestId('RestartJourneyButton')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('RestartJourneyButton')).toBeHidden();
});

test('a push leads over the live chat, which keeps what was typed', async ({ page, club }) => {
  await allowPush(page);
  await startAs(page, club, 'online');
  await untilReachable(club);
  await page.getByTestId('MoreTab').click();
  await page.getByTestId('ContactUsButton').click();
  await page.getByTestId('ContactUsChatButton').click();
  const entry = page.getByRole('dialog').getByRole('textbox');
  await entry.fill('My card has');
  await club.control('POST', 'push', { memberId, type: 'AwardAchievedNotification' });
  await tapPush(page);
  await expect(page.getByRole('heading', { name: 'Awards' })).toBeInViewport();
  await expect(entry).toBeHidden();
  await page.getByRole('button', { name: 'Open your live chat' }).click();
  await expect(entry).toHaveValue('My card has');
});

test('a push that starts the app lands on its reply, and is read', async ({ page, club }) => {
  await startAs(page, club, 'online');
  await expect(bell(page, 4)).toBeVisible();
  const data = await club.control('POST', 'push', { memberId, type: 'MentionReplyNotification' });
  await page.goto(`${club.app}/?push=${encodeURIComponent(JSON.stringify(data))}`);
  await expect(page.getByText('I have a spare nail')).toBeInViewport();
  await expect.poll(async () => (await club.requests('/notifications/')).at(-1)?.status).toBe(204);
  await page.goto(club.app);
  await expect(bell(page, 3)).toBeVisible();
});

test('a comment, a mention, a like and an award are told, and each leads to its subject', async ({
  page,
  club,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const text = 'A line of a long post.\n'.repeat(30);
  const { id } = await sendAs(club, 'online', '/v2/posts', { title: 'Marrow chutney', text });
  const write = (member: 'group' | 'online', message: string, parentId?: number) =>
    sendAs(club, member, '/v2/comments', { message, parentId, discussionId: id, discussionKind: 4 });
  const { id: first } = await write('group', 'Save me a jar');
  const { id: newer } = await write('online', 'Jars are ready');
  for (const day of ['Monday', 'Tuesday', 'Wednesday']) await write('online', `Stirred on ${day}`);
  await write('group', `A big one, <@!${memberId}>`, first);
  await write('online', text, newer);
  await sendAs(club, 'group', '/profiles/me/likes', { subjectId: String(id), subjectKind: 4 });
  await sendAs(club, 'online', '/v2/profiles/me/awards', { awardTypeId: AwardMap.NAVIGATION_KNOW_HOW });

  await startAs(page, club, 'online');
  await bell(page, 8).click();
  const follow = async (index: number, told: RegExp, subject: Locator, meanwhile?: () => Promise<void>) => {
    await page.getByTestId(`Notification${index}`).getByText(told).click();
    await meanwhile?.();
    await expect(subject).toBeInViewport();
    await page.goBack();
    await expect(unread(page, 4 + index)).toBeVisible();
  };
  await follow(3, /GraceWalksOn.*comment.*Marrow chutney/, page.getByText('Save me a jar'));
  // A long reply above the linked one comes late, and must not push it out of sight.
  await page.route(
    new RegExp(`/comments.*parentId=${newer}`),
    (route) => void setTimeout(() => route.continue().catch(() => undefined), 2500),
  );
  await follow(2, /mentioned you in a reply on Marrow chutney/, page.getByText('A big one,'), () =>
    expect(page.getByTestId('CommunityPostScrollView').getByText(/^A line of a long post/)).toHaveCount(2),
  );
  await follow(1, /liked your post Marrow chutney/, page.getByRole('heading', { name: 'Marrow chutney' }));
  await follow(0, /earned a new award/, page.getByRole('heading', { name: 'Awards' }));
});
