import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import { hubMemberOf } from '../activity/imports/hub';
import { createApp } from '../app';
import { openStore } from '../state';
import { openClub } from '../testClub';

const client = { client_id: 'halvora', redirect_uri: 'halvora://callback' };

function openFitbit() {
  const app = createApp(openStore());
  const post = (path: string, fields: Record<string, string>) =>
    app.request(`/fitbit/oauth2/${path}`, { method: 'POST', body: new URLSearchParams(fields) });
  const allow = async (changes = {}) => {
    const query = new URLSearchParams({
      ...client,
      response_type: 'code',
      scope: 'activity',
      code_challenge_method: 'S256',
      code_challenge: createHash('sha256').update('verifier').digest('base64url'),
      ...changes,
    });
    const back = (await post(`authorize?${query}`, { decision: 'allow' })).headers.get('Location');
    return back && new URL(back).searchParams.get('code');
  };
  const exchange = (code: string | null, code_verifier = 'verifier') =>
    post('token', { ...client, grant_type: 'authorization_code', code: String(code), code_verifier });
  return { post, allow, exchange };
}

test('no code is given without PKCE, for another scope, or to a foreign address', async () => {
  const { allow } = openFitbit();
  for (const changes of [
    { code_challenge: '' },
    { scope: 'sleep' },
    { redirect_uri: 'https://other.example/' },
  ]) {
    assert.equal(await allow(changes), null);
  }
});

test('a code needs its verifier, and like a refresh token works once', async () => {
  const { post, allow, exchange } = openFitbit();
  assert.equal((await exchange(await allow(), 'guess')).status, 400);

  const code = await allow();
  const { refresh_token } = await (await exchange(code)).json();
  assert.equal((await exchange(code)).status, 400);
  for (const status of [200, 400]) {
    assert.equal(
      (await post('token', { ...client, grant_type: 'refresh_token', refresh_token })).status,
      status,
    );
  }
});

test('steps that are imported twice are counted once, and only a member gets into the hub', async () => {
  const club = openClub();
  const grace = await club.signIn('group.member@example.org');
  const day = { profileId: '10001', plannedDate: '2020-02-03' };
  const hike = { source: 'Fitbit', activityName: 'Hike', startDateTime: '2020-02-03T10:00:00.000Z' };
  for (const steps of [100, 250]) {
    const activities = [
      { ...day, activitySource: 3, activityMetadata: { steps } },
      { ...day, activitySource: 2, duration: 'PT5410.5S', activityMetadata: hike },
    ];
    assert.equal((await grace.send('POST', '/activity/v2/activity-imports', { activities })).status, 202);
  }
  await club.send('POST', '/control/imports', { fate: 'succeed' });
  const kept = club.store.state.activity.activities.filter(
    ({ plannedDate }) => plannedDate === day.plannedDate,
  );
  assert.deepEqual(
    kept.map(({ duration, activityMetadata }) => duration ?? activityMetadata.steps),
    [250, 'PT5410.5S', 'PT5410.5S'],
  );

  const hub = '/activity/api/hub/activity-import?access_token=';
  assert.equal(await hubMemberOf(club.store, hub + grace.tokens.access_token, undefined), '10001');
  assert.equal(await hubMemberOf(club.store, `${hub}forged`, undefined), undefined);
});
