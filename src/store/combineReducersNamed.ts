import type { Reducer, StoreAction } from './types';

/** A reducer still to be told where in the state tree it stands. */
export type NamedReducer<S> = ((path: string) => Reducer<S>) & { isNamedReducer: true };

export type ReducerMap<S> = { [K in keyof S]: Reducer<S[K]> | NamedReducer<S[K]> };

export const namedReducer = <S>(at: (path: string) => Reducer<S>): NamedReducer<S> =>
  Object.assign(
    (path: string) => {
      if (typeof path !== 'string') {
        throw new Error(
          'A reducer created with combineReducersNamed() should only be included in another named reducer.',
        );
      }
      return at(path);
    },
    { isNamedReducer: true as const },
  );

/** Combines slices like `combineReducers`, and tells every nested named reducer its dotted path. */
export const combineReducersNamed = <S extends object>(map: ReducerMap<S>): NamedReducer<S> =>
  namedReducer((path) => {
    const prefix = path === '' ? '' : `${path}.`;
    const keys = Object.keys(map) as (keyof S & string)[];
    const reducers = keys.map((key) => {
      const reducer = map[key];
      const isNamed = 'isNamedReducer' in reducer;
      return [key, (isNamed ? reducer(prefix + key) : reducer) as Reducer<S[typeof key]>] as const;
    });
    return (state: S | undefined, action: StoreAction): S => {
      let changed = state === undefined;
      const next = {} as S;
      for (const [key, reducer] of reducers) {
        const previous = state?.[key];
        next[key] = reducer(previous, action);
        changed ||= next[key] !== previous;
      }
      return changed ? next : (state as S);
    };
  });
