/*
 * Tests the community's routes through signed-in members of a freshly opened club. They cover
 * paging while posts come and go, refusals, blocks in every list that could show a writing, and
 * the happenings told about comments and mentions. Some tests also reach into the club's store, to
 * compare with the seeded posts, set up a following or listen to happenings.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { idOf } from '../../club/members';
import { openClub } from '../../testClub';

const [v1, v2] = ['/community/v1', '/community/v2'];
const draft = { title: 'My soup week', text: 'Seven soups in seven days', tags: [1] };

/**
 * Every test opens its own club, so what one writes or blocks doesn't reach another. Owen is
 * member 10002 and Grace 10001, ids that the tests below write out.
 */
async function openCommunity() {
  const club = openClub();
  const owen = await club.signIn('online.member@example.org');
  const grace = await club.signIn('group.member@example.org');
  const create = async (member: typeof owen, path: string, body: object) =>
    (await member.send('POST', `${v2}${path}`, body)).body.data;
  return { club, owen, grace, create };
}

const idsOf = ({ body }: { body: { data: { id: number }[] } }) => body.data.map(({ id }) => id);

// The second entry is the answer's field that holds the sort value. Sorting by id needs none, as
// the id is sent anyway.
for (const [sort, field] of [
  ['-id'],
  ['id'],
  ['-likesCount', 'likesCount'],
  ['-latestActivityDate', 'latestActivityDate'],
]) {
  test(`paging by "${sort}" meets every post once while others come and go`, async () => {
    const { club, owen, grace, create } = await openCommunity();
    // Taken before anything is written, so the posts that come and go can be told apart from those
    // that must be met.
    const seeded = club.store.state.community.posts.map(({ id }) => id);
    const met: number[] = [];
    for (let cursor = '', isFull = true; isFull; ) {
      // The extra post is there while the page is read and gone before the next. With a cursor
      // that counted positions, this would shift the pages and repeat or skip posts.
      const passing = await create(grace, '/posts', draft);
      const page = await owen.send('GET', `${v1}/profiles/me/community-feed?sort=${sort}&limit=60${cursor}`);
      await grace.send('DELETE', `${v1}/posts/${passing.id}`);
      const last = page.body.data.at(-1);
      met.push(...idsOf(page));
      // A page with fewer than 60 posts is the last.
      isFull = page.body.data.length === 60;
      cursor = `&sinceId=${last?.id}${field ? `&sinceSortFieldValue=${last?.[field]}` : ''}`;
    }
    // Makes sure that there are enough posts for many pages; with 501 there are nine.
    assert.ok(seeded.length > 500);
    // A post met twice or not at all makes the lists differ. The plain sort compares as text,
    // which matches the seeded order while all ids have the same number of digits.
    assert.deepEqual(met.filter((id) => seeded.includes(id)).sort(), seeded);
  });
}

test('nobody changes what isn’t theirs, writes in a group they haven’t joined, or blocks the staff', async () => {
  const { club, owen, grace, create } = await openCommunity();
  const moderator = await club.signIn('moderator@example.org');
  const post = await create(owen, '/posts', { ...draft, communityGroupId: 201 });
  const comment = await create(owen, '/comments', { discussionId: post.id, message: 'And a stew' });
  // The rows run in order on the same post and comment, so a deletion that wrongly went through
  // would also upset the rows after it. The last two are refused for their content with 400, not
  // for who sends them.
  for (const [member, method, path, body, status] of [
    [grace, 'PATCH', `${v2}/posts/${post.id}`, draft, 403],
    [moderator, 'DELETE', `${v1}/posts/${post.id}`, undefined, 403],
    [grace, 'PATCH', `${v2}/comments/${comment.id}`, { message: 'No' }, 403],
    [grace, 'DELETE', `${v1}/comments/${comment.id}`, undefined, 403],
    [grace, 'POST', `${v2}/comments`, { discussionId: post.id, message: 'Hello' }, 403],
    [grace, 'POST', `${v2}/posts`, { ...draft, communityGroupId: 201 }, 403],
    [grace, 'DELETE', `${v1}/profiles/10002/community-groups/201`, undefined, 403],
    [grace, 'POST', `${v1}/profile-blocks/${idOf('HalvoraTeam')}`, undefined, 403],
    [grace, 'POST', `${v2}/posts`, { ...draft, tags: [8] }, 400],
    [grace, 'POST', `${v2}/posts`, { ...draft, media: { content: 'https://example.org/a.png' } }, 400],
  ] as const) {
    assert.equal((await member.send(method, path, body)).status, status, `${method} ${path}`);
  }
});

for (const kind of ['writings', 'member']) {
  test(`blocked ${kind} leave every list`, async () => {
    const { club, owen, grace, create } = await openCommunity();
    // Owen follows Grace, or her post would be missing from the following feed from the start.
    club.store.state.community.following[10002] = ['10001'];
    // Grace's comment stands under Owen's own post, which stays visible after the blocks, so the
    // list of comments has to leave out the comment itself.
    const own = await create(owen, '/posts', draft);
    // The group is the one whose list is read below as "over-sixty".
    const post = await create(grace, '/posts', { ...draft, communityGroupId: 206 });
    const comment = await create(grace, '/comments', { discussionId: own.id, message: 'Lovely' });
    await owen.send('POST', `${v1}/profiles/me/bookmarks`, { subjectId: post.id, subjectKind: 4 });
    const lists = [
      `${v1}/profiles/me/community-feed`,
      `${v1}/profiles/me/community-feed/following`,
      `${v1}/profiles/10001/posts`,
      `${v1}/community-groups/over-sixty/posts`,
      `${v1}/posts/search?query=soup+week`,
      `${v1}/profiles/me/bookmarks`,
      `${v1}/posts?ids=${post.id}`,
      `${v2}/posts`,
      `${v2}/comments?discussionId=${own.id}`,
    ];
    const showing = async () => {
      const answers = await Promise.all(lists.map((list) => owen.send('GET', list)));
      // A list counts as showing when it holds either the post or the comment.
      return lists.filter((_, index) =>
        answers.map(idsOf)[index]?.some((id) => [post.id, comment.id].includes(Number(id))),
      );
    };
    // Without this check, a list that never held the writings would pass the one after the block.
    assert.deepEqual(await showing(), lists);
    const blocks =
      kind === 'member'
        ? ['profile-blocks/10001']
        : [`posts/${post.id}/blocks`, `comments/${comment.id}/blocks`];
    for (const path of blocks) await owen.send('POST', `${v1}/${path}`);
    assert.deepEqual(await showing(), []);
  });
}

test('comments and mentions are told, and an edit tells only who is new in it', async () => {
  const { club, owen, grace, create } = await openCommunity();
  const told: object[] = [];
  for (const name of ['commented', 'mentioned'] as const) {
    club.store.happenings.on(name, (happening: object) => told.push({ name, ...happening }));
  }
  // Grace is mentioned twice but told once, and Owen, who mentions himself, isn't told.
  const post = await create(owen, '/posts', { ...draft, text: 'Thanks <@!10001>, <@!10001> and <@!10002>' });
  // The edit keeps Grace and adds 10101, so only the latter is told.
  await owen.send('PATCH', `${v2}/posts/${post.id}`, { ...draft, text: 'Thanks <@!10001> and <@!10101>' });
  const comment = await create(grace, '/comments', { discussionId: post.id, message: 'Any time' });
  const reply = await create(owen, '/comments', {
    discussionId: post.id,
    parentId: comment.id,
    message: '<@!10102>',
  });

  const subject = { subjectId: String(post.id), subjectKind: 4, authorId: '10002', memberId: '10002' };
  const inReply = { commentId: String(reply.id), parentCommentId: String(comment.id), repliedToId: '10001' };
  // The order counts too: a reply is told as a comment before the mention in it. Later fields
  // replace earlier ones, so Grace's comment carries her id as the member while the author stays
  // Owen.
  assert.deepEqual(told, [
    { name: 'mentioned', ...subject, mentionedId: '10001' },
    { name: 'mentioned', ...subject, mentionedId: '10101' },
    { name: 'commented', ...subject, memberId: '10001', commentId: String(comment.id) },
    { name: 'commented', ...subject, ...inReply },
    { name: 'mentioned', ...subject, ...inReply, mentionedId: '10102' },
  ]);
});
