import type { Fake } from '../phone/device';

type Done<T = never> = (errors: null, result?: T) => void;

export default (({ disk, model }) => {
  const plain = disk('plain');
  const secure = disk('secure');
  let isKeystoreBusy = model.platform === 'android';
  /** Android's keystore fails now and then, and answers a moment later. */
  const readSecret = async (key: string) => {
    const isFailing = isKeystoreBusy;
    isKeystoreBusy = false;
    if (isFailing) throw new Error('Could not decrypt the value');
    return secure.get(key) ?? null;
  };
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
        getValueWithKeyAsync: readSecret,
        setValueWithKeyAsync: async (value: string, key: string) => void secure.set(key, value),
        deleteValueWithKeyAsync: async (key: string) => void secure.delete(key),
      },
    },
  };
}) satisfies Fake;
