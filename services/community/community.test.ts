/*
 * Drives the community routes as signed-in members and checks what they answer and what is kept
 * afterwards. Each test opens a fresh club, and tests about what others may see sign two members
 * in to the same one. Several tests are made from tables, one for each row, with the row's first
 * or second entry often naming the case. Changes are mostly confirmed by a second request, since a
 * status alone wouldn't show what was stored.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openClub } from '../testClub';

/**
 * This member's id is 10001 in the paths below.
 */
const group = 'group.member@example.org';

test('the profile-building answers are kept', async () => {
  const member = await openClub().signIn('new.member@example.org');
  const path = '/community/v1/incompleteprofiles/';
  assert.equal((await member.send('GET', `${path}10003`)).status, 404);
  assert.equal((await member.send('PUT', path, { id: '10003', step: 2 })).status, 204);
  assert.equal((await member.send('GET', `${path}10003`)).body.data.step, 2);
});

test('what a member keeps private stays hidden from others only', async () => {
  const club = openClub();
  const member = await club.signIn(group);
  const other = await club.signIn('online.member@example.org');
  const path = '/community/v4/profiles/10001';
  const seen = (await other.send('GET', path)).body.data;
  assert.ok(seen.weighIns.length > 0);
  assert.equal(seen.medical, undefined);
  const settings = '/community/v1/profiles/10001/privacy-settings';
  await member.send('PATCH', settings, [{ privacySetting: 1, accessLevel: 1 }]);
  assert.deepEqual((await other.send('GET', path)).body.data.weighIns, []);
  assert.ok((await member.send('GET', path)).body.data.weighIns.length > 0);
  assert.equal((await other.send('PATCH', settings, [])).status, 403);
});

// Each row makes one setting private and lists the telling fields that may still be sent. The
// lists are in alphabetical order because they are compared with sorted names.
for (const [setting, kept, sent] of [
  [0, 'the total loss', ['awards']],
  [1, 'the weigh-ins', ['awards', 'currentWeightLoss', 'nextPossibleAward', 'percentageWeightLoss']],
  [2, 'the awards', ['currentWeightLoss', 'percentageWeightLoss', 'weight']],
] as const) {
  test(`nothing that others are sent gives away ${kept}, once private`, async () => {
    const club = openClub();
    const change = [{ privacySetting: setting, accessLevel: 1 }];
    await (await club.signIn(group)).send('PATCH', '/community/v1/profiles/me/privacy-settings', change);
    const other = await club.signIn('online.member@example.org');
    const answer = JSON.stringify((await other.send('GET', '/community/v4/profiles/10001')).body);
    // Finds the keys in the JSON text at any depth, so nested objects are covered too. A key whose
    // value is an empty list or null is passed over, as it gives nothing away.
    const telling = /"(awards|goals|commitments?|nextPossibleAward|\w+Weight(Loss)?|weight)":(?!\[\]|null)/g;
    const names = new Set([...answer.matchAll(telling)].map(([, name]) => name));
    // An exact comparison: it fails when a private figure slips through, and also when something
    // still open has gone missing.
    assert.deepEqual([...names].sort(), sent);
  });
}

test('a restarted journey begins at its new weight; a healthy start weight needs the override', async () => {
  const member = await openClub().signIn(group);
  // At 167 cm, 55 kg is a BMI of about 19.7, too low for a restart without the override.
  const journey = { startDateUTC: new Date().toISOString(), currentHeight: 167, targetWeight: 54 };
  const restart = (more: object) => member.send('POST', '/community/v2/journeys', { ...journey, ...more });
  assert.equal((await restart({ startWeight: 55 })).status, 400);
  const { status, body } = await restart({ startWeight: 55, overrideMinimumStartWeightBmi: true });
  assert.deepEqual([status, typeof body.id], [200, 'string']);
  const { data } = (await member.send('GET', '/community/v4/profiles/me')).body;
  assert.deepEqual([data.currentJourney.id, data.weighIns, data.weighInWeek], [body.id, [], 1]);
});

// 4 March 2024 was a Monday and 7 July 2024 a Sunday, hence the weigh-in days 1 and 0. The
// expected starts differ in their hour: 17:00 UTC is noon five hours behind UTC, and 11:00 UTC is
// noon one hour ahead of it.
for (const [email, startDateUTC, weighInDay, started] of [
  ['abroad@example.org', '2024-03-04', 1, '2024-03-04T17:00:00.000Z'],
  [group, '2024-07-07', 0, '2024-07-07T11:00:00.000Z'],
] as const) {
  test(`a restart begins on the member’s own day, and ends the news of old awards: ${email}`, async () => {
    const member = await openClub().signIn(email);
    const awardNews = async () => {
      const { data } = (await member.send('GET', '/message/v1/notifications?limit=50')).body;
      return (data.notifications as { award?: object }[]).filter(({ award }) => award).length;
    };
    // Without this the 0 after the restart would prove nothing, as there might have been no award
    // news to end.
    if (email === group) assert.equal(await awardNews(), 2);
    await member.send('POST', '/community/v2/journeys', {
      startDateUTC,
      currentHeight: 167,
      startWeight: 90,
    });
    const { data } = (await member.send('GET', '/community/v4/profiles/me')).body;
    assert.deepEqual(
      [data.weighInDay, data.currentJourney.startDateUTC, await awardNews()],
      [weighInDay, started, 0],
    );
  });
}

for (const [email, who, isGroup, accountState] of [
  ['new.member@example.org', '10003', false, 3],
  ['new.group.member@example.org', '10004', true, 0x30000],
] as const) {
  test(`a built profile completes the account and begins a journey: ${email}`, async () => {
    const member = await openClub().signIn(email);
    const names = (await member.send('GET', `/community/v1/profiles/${who}/suggested-usernames`)).body.data;
    // The length is checked as well because `every` also holds for an empty list.
    assert.ok(names.length > 0 && names.every((name: string) => /^[a-z0-9.]{3,19}$/i.test(name)));
    // Within this test the name hides the e-mail address of the same name above.
    const group = { dateJoinedGroupUTC: '2026-01-05', dayOfGroup: 2, weightAtStartOfGroup: 104 };
    const answers = {
      targetWeight: 70,
      medical: 4,
      diet: 1,
      consultantLedGroupProfile: isGroup ? group : null,
    };
    assert.equal((await member.send('POST', `/community/v4/profiles/${who}/`, answers)).status, 204);
    const { currentJourney, diet } = (await member.send('GET', '/community/v4/profiles/me')).body.data;
    // The group member starts at the 104 kg given in the answers. The other sends no start weight,
    // so 84 has to come from what the club already holds.
    assert.deepEqual(
      [currentJourney.startWeight, currentJourney.targetWeight, diet],
      [isGroup ? 104 : 84, 70, 1],
    );
    const account = (await member.send('GET', '/account/v2/accounts/me')).body.data;
    assert.equal(account.accountState, accountState);
  });
}

test('an event is kept under the own id only', async () => {
  const member = await openClub().signIn('new.member@example.org');
  const path = '/community/v1/profiles';
  assert.equal((await member.send('POST', `${path}/10003/events/18`)).status, 204);
  // Written under 10003 and read under "me": both must lead to the same member.
  assert.equal((await member.send('GET', `${path}/me/events/18`)).body.data.length, 1);
  assert.equal((await member.send('POST', `${path}/10001/events/18`)).status, 403);
});

// The change is in kilograms from the weigh-in before the latest. No code means that the weight is
// accepted, `true` marks a warning that the member may override, and `false` an error that stands.
for (const [what, change, code, isWarning] of [
  ['a usual loss', -1, undefined, undefined],
  ['a surprising loss', -6, 'general.weighIn.warning.incorrectLoss', true],
  ['a surprising gain', 6, 'general.weighIn.warning.incorrectGain', true],
  ['a slip of the finger', 30, 'general.weighIn.error.gainExcess', false],
  ['a weight too low for the height', -45, 'general.weighIn.bmiLow', false],
] as const) {
  test(`a weight is judged before it is stored: ${what}`, async () => {
    const member = await openClub().signIn(group);
    const path = '/community/v1/profiles/10001/weigh-ins';
    const list = async () => (await member.send('GET', `${path}?limit=12`)).body.data;
    const before = await list();
    // The list comes newest first. The latest weigh-in is the one being edited, so the new weight
    // is measured from the one before it.
    const [latest, previous] = before;
    const weight = previous.weight + change;

    const checked = await member.send(
      'GET',
      `/community/v1/profiles/me/weigh-ins/weight?weight=${weight}&generateWarning=true&weighingDateUTC=${latest.weighingDateUTC}`,
    );
    const asked = await member.send('PATCH', `${path}/${latest.id}`, { weight, generateWarning: true });
    // The separate check and the PATCH that asks for warnings must judge alike; only their status
    // on acceptance differs.
    for (const [answer, accepted] of [
      [checked, 200],
      [asked, 204],
    ] as const) {
      const field = answer.body?.error?.fields[0];
      assert.equal(answer.status, code ? 400 : accepted);
      assert.deepEqual([field?.code, field?.exception.data.isWarning], [code, isWarning]);
    }
    // Neither request may have changed the list, not even when the weight was accepted.
    assert.deepEqual(await list(), before);

    // Once told, the member may insist on what was only a warning.
    const isStored = isWarning !== false;
    // Without warnings asked for, a usual loss and a mere warning are both stored, while an error
    // is still refused and leaves the latest weight as it was.
    const saved = await member.send('PATCH', `${path}/${latest.id}`, { weight, generateWarning: false });
    assert.equal(saved.status, isStored ? 204 : 400);
    assert.equal((await list())[0].weight, isStored ? weight : latest.weight);
  });
}

// The rows stand on both sides of each limit: a group member is refused at 20 and accepted at
// 20.1, an online member refused at 22.9 and accepted at 23.
for (const [email, startBmi, status] of [
  [group, 20, 400],
  [group, 20.1, 200],
  ['online.member@example.org', 22.9, 400],
  ['online.member@example.org', 23, 200],
] as const) {
  test(`restarting at a BMI of ${startBmi} answers ${status} to ${email}`, async () => {
    const member = await openClub().signIn(email);
    // At 200 cm the squared height is 4, so the weight is the BMI times four: 20 becomes 80 kg and
    // 23 becomes 92 kg.
    const journey = { startDateUTC: '2026-01-05', currentHeight: 200, startWeight: startBmi * 4 };
    assert.equal((await member.send('POST', '/community/v2/journeys', journey)).status, status);
  });
}

test('answers given as names become bits; without a start weight no journey begins', async () => {
  const member = await openClub().signIn('new.group.member@example.org');
  await member.send('POST', '/community/v4/profiles/me/', {
    diet: 'Vegetarian,ExcludeRedMeat',
    medical: 'Arthritis,FoodAllergies,WeightLossMedication',
    consultantLedGroupProfile: { dayOfGroup: '0', weightAtStartOfGroup: null },
  });
  const { data } = (await member.send('GET', '/community/v4/profiles/me')).body;
  // Each name sets one bit: two diets give 32 + 1 = 33, and three medical answers give 32768 + 256
  // + 1 = 33025. The day sent as the text "0" must come back as the number 0, not be taken for
  // missing.
  assert.deepEqual([data.diet, data.medical, data.weighInDay, data.currentJourney], [33, 33_025, 0, null]);
});

test('after a block, neither member is sent the other’s profile or lists, nor can follow', async () => {
  const club = openClub();
  const [grace, owen] = [await club.signIn(group), await club.signIn('online.member@example.org')];
  // Only one of the two blocks the other, yet the loop checks both directions.
  await owen.send('POST', '/community/v1/profile-blocks/10001');
  for (const [viewer, id] of [
    [grace, '10002'],
    [owen, '10001'],
  ] as const) {
    const read = async (path: string) => (await viewer.send('GET', `/community/${path}`)).body.data;
    const { isBlocked, biography, weighIns, weighInSituation } = await read(`v4/profiles/${id}`);
    // The profile is still answered, but reduced: it says that there is a block and leaves out the
    // biography and the weigh-in situation.
    assert.deepEqual([isBlocked, biography, weighIns, weighInSituation], [true, undefined, [], undefined]);
    for (const list of ['awards', 'posts', 'followers', 'following']) {
      // The lists answer as empty rather than with an error; the last argument names the list that
      // failed.
      assert.deepEqual(await read(`v1/profiles/${id}/${list}`), [], list);
    }
    assert.equal((await viewer.send('POST', `/community/v1/profiles/${id}/follow`)).status, 404);
  }
});
