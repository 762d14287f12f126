import { type NamedReducer, namedReducer } from '../combineReducersNamed';
import type { Reducer, StoreAction } from '../types';

type Counted<S> = S & { loading: number };

const count = <S extends object>(reducer: Reducer<S>, types: string[]): Reducer<Counted<S>> => {
  const read = (state: Counted<S> | undefined, action: StoreAction): Counted<S> => {
    if (!state) return { ...reducer(undefined, action), loading: 0 };
    const next = reducer(state, action) as Counted<S>;
    if (!action.meta?.isAsync || !types.includes(action.type)) return next;
    // A request older than the last logout may still settle: never count below zero.
    return { ...next, loading: Math.max(0, state.loading + (action.meta.isFulfilled ? -1 : 1)) };
  };
  return read;
};

/** Adds to a slice how many requests of some types are under way. */
export const withLoadingCount = <S extends object>(
  reducer: NamedReducer<S>,
  types: string | string[],
): NamedReducer<Counted<S>> => namedReducer((path) => count(reducer(path), ([] as string[]).concat(types)));
