import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openClub } from '../testClub';

const group = 'group.member@example.org';
const online = 'online.member@example.org';

async function antiforgery(club: ReturnType<typeof openClub>, service = '/account') {
  const { body, headers } = await club.send('GET', `${service}/v1/antiforgery`);
  return { 'X-XSRF-Token': body.data, Cookie: headers.get('set-cookie')?.split(';')[0] ?? '' };
}

test('what the app relies on for both kinds of member', async () => {
  const club = openClub();
  for (const [email, memberType, accountState] of [
    [group, 1, 0x30000],
    [online, 0, 3],
  ] as const) {
    const member = await club.signIn(email);
    const { data } = (await member.send('GET', '/account/v2/accounts/me')).body;
    assert.deepEqual([data.memberType, data.accountState], [memberType, accountState]);
    const details = await member.send('GET', '/account/v1/accounts/me/group-membership-details');
    assert.equal(details.status, 200);
    assert.equal(details.body.isGroupMember, memberType === 1);
  }
});

test('a member changes their own account only, and sees little of others', async () => {
  const club = openClub();
  const member = await club.signIn(group);
  assert.equal((await member.send('PATCH', '/account/v1/accounts/10001', { weightUnit: 1 })).status, 204);
  assert.equal((await member.send('PATCH', '/account/v1/accounts/10002', { weightUnit: 0 })).status, 403);
  await member.send('PATCH', '/account/v1/accounts/10001', { accountState: 0, roles: ['Administrator'] });
  const own = (await member.send('GET', '/account/v2/accounts/10001')).body.data;
  assert.deepEqual([own.weightUnit, own.accountState, own.roles], [1, 0x30000, ['Member']]);
  const other = (await member.send('GET', '/account/v2/accounts/10002')).body.data;
  assert.equal(other.userName, 'OwenInTheKitchen');
  assert.equal(other.email, undefined);
});

test('user names: taken, free, changed', async () => {
  const member = await openClub().signIn(group);
  const path = '/account/v1/accounts';
  assert.equal((await member.send('HEAD', `${path}?userName=owenINthekitchen`)).status, 204);
  assert.equal((await member.send('HEAD', `${path}?userName=Free`)).status, 404);
  assert.equal((await member.send('PUT', `${path}/me/username`, 'OwenInTheKitchen')).status, 400);
  assert.equal((await member.send('PUT', `${path}/me/username`, 'Gracious')).status, 204);
  assert.equal((await member.send('HEAD', `${path}?userName=Gracious`)).status, 204);
});

test('an avatar is kept as a picture with an address', async () => {
  const club = openClub();
  const member = await club.signIn(group);
  const dot =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  assert.equal((await member.send('PUT', '/account/v1/accounts/me/avatar', { avatar: dot })).status, 204);
  const { avatar } = (await member.send('GET', '/account/v2/accounts/me')).body.data;
  assert.equal((await club.send('GET', new URL(avatar).pathname)).headers.get('content-type'), 'image/png');
});

for (const [address, status, code] of [
  [group, 204, undefined],
  ['nobody@example.org', 204, undefined],
  ['new.member@example.org', 400, 'email.notconfirmed'],
  ['archived.member@example.org', 400, 'accountisarchived'],
] as const) {
  test(`password reset for ${address}: ${code ?? 'sent'}`, async () => {
    const club = openClub();
    const headers = await antiforgery(club);
    const answer = await club.send('POST', '/account/request-password-reset', { email: address }, headers);
    assert.deepEqual([answer.status, answer.body.error?.code], [status, code]);
  });
}

test('guarded posts need the token, and its cookie where the app sends one', async () => {
  const club = openClub();
  const path = '/account/request-password-reset';
  const { Cookie, ...tokenOnly } = await antiforgery(club);
  assert.equal((await club.send('POST', path, { email: group })).status, 400);
  assert.equal((await club.send('POST', path, { email: group }, tokenOnly)).status, 400);
  const other = await antiforgery(club);
  assert.equal((await club.send('POST', path, { email: group }, { ...other, Cookie })).status, 400);
});

const card = { email: 'fresh@example.org', emailConfirm: 'fresh@example.org', region: 1, pin: '20260' };
for (const [what, form, flow] of [
  ['a new member with a new card', { cardNumber: '4002 0001' }, 4],
  ['a wrong PIN', { cardNumber: '40020001', pin: '1' }, 5],
  ['the card of another address', { cardNumber: '40010001', pin: '11111' }, 3],
  ['a member with a new card', { cardNumber: '40020001', email: online, emailConfirm: online }, 7],
] as const) {
  test(`card check: ${what}`, async () => {
    const club = openClub();
    const headers = await antiforgery(club, '/group-account');
    const { body } = await club.send('POST', '/group-account/v1/cards', { ...card, ...form }, headers);
    assert.equal(body.data.flow, flow);
  });
}

test('joining with a card makes an account that can sign in; the card is then used up', async () => {
  const club = openClub();
  const headers = await antiforgery(club);
  const form = {
    email: card.email,
    password: 'long enough 1',
    cardNumber: '40020001',
    pin: card.pin,
    isGroupRegister: true,
    firstName: 'Fern',
  };
  assert.equal((await club.send('POST', '/account/v1/accounts/', form, headers)).status, 200);
  const member = await club.signIn(card.email, form.password);
  const { data } = (await member.send('GET', '/account/v2/accounts/me')).body;
  assert.deepEqual([data.firstName, data.memberType, data.accountState], ['Fern', 1, 0x20000]);

  const again = await club.send('POST', '/account/v1/accounts/', { ...form, password: 'short' }, headers);
  assert.equal(again.status, 400);
  const fields = again.body.error.fields.map(({ field }: { field: string }) => field);
  assert.deepEqual(fields, ['email', 'password', 'cardNumber']);
});
