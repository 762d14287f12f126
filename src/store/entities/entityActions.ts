import { createAction } from '../actions';
import type { Entities, EntityType, StoredType } from './entityTypes';

export const SET_ENTITY = 'entityActions/SET_ENTITY';
export const UPDATE_ENTITIES = 'entityActions/UPDATE_ENTITIES';
export const ADD_ENTITIES = 'entityActions/ADD_ENTITIES';
export const ADD_ENTITIES_OF_TYPE = 'entityActions/ADD_ENTITIES_OF_TYPE';
export const REMOVE_ENTITIES = 'entityActions/REMOVE_ENTITIES';
export const SET_ENTITY_VIEW_REF = 'entityActions/SET_ENTITY_VIEW_REF';

export type EntityId = string | number;

/** Where a fetched record came from, so that a caching rule can tell a full record from a list's. */
type EntitySource = { type: 'api'; path: string; actionType: string };

export type Stamp = { _source?: EntitySource; _updated?: number };

/** A stored record of a kind. */
export type Entity<T extends StoredType = StoredType> = Entities[T] & Stamp;
/** Null where a record has been emptied. */
export type EntityMap<T extends StoredType> = Record<string, Entity<T> | null>;
export type EntityMaps = { [T in StoredType]?: EntityMap<T> };
export type EntityRef<T extends EntityType = EntityType> = { type: T; id: EntityId };

declare module '../actions' {
  interface Payloads {
    [SET_ENTITY]: { data: unknown; merge: unknown };
    [UPDATE_ENTITIES]: { data: object };
    [ADD_ENTITIES]: EntityMaps;
    [ADD_ENTITIES_OF_TYPE]: Record<string, unknown>;
    [REMOVE_ENTITIES]: EntityId[];
    [SET_ENTITY_VIEW_REF]: EntityRef;
  }
}

type FieldsOf<E> = E extends unknown ? keyof E : never;
/** The fields of `Data` that a kind's record doesn't have. */
export type StrayFields<T extends StoredType, Data> = Exclude<FieldsOf<Data>, FieldsOf<Entity<T>>>;
/** Lenient records have so few certain fields that one would pass for another. */
type Only<T extends StoredType, Data> = Data & Record<StrayFields<T, Data>, never>;

/** Makes the record from a change; where none is stored yet, it starts from an empty one. */
export type MergeFunction<T extends StoredType, Change> = (
  stored: Partial<Entity<T>>,
  change: Change,
) => Partial<Entity<T>>;

type SetEntityAction = ReturnType<typeof createAction<typeof SET_ENTITY>>;

/** Replaces a record. Null empties it: lists that still name it skip it. */
export function setEntity<T extends StoredType, Data extends Entity<T>>(
  entityType: T,
  entityId: EntityId,
  data: Only<T, Data> | null,
  merge?: boolean,
): SetEntityAction;
/** Lays fields over the stored ones. */
export function setEntity<T extends StoredType, Data extends Partial<Entity<T>>>(
  entityType: T,
  entityId: EntityId,
  data: Only<T, Data>,
  merge: true,
): SetEntityAction;
export function setEntity<T extends StoredType, Change>(
  entityType: T,
  entityId: EntityId,
  data: Change,
  merge: MergeFunction<T, Change>,
): SetEntityAction;
export function setEntity(
  entityType: StoredType,
  entityId: EntityId,
  data: unknown,
  merge: unknown = false,
): SetEntityAction {
  return createAction(SET_ENTITY, { data, merge }, { entityType, entityId });
}

/** Lays fields over every record of a kind, or over those that have the predicate's values. */
export const updateEntities = <T extends StoredType, Data extends Partial<Entity<T>>>(
  entityType: T,
  data: Only<T, Data>,
  predicate: Partial<Entity<T>> | null = null,
) => createAction(UPDATE_ENTITIES, { data }, { entityType, predicate });

export const addEntities = (map: EntityMaps) => createAction(ADD_ENTITIES, map);

export const addEntitiesOfType = <T extends StoredType>(map: EntityMap<NoInfer<T>>, entityType: T) =>
  createAction(ADD_ENTITIES_OF_TYPE, map, { entityType });

export const removeEntities = (ids: EntityId | EntityId[], entityType: EntityType) =>
  createAction(REMOVE_ENTITIES, ([] as EntityId[]).concat(ids), { entityType });

/** Points a page's slot, named by its path in the state tree, at the record it shows. */
export const setEntityViewRef = (target: string, { id, type }: EntityRef) =>
  createAction(SET_ENTITY_VIEW_REF, { id, type }, { target });
