/** Asked of any object by promises, React and module loaders, which must find nothing. */
const probes = /^(then|toJSON|__|\$\$)/;

/** Gives an object every method that it lacks. They answer with `answer`, in a promise if their name says so. */
export const inert = <T extends object>(own: T, answer: () => unknown = () => undefined): T =>
  new Proxy(own, {
    get(target, key, receiver) {
      if (key in target || typeof key === 'symbol' || probes.test(key))
        return Reflect.get(target, key, receiver);
      if (key === 'getConstants') return () => ({});
      return key.endsWith('Async') ? async () => answer() : answer;
    },
  });
