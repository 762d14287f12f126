import * as Sentry from '@sentry/react-native';
import { captureErrorReport, filterEvent, startCrashReporter } from './crashReporter';

jest.unmock('./crashReporter');
const mockScope = { setExtra: jest.fn() };
jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  captureException: jest.fn(),
  reactNativeErrorHandlersIntegration: jest.fn(),
  withScope: (use: (scope: object) => void) => use(mockScope),
}));

test('a report tells the environment and what was being done, also without an error', async () => {
  await startCrashReporter('https://key@reports.example/1');
  captureErrorReport({ errorMessage: 'Error removing device' });
  expect(Sentry.init).toHaveBeenCalledWith(expect.objectContaining({ environment: 'development' }));
  expect(mockScope.setExtra).toHaveBeenCalledWith('errorMessage', 'Error removing device');
  expect(Sentry.captureException).toHaveBeenCalledWith(new Error('Error removing device'), undefined);
});

const event = (fields: object) => ({ type: undefined, ...fields });

test.each([
  ['Network Error', true],
  ['network error', false],
])('a crash with the message "%s" is dropped: %s', (message, isDropped) => {
  expect(filterEvent(event({}), { originalException: new Error(message) }) === null).toBe(isDropped);
});

test('tokens, passwords, addresses and health data never leave the phone', () => {
  const token = 'eyJhbGciOi.eyJzdWIiOi.c2lnbmF0dXJl';
  const sent = filterEvent(
    event({
      message: `Bearer ${token} was refused for jo@example.org`,
      user: { id: '12' },
      extra: { refresh_token: 'abc', form: [{ password: 'pw', startWeight: 80, step: 3 }] },
      request: { url: 'https://food.example/search?query=cake&limit=9' },
      breadcrumbs: [
        { data: { arguments: [Object.assign(new Error('400'), { response: '{"mood":1}' })] } },
        { message: 'div[role="radio"][aria-label="12st 4lb"]' },
        { data: { url: 'https://content.example/v2/weigh-in-responses/big-gain' } },
        { data: { from: 'hv.progress', to: 'hv.pregnant_weigh_in' } },
      ],
    }),
    {},
  );
  expect(sent).toMatchObject({
    message: 'Bearer [removed] was refused for [removed]',
    user: { id: '12' },
    extra: {
      refresh_token: '[removed]',
      form: [{ password: '[removed]', startWeight: '[removed]', step: 3 }],
    },
    request: { url: 'https://food.example/search?[removed]' },
    breadcrumbs: [
      { data: { arguments: ['Error: 400'] } },
      { message: 'div[role="radio"][aria-label="[removed]"]' },
      { data: { url: 'https://content.example/v2/weigh-in-responses/[removed]' } },
      { data: { from: 'hv.progress', to: 'hv.[removed]' } },
    ],
  });
});
