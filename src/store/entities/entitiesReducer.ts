import type { Reducer, StoreAction } from '../types';
import {
  ADD_ENTITIES,
  ADD_ENTITIES_OF_TYPE,
  type Entity,
  type EntityId,
  type EntityMap,
  type Merge,
  REMOVE_ENTITIES,
  SET_ENTITY,
  UPDATE_ENTITIES,
} from './entityActions';
import { type EntityType, strictIdCheck } from './entityTypes';

export type EntitiesState = Partial<Record<EntityType, EntityMap>>;

const noEntities: EntityMap = {};

const entityReducer = (state: Entity | undefined, action: StoreAction): Entity | undefined => {
  const { data, merge } = (action.payload ?? {}) as { data: Entity; merge: Merge };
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

const ofTypeReducer = (state: EntityMap, action: StoreAction, isStrict: boolean): EntityMap => {
  const { entityId, predicate } = action.meta ?? {};
  if (entityId !== undefined && entityId !== null) {
    const key = String(entityId);
    const id = (action.payload as { data?: Entity | null } | undefined)?.data?.id;
    if (isStrict && action.type === SET_ENTITY && id !== undefined && differs(key, id)) {
      throw new Error(`Strict id check failed: key "${key}" of entity does not match id "${id}"`);
    }
    const next = entityReducer(state[key], action);
    return next === undefined || next === state[key] ? state : { ...state, [key]: next };
  }
  switch (action.type) {
    case ADD_ENTITIES_OF_TYPE: {
      const added = action.payload as EntityMap;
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
      const matches = (entity: Entity) => wanted.every(([field, value]) => entity[field] === value);
      const changed = Object.entries(state).filter(([, entity]) => entity && matches(entity));
      if (changed.length === 0) return state;
      const next = changed.map(([key, entity]) => [key, entityReducer(entity, action)]);
      return { ...state, ...Object.fromEntries(next) };
    }
    default:
      return state;
  }
};

export const entitiesReducer: Reducer<EntitiesState> = (state = {}, action) => {
  const type = action.meta?.entityType;
  if (type) {
    const previous = state[type] ?? noEntities;
    const next = ofTypeReducer(previous, action, strictIdCheck.includes(type));
    return next === previous ? state : { ...state, [type]: next };
  }
  if (action.type !== ADD_ENTITIES) return state;

  const added = Object.entries(action.payload as EntitiesState) as [EntityType, EntityMap][];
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

export const getEntity = <E = Entity>(entities: EntitiesState, type: EntityType, id: EntityId) =>
  entities[type]?.[String(id)] as E | undefined;
