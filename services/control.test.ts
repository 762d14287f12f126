/*
 * Tests the control door from outside, through requests to a club opened afresh in each test, or
 * to a bare app where the caller's connection matters. Faults, the request log, the access rules
 * and the clock are each set through the door and then checked by their effect on ordinary
 * requests.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createApp } from './app';
import { openStore } from './state';
import { openClub } from './testClub';

const path = '/account/v2/accounts/me';

test('requests fail as told, as often as told', async () => {
  const club = openClub();
  const member = await club.signIn('online.member@example.org');
  // The lower-case method and the escaped `\d` also check that methods match in either case and
  // that a path may be a pattern. With `times: 1` the second request has to get through.
  await club.send('POST', '/control/faults', [
    { method: 'get', path: 'v\\d/accounts', status: 503, times: 1 },
  ]);
  const failed = await member.send('GET', path);
  assert.deepEqual([failed.status, failed.body.error.code], [503, 'fault']);
  assert.equal((await member.send('GET', path)).status, 200);
});

test('a hanging request ends with the faults and changes nothing', async () => {
  const club = openClub();
  const member = await club.signIn('online.member@example.org');
  await club.send('POST', '/control/faults', [{ path: '/accounts/', hang: true }]);
  // Deliberately not awaited: the answer cannot come before the faults are cleared further down.
  const hanging = member.send('PATCH', '/account/v1/accounts/me', { pushOptOut: 3 });
  // A hanging request shows itself by losing to a timer of 50 ms.
  const first = await Promise.race([hanging, new Promise((resolve) => setTimeout(resolve, 50, 'late'))]);
  assert.equal(first, 'late');
  await club.send('DELETE', '/control/faults');
  assert.equal((await hanging).status, 503);
  // The PATCH asked for 3; a 0 here proves that it never reached its handler.
  assert.equal((await member.send('GET', path)).body.data.pushOptOut, 0);
});

test('the log tells which requests came, without what is secret', async () => {
  const club = openClub();
  await club.signIn('online.member@example.org');
  const { body } = await club.send('GET', '/control/requests');
  // Signing in is the first request that a new club sees, so it heads the log.
  assert.equal(body.data[0].path, '/identity/connect/token');
  assert.equal(JSON.stringify(body).includes('Halvora2026'), false);
});

// The address of the caller, the host it asked for and the headers of a browser are varied in
// turn; one wrong value is enough for a 403.
for (const [who, remoteAddress, host, headers, status] of [
  ['a program on this machine', '::1', 'localhost', {}, 200],
  ['the same over IPv4', '::ffff:127.0.0.1', '127.0.0.1', {}, 200],
  ['another machine', '192.168.1.20', 'localhost', {}, 403],
  ['a foreign page', '::1', 'localhost', { Origin: 'https://elsewhere.example' }, 403],
  ['a foreign page that sends no origin', '::1', 'localhost', { 'Sec-Fetch-Site': 'cross-site' }, 403],
  ['a foreign name that points here', '127.0.0.1', 'elsewhere.example', {}, 403],
] as const) {
  test(`the door answers ${status} to ${who}`, async () => {
    // Stands in for the Node server's bindings, which the door reads from `c.env`.
    const connection = { incoming: { socket: { remoteAddress } } };
    const answer = await createApp(openStore()).request(
      `http://${host}/control/requests`,
      { headers },
      connection,
    );
    // No answer may carry the header that lets foreign pages read it, not even a refusal.
    assert.deepEqual([answer.status, answer.headers.get('Access-Control-Allow-Origin')], [status, null]);
  });
}

test('a week later it is the next week for a member who stays signed in, until a reset', async () => {
  const club = openClub();
  const member = await club.signIn('online.member@example.org');
  // Asks anew at each call, with the same sign-in throughout, also after the clock has moved.
  const week = async () => (await member.send('GET', '/community/v4/profiles/me')).body.data.weighInWeek;
  const before = await week();
  // The clock goes forward only; the refused step must not count, or the next check would be off.
  assert.equal((await club.send('POST', '/control/clock', { days: -1 })).status, 400);
  await club.send('POST', '/control/clock', { days: 7 });
  assert.equal(await week(), before + 1);
  await club.send('POST', '/control/reset');
  assert.equal(await week(), before);
});
