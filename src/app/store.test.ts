import { storage } from '@/platform/storage/storage';
import type { AppStore } from '@/store/buildStore';
import type { RootState } from '@/store/types';
import { createStoreInstance, savedSlices } from './store';

const start = () =>
  new Promise<RootState>((resolve) => {
    const store: AppStore = createStoreInstance(() => resolve(store.getState()));
  });

const names = Object.keys(savedSlices) as (keyof RootState)[];

const startWith = async (stateOf: (name: keyof RootState) => unknown) => {
  for (const name of names) {
    await storage.set(
      `store:${name}`,
      JSON.stringify({ version: savedSlices[name]?.version, state: stateOf(name) }),
    );
  }
  return start();
};

test('every saved slice fits its own shape, and starts afresh from a malformed one', async () => {
  const initial = await start();
  await startWith((name) => initial[name]);
  for (const name of names) expect([name, await storage.get(`store:${name}`)]).not.toContain(null);

  const spoilt = (slice: object) =>
    Array.isArray(slice)
      ? [[]]
      : Object.fromEntries(['odd', ...Object.keys(slice)].map((key) => [key, [[]]]));
  expect(await startWith((name) => spoilt(initial[name]))).toEqual(initial);
});
