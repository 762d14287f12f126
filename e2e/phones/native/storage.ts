import type { Fake } from '../phone/device';

type Done<T = never> = (errors: null, result?: T) => void;

export default (({ disk }) => {
  const plain = disk('plain');
  const secure = disk('secure');
  return {
    modules: {
      RNCAsyncStorage: {
        multiGet: (keys: string[], done: Done<unknown>) =>
          done(
            null,
            keys.map((key) => [key, plain.get(key) ?? null]),
          ),
        multiSet: (pairs: [string, string][], done: Done) => {
          for (const [key, value] of pairs) plain.set(key, value);
          done(null);
        },
        multiRemove: (keys: string[], done: Done) => {
          for (const key of keys) plain.delete(key);
          done(null);
        },
        getAllKeys: (done: Done<string[]>) => done(null, [...plain.keys()]),
      },
    },
    expoModules: {
      ExpoSecureStore: {
        getValueWithKeyAsync: async (key: string) => secure.get(key) ?? null,
        setValueWithKeyAsync: async (value: string, key: string) => void secure.set(key, value),
        deleteValueWithKeyAsync: async (key: string) => void secure.delete(key),
      },
    },
  };
}) satisfies Fake;
