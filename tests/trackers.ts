import { secureStore } from '@/platform/storage/secureStore';
import { tokenHash } from '../services/identity/tokens';
import { club } from './club';

const clients = {
  fitbit: { provider: 'Fitbit', clientId: 'halvora' },
  google: { provider: 'Google Fit', clientId: 'halvora-ios' },
};

/** As after a sign-in at the tracker: it and the phone hold the tokens "access" and "refresh". */
export async function signInAtTracker(entry: keyof typeof clients, { isExpired = false } = {}) {
  const access = { hash: tokenHash('access'), expiresAt: isExpired ? 0 : Number.MAX_SAFE_INTEGER };
  club.state.trackers.grants.push({ ...clients[entry], access, refreshHash: tokenHash('refresh') });
  await secureStore.write(entry, JSON.stringify({ accessToken: 'access', refreshToken: 'refresh' }));
}
