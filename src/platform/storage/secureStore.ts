import * as SecureStore from 'expo-secure-store';

const options: SecureStore.SecureStoreOptions = {
  // Readable for a push message that arrives while the phone is locked, but never copied to another phone.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

/** The phone's keychain or keystore. */
export const secureStore = {
  read: (key: string): Promise<string | null> => SecureStore.getItemAsync(key, options),
  write: (key: string, value: string): Promise<void> => SecureStore.setItemAsync(key, value, options),
  remove: (key: string): Promise<void> => SecureStore.deleteItemAsync(key, options),
};
