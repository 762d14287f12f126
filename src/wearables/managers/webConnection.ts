import {
  authorize,
  type OAuthConfig,
  OAuthError,
  type OAuthTokens,
  refresh,
  revoke,
} from '@/platform/oauth/oauthClient';
import { secureStore } from '@/platform/storage/secureStore';
import { withTimeLimit } from '@/platform/withTimeLimit';
import { readTokenOwner } from '../tokenOwner';
import { READING_TIMEOUT, UNAUTHORIZED } from './wearableManager';

/** A provider that is down or can't be reached has not turned the member away. */
const isRefusal = (error: unknown) =>
  error instanceof OAuthError && (error.status === 400 || error.status === 401);

/** What the trackers with a web sign-in share: the tokens in the secure store's `entry`, and requests with them. */
export const webConnection = (entry: string, config: OAuthConfig, log: (line: string) => void) => {
  const obtain = async (request: () => Promise<OAuthTokens>) => {
    const owner = await readTokenOwner();
    const tokens = await request();
    // Kept, they would pass for those of whoever has signed in meanwhile.
    if ((await readTokenOwner()) !== owner) throw new Error(`The member who asked ${entry} has gone`);
    await secureStore.write(entry, JSON.stringify(tokens));
  };

  const readTokens = async (): Promise<OAuthTokens> => {
    const stored = await secureStore.read(entry);
    if (!stored) throw new Error(`Not signed in to ${entry}`);
    return JSON.parse(stored);
  };

  const renew = async () => {
    const { refreshToken } = await readTokens();
    if (!refreshToken) throw new Error(UNAUTHORIZED);
    return refresh(config, refreshToken).catch((error) => {
      throw isRefusal(error) ? new Error(UNAUTHORIZED) : error;
    });
  };

  const send = async (address: string, body?: object) => {
    const headers = { Authorization: `Bearer ${(await readTokens()).accessToken}` };
    const posting = body && {
      method: 'POST',
      headers: { ...headers, 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    };
    return withTimeLimit(READING_TIMEOUT, async (signal) => {
      const response = await fetch(address, { headers, signal, ...posting });
      return { status: response.status, text: await response.text() };
    });
  };

  return {
    signIn: {
      connect: () => obtain(() => authorize(config)),

      async disconnect() {
        const { refreshToken } = await readTokens();
        if (!refreshToken) return;
        await revoke(config, refreshToken).catch((error) => {
          // Access that the member has taken back at the provider is ended already.
          if (!isRefusal(error)) throw error;
        });
      },

      hasActiveConnection: async () => (await secureStore.read(entry)) !== null,
    },

    /** With a body it is posted. */
    read: async (address: string, body?: object): Promise<unknown> =>
      JSON.parse((await send(address, body)).text),

    /** For the first request of a sync: an expired token is renewed, once. */
    async readRenewing(address: string): Promise<unknown> {
      let response = await send(address);
      if (response.status === 401) {
        log('The access token was refused (401); renewing it');
        await obtain(renew);
        response = await send(address);
      }
      if (response.status === 401) throw new Error(UNAUTHORIZED);
      // Read as an answer, a provider's complaint would pass for a day without workouts.
      if (response.status >= 400) throw new Error(`${entry} answered ${response.status}`);
      return JSON.parse(response.text);
    },
  };
};
