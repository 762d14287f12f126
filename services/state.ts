import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { JWK } from 'jose';
import type { FoodState } from './food/records';
import type {
  Account,
  AccountSecrets,
  Activity,
  ActivityType,
  ClubGroup,
  CommunityGroup,
  MembershipCard,
  Post,
  PostTag,
  PrivacySetting,
  Profile,
} from './records';
import { seedState } from './seed/seed';

/** Raise it when the shape changes: an older file is then replaced by a fresh seed. */
const shape = 5;

export type Session = { memberId: string; startedUTC: string };
export type RefreshToken = { sessionId: string; replacedAt?: number };
export type SigningKey = { kid: string; privateKey: JWK; publicKey: JWK };

export type State = {
  shape: number;
  /** Newest first. An older key still vouches for tokens that it signed. */
  keys: SigningKey[];
  tokenLifetimeSeconds: number;
  sessions: Record<string, Session>;
  /** By the token's hash: the file never holds a usable token. */
  refreshTokens: Record<string, RefreshToken>;
  accounts: Record<string, Account>;
  secrets: Record<string, AccountSecrets>;
  cards: MembershipCard[];
  /** Account recoveries under way: tracking token to account. */
  recoveries: Record<string, string>;
  clubGroups: ClubGroup[];
  devices: Record<string, { userId: string; deviceType: string; token: string }>;
  profiles: Record<string, Profile>;
  privacy: Record<string, PrivacySetting[]>;
  incompleteProfiles: Record<string, Record<string, unknown>>;
  posts: Post[];
  communityGroups: CommunityGroup[];
  tags: PostTag[];
  /** By member, newest first. */
  bookmarks?: Record<string, { subjectId: string; subjectKind: number }[]>;
  /** Pictures that members sent, as Base64. */
  uploads: Record<string, { type: string; content: string }>;
  food: FoodState;
  activities: Activity[];
  activityTypes: ActivityType[];
};

export type Store = {
  state: State;
  /** Call after a change. Writes soon, and at once with `flush`. */
  save(): void;
  flush(): void;
  reset(): void;
};

export function seeded(now = new Date(), keys: SigningKey[] = []): State {
  return { shape, keys, tokenLifetimeSeconds: 3600, sessions: {}, refreshTokens: {}, ...seedState(now) };
}

function read(file: string): State | undefined {
  if (!existsSync(file)) return undefined;
  try {
    const state = JSON.parse(readFileSync(file, 'utf8')) as State;
    return state.shape === shape ? state : undefined;
  } catch {
    return undefined;
  }
}

/** Without a file the state lives in memory only. */
export function openStore({ file, fresh = false }: { file?: string; fresh?: boolean } = {}): Store {
  if (file && fresh) rmSync(file, { force: true });
  let timer: NodeJS.Timeout | undefined;

  const store: Store = {
    state: (file && read(file)) || seeded(),
    save() {
      if (file) timer ??= setTimeout(store.flush, 100);
    },
    flush() {
      clearTimeout(timer);
      timer = undefined;
      if (!file) return;
      mkdirSync(dirname(file), { recursive: true });
      // A half-written file must never take the place of a whole one.
      writeFileSync(`${file}.new`, JSON.stringify(store.state), { mode: 0o600 });
      renameSync(`${file}.new`, file);
    },
    reset() {
      store.state = seeded(new Date(), store.state.keys);
      store.save();
    },
  };
  return store;
}
