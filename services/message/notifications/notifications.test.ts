/*
 * Lets two members act on one post and an award be granted, then reads what the post's author was
 * told and checks that the other member cannot mark it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { grantAward } from '../../community/awards/grant';
import { openClub } from '../../testClub';

test('what happens is told once, to those whom it concerns, and only they can mark it', async () => {
  const club = openClub();
  const grace = await club.signIn('group.member@example.org');
  const owen = await club.signIn('online.member@example.org');
  const { id } = club.store.state.community.posts.find(({ title }) => title === 'Belt news') ?? {};
  // Seeded notices have ids up to this count, so a higher id was raised by the test.
  const seeded = club.store.state.message.notifications.length;
  const comment = (message: string) =>
    owen.send('POST', '/community/v2/comments', { message, discussionId: id, discussionKind: 4 });
  const like = (member: typeof owen) =>
    member.send('POST', '/community/v1/profiles/me/likes', { subjectId: String(id), subjectKind: 4 });

  await comment('Well done');
  // Mentions the post's author, who gets MentionComment for it in place of a second
  // CommentCreated.
  await comment('Well done, <@!10001>');
  // Grace wrote the post, so her own like tells her nothing; Owen's second like adds no second
  // notice.
  await like(grace);
  await like(owen);
  await owen.send('DELETE', `/community/v1/profiles/me/likes/${id}`);
  await like(owen);
  grantAward(club.store, '10001', 9);

  const { data } = (await grace.send('GET', '/message/v1/notifications')).body;
  const raised = (data.notifications as { id: string; _type: string }[]).filter(
    (held) => Number(held.id) > seeded,
  );
  assert.deepEqual(
    raised.map(({ _type }) => _type.replace('Notification', '')),
    ['AwardAchieved', 'PostLiked', 'MentionComment', 'CommentCreated'],
  );
  assert.equal(data.totalUnread, 8);
  const path = `/message/v1/notifications/${raised[0]?.id}`;
  assert.equal((await owen.send('PATCH', path, { isRead: true })).status, 404);
});
