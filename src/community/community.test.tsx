import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { collectEvents } from '@tests/analytics';
import { club, openAppAs, phone, type Reply, settle } from '@tests/harness';
import { setGuidelinesShown } from '@/auth/session/communityGuidelinesPreference';
import { toggleInteraction } from '@/common/interactions/toggleInteraction';
import * as footer from '@/common/tiles/posts/SocialFooter';
import { addEntities } from '@/store/entities/entityActions';
import { createCommunityComment, showNewComment } from './api/commentActions';
import { getFollowingPostsForMember, refreshCommunityPosts } from './api/feedActions';
import { createCommunityPost, getPostDetail } from './api/postActions';
import { CommunityDetailContainer } from './detail/CommunityDetailContainer';
import { CommunityOverviewContainer } from './feed/CommunityOverviewContainer';
import { CommunityInteractionContainer, type OptionsProps } from './options/CommunityInteractionContainer';

const thread = () => {
  const post = club.state.community.posts.find(({ title }) => title === 'Biscuits at the office');
  if (!post) throw new Error('The long thread is not seeded');
  const idOf = (start: string) => post.comments.find(({ text }) => text.startsWith(start))?.id ?? 0;
  return { article: { id: post.id }, post, idOf };
};
const press = async (name: string) => {
  fireEvent.press(screen.getAllByRole('button', { name })[0] as never);
  await settle();
};

const openTab = async () => {
  const app = await openAppAs('online');
  await setGuidelinesShown();
  await app.showScreen(CommunityOverviewContainer, {});
  return app;
};

test('a like draws one tile of the feed', async () => {
  const drawn = jest.spyOn(footer, 'SocialFooter');
  const { store } = await openTab();
  expect(drawn.mock.calls.length).toBeGreaterThan(1);
  drawn.mockClear();
  const targetId = String(club.state.community.posts.at(-1)?.id);
  await act(() =>
    store.dispatch(toggleInteraction({ interactionType: 'likes', targetId, targetType: 4 }, true)),
  );
  expect(drawn).toHaveBeenCalledTimes(1);
  drawn.mockRestore();
});

test.each<[string, Reply]>([
  ['/community-groups', { status: 500 }],
  ['/community-groups', 'hangs'],
  ['/community-feed/following', { status: 500 }],
  ['/community-feed/following', 'hangs'],
])('the posts come page after page while %s is answered %j', async (path, reply) => {
  const app = await openAppAs('online');
  await setGuidelinesShown();
  club.answer(`GET ${path}`, reply);
  await app.showScreen(CommunityOverviewContainer, {});
  expect(screen.queryByText('Try again')).toBeNull();
  club.forgetRequests();
  fireEvent(screen.getByTestId('CommunityScrollView'), 'momentumScrollBegin');
  fireEvent(screen.getByTestId('CommunityScrollView'), 'endReached');
  await settle();
  expect(club.calls()).toEqual(['GET /community/v1/profiles/10002/community-feed']);
});

test('after a failure, “Try again” also brings the groups', async () => {
  const app = await openAppAs('online');
  await setGuidelinesShown();
  club.answer('GET ', { status: 500 });
  await app.showScreen(CommunityOverviewContainer, {});
  club.heal();
  await press('Try again');
  expect(screen.queryAllByLabelText(/ group$/).length).toBeGreaterThan(0);
});

test('a word that was typed but not searched for leaves the tabs alone', async () => {
  await openTab();
  fireEvent.changeText(screen.getByTestId('CommunitySearchField'), 'soup');
  fireEvent.press(screen.getByTestId('CommunityFollowersTab'));
  await settle();
  expect(screen.getByTestId('CommunityFollowersTab')).toBeSelected();
  expect(club.requests('GET /posts/search')).toEqual([]);
});

test('a search goes on when other screens have both feeds read anew', async () => {
  const { store } = await openTab();
  fireEvent.changeText(screen.getByTestId('CommunitySearchField'), 'soup');
  fireEvent(screen.getByTestId('CommunitySearchField'), 'submitEditing');
  await settle();
  fireEvent.changeText(screen.getByTestId('CommunitySearchField'), 'soup or bread');
  await act(() => Promise.all([getFollowingPostsForMember(), refreshCommunityPosts()].map(store.dispatch)));
  expect(screen.getByText(/Results for soup$/)).toBeTruthy();
  expect(screen.queryByTestId('CommunityFollowersTab')).toBeNull();
});

test('a feed that another screen has emptied and failed to refill offers a retry', async () => {
  const { store } = await openTab();
  club.answerOnce('GET /profiles/10002/community-feed', { status: 500 });
  await act(() => store.dispatch(refreshCommunityPosts()));
  await press('Try again');
  expect(screen.getByText('Soup number forty')).toBeTruthy();
});

test.each([
  { events: [], texts: [/^Welcome to our community groups/] },
  { events: [9], texts: [/^Welcome to our community groups/, /^Based on your profile/] },
  { events: [8, 9], texts: [] },
])('with the events $events the first visit says $texts', async ({ events, texts }) => {
  club.state.community.profiles[10002]?.userEvents.push(
    ...events.map((userEventType) => ({ userEventType })),
  );
  await openTab();
  const said = [/^Welcome to our community groups/, /^Based on your profile/].filter((text) =>
    screen.queryByText(text),
  );
  expect(said).toEqual(texts);
});

const openFromNotification = async (commentId: number, parentCommentId?: number) => {
  const app = await openAppAs('online');
  const { article } = thread();
  const notification = { commentId, parentCommentId };
  app.store.dispatch(addEntities({ notification: { n1: notification } } as never));
  await app.showScreen(CommunityDetailContainer, { article, notificationId: 'n1', isModal: true });
};

test('a notification opens the thread at its reply, from where it is read both ways', async () => {
  const { idOf } = thread();
  await openFromNotification(idOf('I will take a blue'), idOf('I knit'));
  expect(screen.getByText(/^I will take a blue/)).toBeTruthy();
  expect(screen.queryByText(/^A scarf is about/)).toBeNull();

  await press('Load older replies');
  await press('Load newer replies');
  await press('Load more comments');
  for (const text of [/^A scarf is about/, /^I will take a blue/, /^Wool bought/, /^Grapes in a mug/]) {
    expect(screen.getAllByText(text)).toHaveLength(1);
  }
});

test('around a late reply, a thread whose replies are all older offers them', async () => {
  const { post, idOf } = thread();
  const late = { ...post.comments[0], id: 999_999, parentId: idOf('Grapes'), text: 'Mine has a lid' };
  post.comments.push(late as (typeof post.comments)[number]);
  await openFromNotification(late.id, late.parentId);
  expect(screen.getByText('Mine has a lid')).toBeTruthy();
  expect(screen.queryByText(/^Wool bought/)).toBeNull();

  await press('Load older replies');
  expect(screen.getByText(/^Wool bought/)).toBeTruthy();
  expect(screen.getByText('Load older replies')).toBeTruthy();
  expect(screen.queryByText('Load newer replies')).toBeNull();
});

test('where the latest comment has gone, its notification leads to the others', async () => {
  await openFromNotification(999_999);
  await press('Load more comments');
  expect(screen.getByText(/^Following, because/)).toBeTruthy();
});

test('a new reply shows at once, and the replies still to be loaded come once each before it', async () => {
  const app = await openAppAs('online');
  const { article, post, idOf } = thread();
  post.comments = post.comments.filter(({ id, parentId }) => [id, parentId].includes(idOf('I knit')));
  await app.showScreen(CommunityDetailContainer, { article });
  await press('Show replies');
  await act(async () => {
    const { data } = await app.store.dispatch(
      createCommunityComment(post.id, post.title, 4, 'Mine', idOf('I knit')),
    );
    app.store.dispatch(showNewComment(post.id, data));
  });
  const shown = () => screen.getAllByText(/^(The dog would|We have a whole|Wool bought|Mine)/).length;
  expect(shown()).toBe(2);
  await press('Load more replies');
  expect(shown()).toBe(4);
  expect(screen.queryByText('Load more replies')).toBeNull();
  expect(screen.getByTestId('NumberOfComments')).toHaveTextContent('1');
});

test.each([0, 3, 5, 6])(
  'where no answer names a total, %i comments and replies can all be read',
  async (count) => {
    const app = await openAppAs('online');
    const { article } = thread();
    const rows = (first: number) =>
      Array.from({ length: count }, (_, place) => ({ id: first + place, message: `Row ${first + place}` }));
    const lists: Record<string, ReturnType<typeof rows>> = { comments: rows(1000), 1000: rows(2000) };
    club.answer('GET /comments', ({ query: { parentId = 'comments', limit, offset } }) => ({
      body: { data: lists[parentId]?.slice(Number(offset), Number(offset) + Number(limit)) ?? [] },
    }));
    const readAll = async (label: string) => {
      while (screen.queryByRole('button', { name: label })) await press(label);
    };
    await app.showScreen(CommunityDetailContainer, { article });
    await readAll('Load more comments');
    expect(screen.queryAllByText(/^Row 1/)).toHaveLength(count);
    if (count === 0) return;

    await press('Show replies');
    const own = { id: 3000, parentId: 1000, message: 'Row 2, mine' };
    act(() => app.store.dispatch(showNewComment(article.id, own)));
    await readAll('Load more replies');
    expect(screen.getAllByText(/^Row 2/)).toHaveLength(count + 1);
  },
);

test.each<[string, Reply]>([
  ['can’t be read', { status: 500 }],
  ['come late', { body: { data: [], pagination: { total: 0 } } }],
])('a new reply shows, also where the earlier ones %s', async (_how, reply) => {
  const app = await openAppAs('online');
  const { article, post, idOf } = thread();
  const parentId = idOf('Following');
  const answer = club.holdOnce(`parentId=${parentId}`);
  await app.showScreen(CommunityDetailContainer, { article });
  await act(async () => {
    const { data } = await app.store.dispatch(
      createCommunityComment(post.id, post.title, 4, 'Mine', parentId),
    );
    app.store.dispatch(showNewComment(post.id, data));
  });
  answer(reply);
  await settle();
  await press('Show replies');
  if (screen.queryByText('Try again')) await press('Try again');
  expect(screen.getByText('Mine')).toBeTruthy();
});

test.each([
  { status: 404, text: 'This post is no longer available', reports: 0 },
  { status: 500, text: 'Try again', reports: 1 },
])('a post answered with $status shows "$text"', async ({ status, text, reports }) => {
  const app = await openAppAs('online');
  const { article } = thread();
  club.answer(`GET /posts/${article.id}`, { status });
  await app.showScreen(CommunityDetailContainer, { article });
  expect(screen.getByText(text)).toBeTruthy();
  expect(phone.reports()).toHaveLength(reports);
});

const reply = {
  type: 'reply',
  data: { id: 9, message: 'Hm' },
  discussionId: 1,
  parentId: 5,
  isReply: true,
} as const;

test.each<[string, Omit<OptionsProps, 'navigationFuncs'>, string, object]>([
  ['Edit', { type: 'post', data: { id: 1 }, authorId: 10007 }, 'hv.create_post', { editPostId: 1 }],
  ['Edit', { ...reply, authorId: '10007' }, 'hv.create_comment', { form: 'createComment/5/9', isEdit: true }],
  [
    'Block reply',
    { ...reply, authorId: 1 },
    'hv.block_screen',
    { pageType: 'blockReply', itemId: 9, parentId: 5 },
  ],
  [
    'Report member',
    { type: 'member', data: { id: 1 }, authorId: 1 },
    'hv.reporting_and_blocking',
    { pageType: 'reportMember' },
  ],
])(
  '"%s" closes the sheet and opens its screen, for a moderator as for anyone',
  async (row, options, screenId, passProps) => {
    const app = await openAppAs('moderator@example.org');
    const dismissView = jest.fn();
    app.render(<CommunityInteractionContainer {...options} navigationFuncs={{ dismissView }} />);
    expect(screen.getAllByRole('button')).toHaveLength(3);
    await press(row);
    expect(dismissView).toHaveBeenCalled();
    const open = row === 'Edit' ? app.navigation.showModal : app.navigation.goToPage;
    await waitFor(() =>
      expect(open).toHaveBeenCalledWith(screenId, { passProps: expect.objectContaining(passProps) }),
    );
  },
);

test('writing and reading are told to analytics', async () => {
  const { store } = await openAppAs('online');
  const { id } = thread().article;
  const events = await collectEvents();
  await store.dispatch(createCommunityPost({ title: 'My soup week', text: 'Seven soups' }));
  await store.dispatch(createCommunityComment(id, 'Biscuits', 4, 'Lovely'));
  await store.dispatch(getPostDetail(id));
  expect(await events()).toMatchObject([
    [
      'postCommunity',
      { category: 'community', post: 1, postId: expect.any(Number), nameCommunity: 'My soup week' },
    ],
    [
      'commentCommunity',
      { category: 'community', postId: id, messageId: expect.any(Number), contentView: 'community' },
    ],
    ['nameCommunity', { nameCommunity: 'Biscuits at the office' }],
  ]);
});
