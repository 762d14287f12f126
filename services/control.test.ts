import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openClub } from './testClub';

const path = '/account/v2/accounts/me';

test('requests fail as told, as often as told', async () => {
  const club = openClub();
  const member = await club.signIn('online.member@example.org');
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
  const hanging = member.send('PATCH', '/account/v1/accounts/me', { pushOptOut: 3 });
  const first = await Promise.race([hanging, new Promise((resolve) => setTimeout(resolve, 50, 'late'))]);
  assert.equal(first, 'late');
  await club.send('DELETE', '/control/faults');
  assert.equal((await hanging).status, 503);
  assert.equal((await member.send('GET', path)).body.data.pushOptOut, 0);
});

test('the log tells which requests came, without what is secret', async () => {
  const club = openClub();
  await club.signIn('online.member@example.org');
  const { body } = await club.send('GET', '/control/requests');
  assert.equal(body.data[0].path, '/identity/connect/token');
  assert.equal(JSON.stringify(body).includes('Halvora2026'), false);
});
