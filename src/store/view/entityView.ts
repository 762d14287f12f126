import { createSelector } from 'reselect';
import { namedReducer } from '../combineReducersNamed';
import { type Entity, type EntityRef, SET_ENTITY_VIEW_REF } from '../entities/entityActions';
import type { RootState } from '../types';

export type EntityView = { ref: EntityRef | null };
/** What a page shows, and how many of its requests are under way. */
export type EntityViewRecord = EntityView & { loading: number };

const initialState: EntityView = { ref: null };

/** The record that one page shows; takes only references addressed to its own path. */
export const entityViewReducer = namedReducer<EntityView>((path) => (state = initialState, action) => {
  if (action.type !== SET_ENTITY_VIEW_REF || action.meta?.target !== path) return state;
  const { id, type } = action.payload as EntityRef;
  return { ...state, ref: { id, type } };
});

export const makeEntitySelector = <E = Entity>() =>
  createSelector(
    [(state: Pick<RootState, 'entities'>) => state.entities, (_state: unknown, { ref }: EntityView) => ref],
    (entities, ref) => (ref ? (entities[ref.type]?.[String(ref.id)] as E | undefined) : undefined),
  );
