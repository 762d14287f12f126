import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { getDiscussionComments } from '../api/commentActions';
import { getPostDetail } from '../api/postActions';
import * as page from './ComposerPage';
import { CreateCommentWithLocale } from './comment/CreateCommentContainer';
import { caretAfterEdit, openForEditing, trackingAt } from './mentions/mentionText';
import { CreatePostWithLocale } from './post/CreatePostContainer';

const type = async (testID: string, text: string) => {
  fireEvent.changeText(screen.getByTestId(testID), text);
  await settle();
};
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};
const suggestion = (name: string) => screen.queryByRole('button', { name });

test.each([
  ['Hi ', 'Hi @', ''],
  ['Hi  there', 'Hi @An there', 'An'],
  ['', '(@jo.n', 'jo.n'],
  ['Hi @an', 'Hi @an ', undefined],
  ['me', 'me@example', undefined],
  ['Hi @ann ', 'Hi @ann', undefined],
])('from "%s" to "%s", the keyword is %p', (before, text, keyword) => {
  const body = { text, tappedMentions: [{ id: 1, userName: 'ann' }] };
  expect(trackingAt(body, caretAfterEdit(before, text))?.keyword).toBe(keyword);
});

test('an edit shows names, and keeps the mention of a member who has gone', () => {
  const jo = { id: 42, userName: 'jo.n' };
  expect(openForEditing('<@!42>, <@!7> and <@!42>', [jo, jo])).toEqual({
    text: '@jo.n, <@!7> and @jo.n',
    tappedMentions: [jo],
  });
});

test('a key draws one field, and a late search changes no suggestion', async () => {
  const drawn = jest.spyOn(page, 'ComposerPage');
  const app = await openAppAs('online');
  await app.showScreen(CreatePostWithLocale, {});
  expect(drawn).toHaveBeenCalled();
  drawn.mockClear();

  await type('PostTitleField', 'A title');
  const arrive = club.delayOnce('GET /mentions');
  await type('PostBodyField', '@G');
  await type('PostBodyField', '@Gent');
  await act(async () => arrive());
  await settle();
  expect(suggestion('GentleJean')).toBeTruthy();
  expect(suggestion('GraceWalksOn')).toBeNull();
  expect(drawn).not.toHaveBeenCalled();
  drawn.mockRestore();
});

test('with twenty members mentioned there is one alert and no search, until one is taken out', async () => {
  const app = await openAppAs('online');
  const members = Object.values(club.state.account.accounts).slice(-20);
  const text = members.map(({ id }) => `<@!${id}>`).join(' ');
  const post = Object.assign(club.state.community.posts.at(-1) ?? { id: 0 }, { text });
  await app.showScreen(CreatePostWithLocale, { editPostId: post.id });
  const names = members.map(({ userName }) => `@${userName}`);

  await type('PostBodyField', `${names.join(' ')} @`);
  await press('Okay, got it!');
  await type('PostBodyField', `${names.join(' ')} @gent`);
  expect(club.requests('GET /mentions')).toEqual([]);
  expect(screen.queryByText(/reached your limit/)).toBeNull();
  await type('PostBodyField', `${names.join(' ')} `);
  await type('PostBodyField', `${names.slice(1).join(' ')} `);
  await type('PostBodyField', `${names.slice(1).join(' ')} @gent`);
  expect(suggestion('GentleJean')).toBeTruthy();
});

test('an edited reply keeps its mention and loses the photo that was taken off', async () => {
  const app = await openAppAs('online');
  const post = club.state.community.posts.find(({ title }) => title === 'Belt news');
  const reply = Object.assign(post?.comments.at(-1) ?? ({} as never), {
    authorId: app.memberId,
    text: 'Thanks <@!10001>',
  });
  await app.store.dispatch(getDiscussionComments(reply.parentId ?? 0, true));
  const content = 'http://club.example/soup.jpg';
  await app.showScreen(CreateCommentWithLocale, {
    id: reply.id,
    discussionId: post?.id ?? 0,
    isEdit: true,
    isReply: true,
    oldImage: { content },
    initialValues: { commentBody: reply.text, commentMedia: [content] },
  });
  await type('CommentBodyField', '@GraceWalksOn, thank you');
  fireEvent.press(screen.getByLabelText(/first/));
  await press('Publish your reply');
  expect(club.requests('PATCH /comments/')).toMatchObject([
    { body: { message: '<@!10001>, thank you', deleteMedia: true } },
  ]);
  expect(screen.getByText('Reply edited')).toBeTruthy();
});

test('a blank comment is not sent', async () => {
  const app = await openAppAs('online');
  await app.showScreen(CreateCommentWithLocale, { discussionId: 400001 });
  await type('CommentBodyField', '  ');
  await press('Publish your comment');
  expect(screen.getByTestId('CommentBodyError')).toBeTruthy();
  expect(club.requests('POST /comments')).toEqual([]);
});

describe.each([
  ['post', 'PostBodyField', 'PublishPostButton', 'POST /posts', 'GET /posts'],
  ['comment', 'CommentBodyField', 'PublishCommentButton', 'POST /comments', 'GET /comments'],
  ['reply', 'CommentBodyField', 'PublishCommentButton', 'POST /comments', 'GET /comments'],
] as const)('a %s is published once', (kind, field, button, create, look) => {
  const words = 'Well done to all of you';
  const later = `${words} again`;

  test.each([
    ['its answer is lost', 'lost', 0, [words], [words]],
    ['it can’t be looked for at first', 'lost', 2, [words, words, words], [words]],
    ['it is changed before the retry', 'lost', 1, [words, later], [later]],
    ['it never arrived', 'offline', 0, [words, words], [words]],
  ] as const)(
    'when %s, beside an older one of the same words',
    async (_, fault, blindTimes, tries, added) => {
      const app = await openAppAs('online');
      const { posts } = club.state.community;
      const post = posts.find(({ title }) => title === 'Belt news') ?? ({} as never);
      const reply = post.comments.at(-1) ?? ({} as never);
      const parentId = kind === 'reply' ? reply.parentId : undefined;
      const older = { authorId: app.memberId, text: words, createdDate: '2020-01-01T00:00:00Z' };
      if (kind === 'post') Object.assign(post, older, { id: ++club.state.community.lastWritingId });
      else Object.assign(reply, older, { parentId });
      const written = () => (kind === 'post' ? posts : post.comments);
      const before = written().length;

      if (kind === 'post') {
        await app.showScreen(CreatePostWithLocale, {});
        await type('PostTitleField', 'Belt news');
      } else
        await app.showScreen(CreateCommentWithLocale, {
          discussionId: post.id,
          parentId,
          isReply: !!parentId,
        });
      club.answerOnce(create, fault);
      const clock = jest.spyOn(performance, 'now');
      for (const [turn, text] of tries.entries()) {
        expect(screen.queryByText(/ created$/)).toBeNull();
        if (turn < blindTimes) club.answerOnce(look, 'offline');
        await type(field, text);
        clock.mockReturnValue(performance.now() + 1000);
        fireEvent.press(screen.getByTestId(button));
        await settle();
      }
      clock.mockRestore();
      expect(screen.getByText(/ created$/)).toBeTruthy();
      expect(
        written()
          .slice(before)
          .map(({ text }) => text),
      ).toEqual(added);
    },
  );
});

test.each([
  ['the same words wait for the first try', 'Lovely soup', undefined, 1],
  ['other words are sent at once', 'Lovely bread', undefined, 2],
  ['the same words are looked for when the first answer is lost', 'Lovely soup', 'lost', 1],
] as const)(
  'a comment that is left while it is sent goes on without a question, and %s',
  async (_, text, reply, added) => {
    const app = await openAppAs('online');
    const post = club.state.community.posts.find(({ title }) => title === 'Belt news') ?? ({} as never);
    const before = post.comments.length;
    await app.store.dispatch(getPostDetail(post.id));
    const commentsCount = () => app.store.getState().entities.post?.[post.id]?.commentsCount ?? 0;
    const counted = commentsCount();
    const write = async (words: string) => {
      const shown = await app.showScreen(CreateCommentWithLocale, { discussionId: post.id });
      await type('CommentBodyField', words);
      await press('Publish your comment');
      return shown;
    };
    const answer = club.holdOnce('POST /comments');
    const { unmount } = await write('Lovely soup');
    await press('Close');
    expect(app.navigation.dismissModal).toHaveBeenCalled();
    unmount();

    await write(text);
    expect(screen.queryAllByText('Comment created')).toHaveLength(added - 1);
    answer(reply);
    await settle();
    expect(screen.getByText('Comment created')).toBeTruthy();
    expect(post.comments).toHaveLength(before + added);
    expect(commentsCount()).toBe(counted + added);
  },
);

test('a comment whose first sending is never answered can be sent again after a minute', async () => {
  const app = await openAppAs('online');
  const write = async () => {
    const shown = await app.showScreen(CreateCommentWithLocale, { discussionId: 400001 });
    await type('CommentBodyField', 'Lovely soup');
    await press('Publish your comment');
    return shown;
  };
  club.answerOnce('POST /comments', 'hangs');
  (await write()).unmount();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await write();
  expect(screen.getByText('Comment created')).toBeTruthy();
  clock.mockRestore();
});
