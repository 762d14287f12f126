/*
 * Plays the sign-in of members through the HTTP routes, from the first token to its renewal,
 * revocation and expiry. Each test opens its own club, so the sessions and keys of one do not
 * reach another. Where time has to pass, only Date is mocked and moved on by hand.
 */
import assert from 'node:assert/strict';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { createLocalJWKSet, jwtVerify } from 'jose';
import { openStore } from '../state';
import { openClub } from '../testClub';

const group = 'group.member@example.org';
const renewal = (refresh_token: string) => ({ grant_type: 'refresh_token', refresh_token });

test('a sign-in is answered with a signed token that says who the member is', async () => {
  const club = openClub();
  const { tokens } = await club.signIn('gracewalkson');
  const keys = (await club.send('GET', '/identity/.well-known/jwks')).body;
  // The key set picks the public key by the kid in the token's header, as a client would that
  // knows nothing but the published keys.
  const { payload } = await jwtVerify(tokens.access_token, createLocalJWKSet(keys));
  assert.equal(payload.sub, '10001');
  assert.equal(payload.account_state, 0x30000);
  assert.ok(Math.abs(Number(payload.iat) - Date.now() / 1000) < 5);
});

// The first three rows share one reason because the service checks account and password in one
// condition, and passwordMatches is false where no password is stored, even for an empty one. The
// last two give the right password: their own reason is read only after it has matched.
for (const [who, username, password, reason] of [
  ['a wrong password', group, 'nope', 'invalid_username_or_password'],
  ['an unknown member', 'nobody@example.org', 'Halvora2026', 'invalid_username_or_password'],
  ['a neighbour without a password', 'SoupSeasonSue', '', 'invalid_username_or_password'],
  [
    'an archived member',
    'archived.member@example.org',
    'Halvora2026',
    'Your account has been archived. Please contact the member support team.',
  ],
  [
    'a member of the old system',
    'legacy.member@example.org',
    'Halvora2026',
    'User exists on legacy but not on global',
  ],
] as const) {
  test(`refuses ${who}`, async () => {
    const { status, body } = await openClub().token({ grant_type: 'password', username, password });
    assert.deepEqual([status, body.error_description], [400, reason]);
  });
}

test('refresh tokens rotate; one used again much later ends the whole session', async (t) => {
  const club = openClub();
  const { tokens } = await club.signIn(group);
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const renewed = await club.token(renewal(tokens.refresh_token));
  assert.notEqual(renewed.body.refresh_token, tokens.refresh_token);
  // The answer to a renewal can get lost on the way, so a prompt repeat is fine.
  assert.equal((await club.token(renewal(tokens.refresh_token))).status, 200);
  // The mocked Date stood still, so the repeat above came 0 ms after the first use; this one comes
  // 31,000 ms after it, past the window of 30,000.
  t.mock.timers.tick(31_000);
  assert.equal((await club.token(renewal(tokens.refresh_token))).status, 400);
  // This token was never used, but it belongs to the ended session and went with it.
  assert.equal((await club.token(renewal(renewed.body.refresh_token))).status, 400);
});

test('signing out revokes the refresh token, not the requests still under way', async () => {
  const club = openClub();
  const member = await club.signIn(group);
  assert.equal((await member.send('POST', '/account-site/revocation')).status, 200);
  assert.equal((await club.token(renewal(member.tokens.refresh_token))).status, 400);
  // An access token is checked by signature, expiry and account, not against the sessions, so it
  // holds until it expires.
  assert.equal((await member.send('GET', '/account/v2/accounts/me')).status, 200);
});

test('sessions and keys outlive a restart', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'halvora-')), 'state.json');
  const before = openClub(openStore({ file }));
  const { tokens } = await before.signIn(group);
  // The second store knows only what the file holds by then, so the state is written out first.
  before.store.flush();

  const after = openClub(openStore({ file }));
  const Authorization = `Bearer ${tokens.access_token}`;
  assert.equal(
    (await after.send('GET', '/account/v2/accounts/me', undefined, { Authorization })).status,
    200,
  );
  assert.equal((await after.token(renewal(tokens.refresh_token))).status, 200);

  const fresh = openClub(openStore({ file, fresh: true }));
  assert.equal((await fresh.token(renewal(tokens.refresh_token))).status, 400);
});

test('a rotated key signs anew, and the old tokens hold', async () => {
  const club = openClub();
  const before = await club.signIn(group);
  await club.send('POST', '/control/rotate-key');
  const after = await club.signIn(group);
  for (const member of [before, after]) {
    assert.equal((await member.send('GET', '/account/v2/accounts/me')).status, 200);
  }
  // The first sign-in made one key and the rotation put another before it.
  assert.equal((await club.send('GET', '/identity/.well-known/jwks')).body.keys.length, 2);
});

test('an expired or forged token is refused', async (t) => {
  const club = openClub();
  const member = await club.signIn(group);
  const [header, payload] = member.tokens.access_token.split('.');
  // Header and payload stay genuine, so the key is found by its kid and only the signature fails.
  const forged = { Authorization: `Bearer ${header}.${payload}.AAAA` };
  assert.equal((await club.send('GET', '/account/v2/accounts/me', undefined, forged)).status, 401);
  // The lifetime of 3600 s and the tolerance of 10 s end at 3610 s; 3611 s is just beyond.
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() + 3_611_000 });
  assert.equal((await member.send('GET', '/account/v2/accounts/me')).status, 401);
});
