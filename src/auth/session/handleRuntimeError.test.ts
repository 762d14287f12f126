import { openApp } from '@tests/harness';
import { GatewayError } from '@/gateway/GatewayError';
import { clearErrors } from '@/store/slices/error';
import { setUserInfo } from './authentication';
import { handleRuntimeError } from './handleRuntimeError';

const request = { method: 'get', url: '/recipes/1' } as const;
const notFound = new GatewayError('Gone', request, { status: 404, text: '', parsed: '', headers: {} });

test.each([
  ['Member', notFound, { statusCode: 404, code: 'errors.notFound', message: null, stack: null }],
  ['Member', new GatewayError('No answer', request), { statusCode: 500, code: 'errors.gateway' }],
  ['Developer', new Error('Broken'), { statusCode: 500, code: 'errors.runtime', message: 'Broken' }],
])('a %s who meets %s gets the entry %j, until it is cleared', (role, failure, entry) => {
  const { store } = openApp();
  store.dispatch(setUserInfo({ sub: '7', role: [role] }));
  store.dispatch(handleRuntimeError(failure));
  expect(store.getState().error).toMatchObject([entry]);
  store.dispatch(clearErrors());
  expect(store.getState().error).toEqual([]);
});
