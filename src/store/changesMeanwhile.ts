import {
  COLLECTION_REMOVE_REFS,
  COLLECTION_UNSHIFT,
  type CollectionPayloads,
} from './collections/collectionActions';
import type { CollectionRecord } from './collections/collectionReducer';
import { collectionsReducer } from './collections/collectionsReducer';
import { entitiesReducer } from './entities/entitiesReducer';
import {
  type Entity,
  type EntityId,
  type EntityMaps,
  REMOVE_ENTITIES,
  SET_ENTITY,
  UPDATE_ENTITIES,
} from './entities/entityActions';
import type { StoredType } from './entities/entityTypes';
import type { StoreAction, StoreMiddleware } from './types';

/** What has happened since a request was sent, and its answer may not know. */
export type Meanwhile = {
  /** To the stored records and lists. */
  changes: StoreAction[];
  /** The same was asked for later, and has been answered. */
  isOutdated: boolean;
};

export const nothingSince: Meanwhile = { changes: [], isOutdated: false };

/** By what they ask for, in the order in which they were sent. */
const underWay = new Map<Meanwhile, string>();

/** What an answer tells is no change: another one, to a later request, may know better. */
export const fromAnswer = <A extends StoreAction>(action: A): A => ({
  ...action,
  meta: { ...action.meta, isFromAnswer: true },
});

const changing = [UPDATE_ENTITIES, REMOVE_ENTITIES, COLLECTION_UNSHIFT, COLLECTION_REMOVE_REFS];

const isChange = ({ type, payload, meta }: StoreAction) => {
  if (meta?.isFromAnswer) return false;
  if (type !== SET_ENTITY) return changing.includes(type);
  const { data, merge } = payload as { data: unknown; merge: unknown };
  // A whole record is one that was just created: no answer from before holds it.
  return merge !== false || data === null;
};

export const noteChanges: StoreMiddleware = () => (next) => (action) => {
  if (isChange(action)) for (const { changes } of underWay.keys()) changes.push(action);
  return next(action);
};

/** Waits for the answer to a request that has just been sent. */
export const withMeanwhile = async <R>(
  subject: string,
  request: Promise<R>,
): Promise<{ answer: R; meanwhile: Meanwhile }> => {
  const meanwhile: Meanwhile = { changes: [], isOutdated: false };
  underWay.set(meanwhile, subject);
  try {
    const answer = await request;
    for (const [earlier, its] of underWay) {
      if (earlier === meanwhile) break;
      if (its === subject) earlier.isOutdated = true;
    }
    return { answer, meanwhile };
  } finally {
    underWay.delete(meanwhile);
  }
};

/** A record out of the answer, as it stands after the changes; nothing if it has been removed. */
export const newestRecord = <T extends StoredType>(
  type: T,
  id: EntityId,
  record: Entity<T>,
  { changes }: Meanwhile,
): Entity<T> | null | undefined => {
  const key = String(id);
  const maps = changes
    .filter(({ meta }) => meta?.entityId === undefined || String(meta.entityId) === key)
    .reduce(entitiesReducer, { [type]: { [key]: record } } as EntityMaps);
  return maps[type]?.[key] as Entity<T> | null | undefined;
};

/** The same for a list that the answer has filled. */
export const newestList = (id: string, list: CollectionRecord, { changes }: Meanwhile): CollectionRecord =>
  changes
    .flatMap((change) => {
      if (change.type !== COLLECTION_UNSHIFT) return change;
      // The answer may hold it already.
      const { refs } = change.payload as CollectionPayloads[typeof COLLECTION_UNSHIFT];
      return [{ ...change, type: COLLECTION_REMOVE_REFS, payload: { refs } }, change];
    })
    .reduce(collectionsReducer, { [id]: list })[id] ?? list;
