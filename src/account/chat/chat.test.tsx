import { act, fireEvent, screen } from '@testing-library/react-native';
import { club, holdTime, openApp, openAppAs, phone, settle } from '@tests/harness';
import { openChat } from '@/auth/chat/openChat';
import { logoutUser } from '@/auth/session/sessionActions';
import { PublicChatButton } from '@/auth/signIn/PublicChatButton';
import { chatWindow } from '@/platform/chat/chatWindow';
import { hideChat } from '@/platform/liveChat';
import { storage } from '@/platform/storage/storage';
import { ChatWithUs } from '../contact/ChatWithUs';
import { endConversation, resumeChat } from './bubbleActions';
import { ChatLayer } from './ChatLayer';
import {
  CHAT_POSITION_STORAGE_KEY,
  defaultPosition,
  getChatPosition,
  inSight,
  restingPlace,
} from './chatPosition';

const window = { width: 400, height: 800 };

afterEach(hideChat);

test.each([
  [
    [39, 100],
    [-8, 132],
  ],
  [
    [40, 300],
    [40, 300],
  ],
  [
    [256, 657],
    [256, 656],
  ],
  [
    [257, 300],
    [304, 300],
  ],
  [
    [900, -50],
    [304, 132],
  ],
] as const)('released at %j the bubble rests at %j', ([x, y], resting) => {
  expect(Object.values(restingPlace({ x, y }, window))).toEqual(resting);
});

test('a stored place holds while the button is in sight there, and a spoilt one counts as none', async () => {
  expect(inSight({ x: 330, y: 700 }, window)).toEqual({ x: 330, y: 700 });
  expect(inSight({ x: 700, y: 300 }, window)).toEqual({ x: 304, y: 300 });
  await storage.set(CHAT_POSITION_STORAGE_KEY, '{"x":null}');
  expect(await getChatPosition()).toBeNull();
});

test('a chat that starts after its member has signed out is neither kept nor shown', async () => {
  const { store } = await openAppAs('group');
  const arrive = club.delayOnce('POST /conversations');
  const starting = store.dispatch(openChat());
  await store.dispatch(logoutUser());
  arrive();
  await starting;
  expect([store.getState().chat.conversationId, chatWindow.get()]).toEqual([null, null]);
});

test('a chat that is still being started isn’t started a second time from another screen', async () => {
  const app = openApp();
  const arrive = club.delayOnce('POST /conversations');
  const signIn = app.render(<PublicChatButton />);
  fireEvent.press(screen.getByLabelText('Start live chat'));
  signIn.unmount();
  app.render(<ChatWithUs liveChatContactInfo={{}} />);
  fireEvent.press(screen.getByTestId('ContactUsChatButton'));
  await act(async () => arrive());
  await settle();
  expect(club.calls('POST /conversations')).toHaveLength(1);
});

test.each([
  ['visitor', undefined],
  ['group', { firstName: 'Grace', lastName: 'Holloway', email: 'group.member@example.org' }],
] as const)(
  'the %s resumes the same conversation, and a refused end still drops it',
  async (who, prechat) => {
    const { store } = who === 'visitor' ? openApp() : await openAppAs(who);
    await store.dispatch(openChat());
    await store.dispatch(resumeChat());
    expect(Object.values(club.state.chat.conversations).map((kept) => [kept.id, kept.prechat])).toEqual([
      [store.getState().chat.conversationId, prechat],
    ]);

    club.answer('DELETE /conversations', { status: 500 });
    await store.dispatch(endConversation(window));
    expect(store.getState().chat).toMatchObject({ conversationId: null, isClosing: false });
    expect(await getChatPosition()).toEqual(defaultPosition(window));
    expect(phone.reports()).toEqual(['Error ending chat: The chat service answered 500']);
  },
);

test.each(['at once', 'from a window that was opened again'])(
  'a message whose answer is lost stays in the field, and arrives once when sent again %s',
  async (how) => {
    const app = openApp();
    await app.store.dispatch(openChat());
    const { rerender } = app.render(<ChatLayer conversation={chatWindow.get()} />);
    const send = async () => {
      fireEvent.press(screen.getByText('Send'));
      await settle();
    };
    club.answerOnce('POST /messages', 'lost');
    fireEvent.changeText(screen.getByLabelText('Type your message'), 'Hello');
    await send();
    expect(screen.getByText(/wasn’t sent/)).toBeTruthy();
    if (how !== 'at once') {
      rerender(<ChatLayer conversation={null} />);
      rerender(<ChatLayer conversation={chatWindow.get()} />);
    }
    expect(screen.getByDisplayValue('Hello')).toBeTruthy();

    await send();
    expect(screen.queryByDisplayValue('Hello')).toBeNull();
    const kept = await act(async () => chatWindow.get()?.read());
    expect(kept?.filter(({ agentName }) => !agentName)).toHaveLength(1);
  },
);

test('a conversation that the service has ended says so, and what was typed goes into the next one', async () => {
  const app = openApp();
  await app.store.dispatch(openChat());
  const pass = holdTime();
  const chat = () => <ChatLayer conversation={chatWindow.get()} />;
  const { rerender } = app.render(chat());
  for (const held of Object.values(club.state.chat.conversations)) held.endedUTC = '2026-06-17T12:00:00Z';
  fireEvent.changeText(screen.getByLabelText('Type your message'), 'Hello');
  pass(1500);
  await settle();
  expect(screen.getByText('This chat has ended.')).toBeTruthy();

  fireEvent.press(screen.getByText('Start live chat'));
  await settle();
  rerender(chat());
  expect(screen.queryByText('This chat has ended.')).toBeNull();
  fireEvent.press(screen.getByText('Send'));
  await settle();
  expect(screen.getByText('Hello')).toBeTruthy();
  expect(Object.keys(club.state.chat.conversations)).toHaveLength(2);
});
