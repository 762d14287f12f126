import { createSelector } from 'reselect';
import { isAction } from '../actions';
import { combineReducersNamed, namedReducer, type ReducerMap } from '../combineReducersNamed';
import { resolveRef } from '../entities/entitiesReducer';
import { type EntityRef, SET_ENTITY_VIEW_REF } from '../entities/entityActions';
import type { StoredType } from '../entities/entityTypes';
import type { RootState } from '../types';
import { withLoadingCount } from './withLoadingCount';

type EntityView = { ref: EntityRef | null };
/** What a page shows, and how many of its requests are under way. */
export type EntityViewRecord = EntityView & { loading: number };

const initialState: EntityView = { ref: null };

/** The record that one page shows; takes only references addressed to its own path. */
export const entityViewReducer = namedReducer<EntityView>((path) => (state = initialState, action) => {
  if (!isAction(action, SET_ENTITY_VIEW_REF) || action.meta?.target !== path) return state;
  const { id, type } = action.payload;
  return { ...state, ref: { id, type } };
});

/** A page that shows one record, in the slot of this name, fetched by requests of this type. */
export const pageShowing = <Slot extends string>(slot: Slot, actionType: string) =>
  combineReducersNamed({ [slot]: withLoadingCount(entityViewReducer, actionType) } as ReducerMap<
    Record<Slot, EntityViewRecord>
  >);

export const makeEntitySelector = <T extends StoredType = StoredType>(...kinds: T[]) =>
  createSelector(
    [(state: Pick<RootState, 'entities'>) => state.entities, (_state: unknown, { ref }: EntityView) => ref],
    (entities, ref) => (ref ? resolveRef(entities, ref, kinds) : undefined),
  );
