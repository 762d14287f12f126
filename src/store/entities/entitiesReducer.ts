import type { Reducer, StoreAction } from '../types';
import {
  ADD_ENTITIES,
  ADD_ENTITIES_OF_TYPE,
  type Entity,
  type EntityId,
  type EntityMaps,
  type EntityRef,
  REMOVE_ENTITIES,
  SET_ENTITY,
  UPDATE_ENTITIES,
} from './entityActions';
import { type EntityType, type StoredType, strictIdCheck } from './entityTypes';

export type EntitiesState = EntityMaps;

// All kinds are kept alike; that a record fits its kind is seen to by the actions' creators.
type AnyRecord = Record<string, unknown>;
type AnyMap = Record<string, AnyRecord>;
type AnyMaps = Partial<Record<EntityType, AnyMap>>;
type Merge = boolean | ((stored: AnyRecord, change: AnyRecord) => AnyRecord);

const noEntities: AnyMap = {};

const entityReducer = (state: AnyRecord | undefined, action: StoreAction): AnyRecord | undefined => {
  const { data, merge } = (action.payload ?? {}) as { data: AnyRecord; merge: Merge };
  switch (action.type) {
    case SET_ENTITY:
      if (merge === false) return data;
      if (typeof merge === 'function') return merge(state ?? {}, data);
      return { ...state, ...data };
    case UPDATE_ENTITIES:
      return { ...state, ...data };
    default:
      return state;
  }
};

const differs = (key: string, id: unknown) => String(id) !== key;

const ofTypeReducer = (state: AnyMap, action: StoreAction, isStrict: boolean): AnyMap => {
  const { entityId, predicate } = action.meta ?? {};
  if (entityId !== undefined && entityId !== null) {
    const key = String(entityId);
    const id = (action.payload as { data?: AnyRecord | null } | undefined)?.data?.id;
    if (isStrict && action.type === SET_ENTITY && id !== undefined && differs(key, id)) {
      throw new Error(`Strict id check failed: key "${key}" of entity does not match id "${id}"`);
    }
    const next = entityReducer(state[key], action);
    return next === undefined || next === state[key] ? state : { ...state, [key]: next };
  }
  switch (action.type) {
    case ADD_ENTITIES_OF_TYPE: {
      const added = action.payload as AnyMap;
      const wrong = isStrict && Object.keys(added).find((key) => differs(key, added[key]?.id));
      if (wrong) {
        throw new Error(
          `Strict id check failed: key "${wrong}" of entity does not match id "${added[wrong]?.id}"`,
        );
      }
      return { ...state, ...added };
    }
    case REMOVE_ENTITIES: {
      const ids = new Set((action.payload as EntityId[]).map(String));
      const kept = Object.entries(state).filter(([key]) => !ids.has(key));
      return kept.length === Object.keys(state).length ? state : Object.fromEntries(kept);
    }
    case UPDATE_ENTITIES: {
      const wanted = Object.entries((predicate as Record<string, unknown> | null) ?? {});
      const matches = (entity: AnyRecord) => wanted.every(([field, value]) => entity[field] === value);
      const changed = Object.entries(state).filter(([, entity]) => entity && matches(entity));
      if (changed.length === 0) return state;
      const next = changed.map(([key, entity]) => [key, entityReducer(entity, action)]);
      return { ...state, ...Object.fromEntries(next) };
    }
    default:
      return state;
  }
};

const byTypeReducer: Reducer<AnyMaps> = (state = {}, action) => {
  const type = action.meta?.entityType;
  if (type) {
    const previous = state[type] ?? noEntities;
    const next = ofTypeReducer(previous, action, strictIdCheck.includes(type));
    return next === previous ? state : { ...state, [type]: next };
  }
  if (action.type !== ADD_ENTITIES) return state;

  const added = Object.entries(action.payload as AnyMaps) as [EntityType, AnyMap][];
  for (const [kind, map] of added) {
    if (strictIdCheck.includes(kind) && Object.keys(map).some((key) => differs(key, map[key]?.id))) {
      throw new Error(`Strict id check failed: key of ${kind} entity must match entity id`);
    }
  }
  return {
    ...state,
    ...Object.fromEntries(added.map(([kind, map]) => [kind, { ...state[kind], ...map }])),
  };
};

export const entitiesReducer = byTypeReducer as Reducer<EntitiesState>;

/** A link may name any id, "constructor" too. */
export const getEntity = <T extends StoredType>(entities: EntitiesState, type: T, id: EntityId) => {
  const map = entities[type];
  const key = String(id);
  return ((map && Object.hasOwn(map, key) && map[key]) || undefined) as Entity<T> | undefined;
};

/** Every stored record of a kind's map. */
export const recordsOf = <E>(map: Record<string, E | null> | undefined): E[] =>
  Object.values(map ?? {}).filter((record) => record !== null);

/** What a reference names, if it is of one of these kinds; with none given, of whichever. */
export const resolveRef = <T extends StoredType>(
  entities: EntitiesState,
  { type, id }: EntityRef,
  types: T[],
) => (types.length === 0 || types.includes(type as T) ? getEntity(entities, type as T, id) : undefined);
