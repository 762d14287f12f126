import { secureStore } from '@/platform/storage/secureStore';

const ENTRY = 'refreshtoken';

let last: Promise<unknown> = Promise.resolve();

/** One operation after the other, so that a token written late can't outlive the sign-out that removed it. */
const inTurn = <T>(operation: () => Promise<T>): Promise<T> => {
  const result = last.then(operation);
  last = result.catch(() => undefined);
  return result;
};

const remove = async (): Promise<void> => {
  try {
    await secureStore.remove(ENTRY);
  } catch {
    // A token that can't be removed is made useless.
    await secureStore.remove(ENTRY).catch(() => secureStore.write(ENTRY, ''));
  }
};

export const storeRefreshToken = (token: string): Promise<void> =>
  inTurn(async () => {
    try {
      if ((await secureStore.read(ENTRY)) !== token) await secureStore.write(ENTRY, token);
    } catch {
      await secureStore.remove(ENTRY).catch(() => undefined);
      await secureStore.write(ENTRY, token);
    }
  });

/** True once no token is left, also when there was none. */
export const clearRefreshToken = (): Promise<true> =>
  inTurn(async (): Promise<true> => {
    await remove();
    return true;
  });

/** The stored token; null when there is none or it can't be read. */
export const hasRefreshToken = (): Promise<string | null> =>
  inTurn(async () => (await secureStore.read(ENTRY)) || null).catch(() => null);
