const nameOf = (key: string) => `halvora.${key}`;

/** A browser has no keychain: what is kept here dies with the tab's session. */
export const secureStore = {
  read: async (key: string): Promise<string | null> => sessionStorage.getItem(nameOf(key)),
  write: async (key: string, value: string): Promise<void> => sessionStorage.setItem(nameOf(key), value),
  remove: async (key: string): Promise<void> => sessionStorage.removeItem(nameOf(key)),
};
