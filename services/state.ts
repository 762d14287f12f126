import { EventEmitter } from 'node:events';
import { seedAccount } from './account/seed';
import { seedActivity } from './activity/seed';
import { seedAnalytics } from './analytics/seed';
import { seedChat } from './chat/seed';
import { seedCommunity } from './community/seed';
import { seedContent } from './content/seed';
import { seedFood } from './food/seed';
import type { Happenings } from './happenings';
import { seedIdentity } from './identity/seed';
import { seedLearning } from './learning/seed';
import { seedMedia } from './media/seed';
import { seedMessage } from './message/seed';
import { seedMigration } from './migration/seed';
import { seedShop } from './shop/seed';
import { stateFile } from './stateFile';
import { seedTrackers } from './trackers/seed';
import { seedVideo } from './video/seed';

/** The club as everyone finds it on a fresh start, a line for each service. Every date counts back from now. */
export const seedState = (now: Date, community = seedCommunity(now)) => ({
  clock: { aheadMs: 0 },
  account: seedAccount(now),
  activity: seedActivity(now),
  analytics: seedAnalytics(),
  chat: seedChat(),
  community,
  content: seedContent(),
  food: seedFood(now),
  identity: seedIdentity(),
  learning: seedLearning(),
  media: seedMedia(),
  message: seedMessage(now, community),
  migration: seedMigration(),
  shop: seedShop(),
  trackers: seedTrackers(now),
  video: seedVideo(),
});

type State = ReturnType<typeof seedState>;

export type Store = {
  /** A reset replaces it, so read it anew in every request. */
  state: State;
  happenings: EventEmitter<Happenings>;
  /** The club's time, which the control door can move on. No service reads the machine's. */
  now(): Date;
  /** Writes soon, and at once with `flush`. Every request but GET and HEAD is followed by it. */
  save(): void;
  flush(): void;
  reset(): void;
};

/** Without a file the state lives in memory only. */
export function openStore({ file, fresh = false }: { file?: string; fresh?: boolean } = {}): Store {
  const saved = file ? stateFile<State>(file) : undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const store: Store = {
    state: (!fresh && saved?.read()) || seedState(new Date()),
    happenings: new EventEmitter(),
    now: () => new Date(Date.now() + store.state.clock.aheadMs),
    save() {
      if (saved) timer ??= setTimeout(store.flush, 100);
    },
    flush() {
      clearTimeout(timer);
      timer = undefined;
      saved?.write(store.state);
    },
    reset() {
      // Making a key takes longer than all the seeding.
      const { keys } = store.state.identity;
      store.state = seedState(new Date());
      store.state.identity.keys = keys;
      store.save();
    },
  };
  if (fresh) store.save();
  return store;
}
