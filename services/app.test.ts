import assert from 'node:assert/strict';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { serveApp } from '../script/serveApp.mjs';
import { openStore } from './state';
import { openClub } from './testClub';

const newFolder = () => mkdtempSync(join(tmpdir(), 'halvora-'));

test('a state file of another shape is replaced by a fresh seed', () => {
  const file = join(newFolder(), 'state.json');
  const store = openStore({ file });
  store.state.clock.aheadMs = 5;
  store.flush();
  assert.equal(openStore({ file }).state.clock.aheadMs, 5);
  writeFileSync(file, JSON.stringify({ ...JSON.parse(readFileSync(file, 'utf8')), shape: 'older' }));
  assert.equal(openStore({ file }).state.clock.aheadMs, 0);
});

test('names that every object has are not found', async () => {
  const member = await openClub().signIn('online.member@example.org');
  for (const path of ['/uploads', '/account/v2/accounts', '/community/v4/profiles']) {
    for (const name of ['__proto__', 'constructor']) {
      assert.equal((await member.send('GET', `${path}/${name}`)).status, 404, `${path}/${name}`);
    }
  }
});

test("the app's server outlives a malformed address", async (t) => {
  const folder = newFolder();
  writeFileSync(join(folder, 'index.html'), 'Halvora');
  const { server, url } = await serveApp({ folder, services: undefined });
  t.after(() => server.close());
  assert.equal((await fetch(`${url}/%E0%A4%A`)).status, 400);
  assert.equal(await (await fetch(url)).text(), 'Halvora');
});
