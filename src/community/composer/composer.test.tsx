import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, openAppAs, settle } from '@tests/harness';
import { getDiscussionComments } from '../api/commentActions';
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
