import { createAction } from '../actions';
import type { EntityType } from './entityTypes';

export const SET_ENTITY = 'entityActions/SET_ENTITY';
export const UPDATE_ENTITIES = 'entityActions/UPDATE_ENTITIES';
export const ADD_ENTITIES = 'entityActions/ADD_ENTITIES';
export const ADD_ENTITIES_OF_TYPE = 'entityActions/ADD_ENTITIES_OF_TYPE';
export const REMOVE_ENTITIES = 'entityActions/REMOVE_ENTITIES';
export const SET_ENTITY_VIEW_REF = 'entityActions/SET_ENTITY_VIEW_REF';

export type EntityId = string | number;

/** Where a fetched record came from, so that a caching rule can tell a full record from a list's. */
export type EntitySource = { type: 'api'; path: string; actionType: string };

/** A server record; what its kind holds is told by whoever fetches it. */
export type Entity = { id?: EntityId; _source?: EntitySource; _updated?: number; [field: string]: unknown };
export type EntityMap = Record<string, Entity>;
export type EntityRef = { type: EntityType; id: EntityId };

/** True lays the new fields over the stored ones, false replaces the record, a function decides itself. */
export type Merge = boolean | ((existing: Entity, data: Entity) => Entity);

declare module '../actions' {
  interface Payloads {
    [SET_ENTITY]: { data: Entity | null; merge: Merge };
    [UPDATE_ENTITIES]: { data: Record<string, unknown> };
    [ADD_ENTITIES]: Partial<Record<EntityType, EntityMap>>;
    [ADD_ENTITIES_OF_TYPE]: EntityMap;
    [REMOVE_ENTITIES]: EntityId[];
    [SET_ENTITY_VIEW_REF]: EntityRef;
  }
}

/** Null in place of a record empties it: lists that still name it skip it. */
export const setEntity = (
  entityType: EntityType,
  entityId: EntityId,
  data: Entity | null,
  merge: Merge = false,
) => createAction(SET_ENTITY, { data, merge }, { entityType, entityId });

/** Lays fields over every record of a kind, or over those that have the predicate's values. */
export const updateEntities = (
  entityType: EntityType,
  data: Record<string, unknown>,
  predicate: Record<string, unknown> | null = null,
) => createAction(UPDATE_ENTITIES, { data }, { entityType, predicate });

export const addEntities = (map: Partial<Record<EntityType, EntityMap>>) => createAction(ADD_ENTITIES, map);

export const addEntitiesOfType = (map: EntityMap, entityType: EntityType) =>
  createAction(ADD_ENTITIES_OF_TYPE, map, { entityType });

export const removeEntities = (ids: EntityId | EntityId[], entityType: EntityType) =>
  createAction(REMOVE_ENTITIES, ([] as EntityId[]).concat(ids), { entityType });

/** Points a page's slot, named by its path in the state tree, at the record it shows. */
export const setEntityViewRef = (target: string, { id, type }: EntityRef) =>
  createAction(SET_ENTITY_VIEW_REF, { id, type }, { target });
