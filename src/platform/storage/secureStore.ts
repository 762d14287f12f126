import * as SecureStore from 'expo-secure-store';

const options: SecureStore.SecureStoreOptions = {
  // Readable for a push message that arrives while the phone is locked, but never copied to another phone.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

const READS = 3;
const PAUSE = 200;

/** Android's keystore fails a read now and then, and answers it a moment later. */
const read = async (key: string, readsLeft = READS - 1): Promise<string | null> => {
  try {
    return await SecureStore.getItemAsync(key, options);
  } catch (error) {
    if (readsLeft === 0) throw error;
    await new Promise<void>((resolve) => setTimeout(resolve, PAUSE));
    return read(key, readsLeft - 1);
  }
};

/** The phone's keychain or keystore. */
export const secureStore = {
  read: (key: string): Promise<string | null> => read(key),
  write: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value, options),
  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(key, options),
};
