import { club, openAppAs, phone, settle, type TestApp } from '@tests/harness';
import { getMemberFollowers } from '@/common/interactions/followingActions';
import { getEntity } from '@/store/entities/entitiesReducer';
import {
  deleteComment,
  editCommunityComment,
  getDiscussionComments,
  getDiscussionCommentsForDeeplink,
} from './commentActions';
import { groupByNameSelector, memberCommunityGroupsSelector, postTagsSelector } from './communitySelectors';
import {
  getCommunityGroupPosts,
  getCommunityWithQuery,
  getFollowingPostsForMember,
  getNewsFeed,
  getPostsForMember,
  getTrendingPosts,
  refreshCommunityPosts,
} from './feedActions';
import {
  getCommunityGroups,
  getMemberCommunityGroups,
  joinCommunityGroup,
  leaveCommunityGroup,
} from './groupActions';
import { getCommunityTags, getCommunityUsernames } from './lookUpActions';
import {
  blockMember,
  blockPost,
  getAllBlockedMembers,
  getBlockedMember,
  reportMember,
  reportPost,
  unblockMember,
} from './moderationActions';
import {
  createCommunityPost,
  deletePost,
  editCommunityPost,
  getPostDetail,
  getRelatedPosts,
} from './postActions';
import {
  groupSortedCommunityPinnedPostSelector,
  sortedCommunityPinnedPostSelector,
  unjoinedGroupCommunityPostSelector,
} from './postSelectors';

const FEED = 'GET /profiles/10002/community-feed';
const draft = { title: 'My soup week', text: 'Seven soups in seven days', tags: ['3'] };

const seeded = (title: string) => {
  const post = club.state.community.posts.find((each) => each.title === title);
  if (!post) throw new Error(`No post "${title}"`);
  return post;
};
const shownBy = ({ store }: TestApp) =>
  sortedCommunityPinnedPostSelector(store.getState()).entityRefs.map(({ data }) => data?.title);
const listsHolding = ({ store }: TestApp, id: number) =>
  Object.entries(store.getState().collections).flatMap(([name, { refs }]) =>
    refs.some((ref) => ref?.id === id) ? [name] : [],
  );
const lastSent = (call = '') => club.requests(call).at(-1);

test.each([
  { query: { sort: '-likesCount', tags: 10 }, sort: '-likesCount', next: ['sinceId', 'sinceSortFieldValue'] },
  { query: { query: '', sort: 'id' }, sort: '-id', next: ['sinceId'] },
  { query: { query: 'soup', sort: '-likesCount' }, next: ['offset'] },
  { query: { query: 'a', sort: '-id', tags: 10 }, sort: '-id', tags: '1,3', next: ['offset'] },
])('$query asks for sort $sort and tags $tags, and goes on by $next', async ({ query, sort, tags, next }) => {
  const app = await openAppAs('online');
  await app.store.dispatch(getCommunityWithQuery({ query }));
  const first = shownBy(app);
  await app.store.dispatch(getCommunityWithQuery({ loadMore: true }));
  const sent = lastSent()?.query ?? {};
  expect([sent.sort, sent.tags]).toEqual([sort, tags]);
  expect(['sinceId', 'sinceSortFieldValue', 'offset'].filter((name) => name in sent)).toEqual(next);
  expect(shownBy(app).slice(0, first.length)).toEqual(first);
  expect(shownBy(app).length).toBeGreaterThan(first.length);
});

test('the feed comes back whole after a search, even one that answers late, with its pinned post once', async () => {
  const app = await openAppAs('online');
  await app.store.dispatch(getNewsFeed({ limit: 3 }));
  const arrive = club.delayOnce('GET /posts/search');
  const search = app.store.dispatch(getCommunityWithQuery({ query: { query: 'soup' } }));
  await app.store.dispatch(getCommunityWithQuery({ query: { query: '' }, loadMore: false }));
  await app.store.dispatch(getCommunityWithQuery({ loadMore: true }));
  arrive();
  await search;
  const pinned = 'This week: cook once, eat three times';
  expect(shownBy(app).slice(0, 2)).toEqual([pinned, 'Soup number forty']);
  expect(shownBy(app).lastIndexOf(pinned)).toBe(0);
  expect(shownBy(app)).toHaveLength(23);
});

test('a failed refresh is reported, not thrown, and spares the trending list', async () => {
  const app = await openAppAs('online');
  await Promise.all([app.store.dispatch(getNewsFeed()), app.store.dispatch(getTrendingPosts())]);
  club.answer(FEED, { status: 500 });
  await app.store.dispatch(refreshCommunityPosts());
  expect(listsHolding(app, seeded('Soup number forty').id)).toEqual(['trendingCommunityPosts[&-id]']);
  expect(JSON.stringify(phone.reports())).toContain('Error refreshing posts, Request failed');
});

test('a group shows its pinned post first to members, and five posts to others, whatever group is read since', async () => {
  const { store } = await openAppAs('online');
  await store.dispatch(getCommunityGroupPosts('batch-cooks', { includeCommunityGroupPinnedFirst: true }));
  await store.dispatch(getCommunityGroupPosts('batch-cooks'));
  await store.dispatch(getCommunityGroupPosts('night-shift'));
  const asked = [store.getState(), 'batch-cooks', '-id'] as const;
  expect(groupSortedCommunityPinnedPostSelector(...asked).entities[0]?.title).toMatch(/^Start here/);
  expect(unjoinedGroupCommunityPostSelector(...asked).entities).toHaveLength(5);
});

test.each([
  ['posts', 'GET /profiles/7/posts', (more?: boolean) => getPostsForMember(7, more)],
  ['followers', 'GET /profiles/7/followers', (more?: boolean) => getMemberFollowers(7, more)],
  ['comments', 'GET /comments', (more?: boolean) => getDiscussionComments(7, false, more)],
])(
  '%s that another screen shows outlive a failed reading, and all of them are read anew',
  async (_, call, read) => {
    const app = await openAppAs('online');
    const rows = Array.from({ length: 25 }, (_row, id) => ({ id, profileId: id, message: 'Hi' }));
    club.answer(call, ({ query: { limit, offset } }) => {
      const data = rows.slice(Number(offset), Number(offset) + Number(limit));
      return { body: { data, pagination: { total: rows.length } } };
    });
    const held = () => Object.values(app.store.getState().collections).map(({ refs }) => refs.length);
    await app.store.dispatch(read());
    await app.store.dispatch(read(true));
    expect(held()).toContain(20);

    club.answerOnce(call, { status: 500 });
    await expect(app.store.dispatch(read())).rejects.toThrow();
    expect(held()).toContain(20);
    await app.store.dispatch(read());
    expect(held()).toContain(20);
  },
);

test.each([
  ['deleted', deletePost, 'OwenInTheKitchen'],
  ['blocked', blockPost, 'SoupSeasonSue'],
])('a %s post leaves every list', async (_, remove, author) => {
  const app = await openAppAs('online');
  const post = seeded('Soup number forty');
  if (author === 'OwenInTheKitchen') post.authorId = app.memberId;
  club.state.community.following[app.memberId] = [post.authorId];
  for (const read of [
    getNewsFeed(),
    getTrendingPosts(),
    getFollowingPostsForMember(),
    getPostsForMember(post.authorId),
  ]) {
    await app.store.dispatch(read);
  }
  expect(listsHolding(app, post.id)).toHaveLength(4);
  await app.store.dispatch(remove(post.id));
  await settle();
  expect(listsHolding(app, post.id)).toEqual([]);
});

const photo = { data: 'data:image/png;base64,iVBORw0K' };
const sentPhoto = { media: { type: 0, content: 'iVBORw0K' } };

test.each([
  { change: 'kept', ofPost: {}, ofComment: {} },
  { change: 'replaced', ofPost: sentPhoto, ofComment: sentPhoto },
  { change: 'removed', ofPost: { deleteMedia: true }, ofComment: { deleteMedia: true } },
])(
  'an edit tells of a picture that is $change, and leaves the post in its group',
  async ({ change, ofPost, ofComment }) => {
    const { store, memberId } = await openAppAs('online');
    const { id, comments } = seeded('What I eat at three in the morning');
    const { entity: previousPost } = await store.dispatch(getPostDetail(id));
    const address = previousPost.media?.content ?? '';
    const images = { kept: [{ data: address }], replaced: [photo], removed: [] }[change];
    await store.dispatch(editCommunityPost({ ...draft, previousPost, images, communityGroupId: null }));
    expect(lastSent()?.body).toEqual({ ...draft, tags: [3], ...ofPost });
    const edited = getEntity(store.getState().entities, 'post', id);
    expect([edited?.tags, edited?.communityGroupId, Boolean(edited?.media)]).toEqual([
      [3],
      205,
      change !== 'removed',
    ]);

    const comment = Object.assign(comments[0] ?? { id: 0 }, { authorId: memberId });
    await store.dispatch(
      editCommunityComment(comment.id, previousPost.media, 'Hm', change === 'kept' ? [address] : images),
    );
    expect(lastSent()?.body).toEqual({ message: 'Hm', ...ofComment });
  },
);

test('a create that is answered with 201 has failed', async () => {
  const { store } = await openAppAs('online');
  club.answerOnce('POST /posts', { status: 201 });
  await expect(store.dispatch(createCommunityPost(draft))).rejects.toThrow('201');
});

test.each([
  { text: 'Grapes in a mug', outcome: 'gone', fewer: 1 },
  { text: 'Wool bought', outcome: 'gone', fewer: 0 },
  { text: 'I can only do scarves', outcome: 'a notice', fewer: 0 },
  { text: 'Moved the printer', outcome: 'refused', fewer: 0 },
])('deleting "$text": $outcome, $fewer fewer on the post', async ({ text, outcome, fewer }) => {
  const { store, memberId } = await openAppAs('online');
  const post = seeded('Biscuits at the office');
  const comment = post.comments.find((each) => each.text.startsWith(text));
  if (!comment) throw new Error('No such comment');
  if (outcome !== 'refused') comment.authorId = memberId;
  const { entity } = await store.dispatch(getPostDetail(post.id));
  const isReply = Boolean(comment.parentId);
  await store.dispatch(
    getDiscussionCommentsForDeeplink(comment.parentId ?? post.id, isReply, String(comment.id)),
  );

  expect(await store.dispatch(deleteComment(comment.id, post.id, isReply))).toBe(outcome !== 'refused');
  const { entities } = store.getState();
  const kept = getEntity(entities, 'comment', comment.id);
  expect(kept ? (kept.deletionInfo ? 'a notice' : 'refused') : 'gone').toBe(outcome);
  expect(getEntity(entities, 'post', post.id)?.commentsCount).toBe((entity.commentsCount ?? 0) - fewer);
});

test('joining and leaving move a group into and out of the strip; its count stops at 0', async () => {
  const { store } = await openAppAs('online');
  Object.assign(club.state.community.groups[3] ?? {}, { memberIds: [] });
  await store.dispatch(getCommunityGroups());
  const strip = () => memberCommunityGroupsSelector(store.getState()).map(({ id }) => id);
  await store.dispatch(joinCommunityGroup(204));
  expect(strip()).toEqual([-1, 201, 204, 205]);
  await store.dispatch(leaveCommunityGroup(204));
  await store.dispatch(leaveCommunityGroup(204));
  expect(strip()).toEqual([-1, 201, 205]);
  expect(getEntity(store.getState().entities, 'communityGroup', 204)?.membersCount).toBe(0);
});

test.each([
  ['online', [1]],
  ['moderator@example.org', [1, 2, 3]],
] as const)('%s gets the tags %j by one shared request, which a failure releases', async (member, ids) => {
  const { store } = await openAppAs(member);
  const data = [false, true, undefined].map((moderatorOnly, index) => ({
    id: index + 1,
    title: 'Tag',
    moderatorOnly,
  }));
  club.answer('GET /community-post-tags', { body: { data } });
  club.answerOnce('GET /community-post-tags', { status: 500 });
  await expect(store.dispatch(getCommunityTags())).rejects.toThrow();
  await Promise.all([store.dispatch(getCommunityTags()), store.dispatch(getCommunityTags())]);
  expect(club.calls()).toHaveLength(2);
  expect(postTagsSelector(store.getState()).map(({ id }) => id)).toEqual(ids);
});

test('mentions are looked up by name, and reports reach the moderators', async () => {
  const { store } = await openAppAs('online');
  expect((await getCommunityUsernames(store.dispatch, 'gentle'))[0]?.userName).toBe('GentleJean');
  expect(await getCommunityUsernames(store.dispatch, 'gentle&userName=a')).toEqual([]);

  const { id } = seeded('Belt news');
  await store.dispatch(getPostDetail(id));
  await store.dispatch(reportPost(id, 3));
  await store.dispatch(reportMember('10101', 255, 'Sells soup'));
  expect(getEntity(store.getState().entities, 'post', id)?.isReportedByCurrentUser).toBe(true);
  expect(club.state.community.reports.map(({ reportReason }) => reportReason)).toEqual([3, 255]);
});

test('a blocked member is listed until unblocked', async () => {
  const { store } = await openAppAs('online');
  await store.dispatch(blockMember('10001'));
  expect(await store.dispatch(getAllBlockedMembers())).toMatchObject({ data: [expect.anything()] });
  await expect(store.dispatch(getBlockedMember('10001'))).resolves.toHaveProperty('data');
  await store.dispatch(unblockMember('10001'));
  await expect(store.dispatch(getBlockedMember('10001'))).rejects.toThrow('404');
});

test('related posts and the member’s groups fill lists of their own', async () => {
  const { store, memberId } = await openAppAs('online');
  const idsIn = (list: string) => store.getState().collections[list]?.refs.map((ref) => ref?.id);
  const { posts, groups } = club.state.community;
  const id = posts.find(({ tags }) => tags.length > 1)?.id ?? 0;
  await store.dispatch(getRelatedPosts(id));
  expect(idsIn(`communityRelatedPosts[${id}]`)).toHaveLength(4);

  const joined = groups.filter(({ memberIds }) => memberIds.includes(memberId));
  await store.dispatch(getMemberCommunityGroups());
  expect(idsIn('communityMemberGroups')).toEqual(joined.map((group) => group.id));

  const byName = () => groupByNameSelector(store.getState(), joined[0]?.name);
  expect(byName()).toBeUndefined();
  await store.dispatch(getCommunityGroups());
  expect(byName()).toMatchObject({ id: joined[0]?.id });
});
