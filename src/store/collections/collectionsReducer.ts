import type { Reducer } from '../types';
import { META_PROP_COLLECTION } from './collectionActions';
import { COLLECTION_WILDCARD } from './collectionIds';
import { type CollectionRecord, collectionReducer, emptyCollection } from './collectionReducer';

export type CollectionsState = Record<string, CollectionRecord>;

const initialState: CollectionsState = {};

export const collectionsReducer: Reducer<CollectionsState> = (state = initialState, action) => {
  const id = action.meta?.[META_PROP_COLLECTION] as string | undefined;
  if (!id) return state;

  if (!id.endsWith(COLLECTION_WILDCARD)) {
    const next = collectionReducer(state[id] ?? emptyCollection, action);
    return next === state[id] ? state : { ...state, [id]: next };
  }
  const prefix = id.slice(0, -COLLECTION_WILDCARD.length);
  const changed = Object.entries(state)
    .filter(([key]) => key.startsWith(prefix))
    .map(([key, record]) => [key, collectionReducer(record, action)] as const)
    .filter(([key, record]) => record !== state[key]);
  return changed.length === 0 ? state : { ...state, ...Object.fromEntries(changed) };
};
