import { getEntity, recordsOf } from '@/store/entities/entitiesReducer';
import type { EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { RootState } from '@/store/types';

export const podcastsSelector = (state: RootState) => state.entities.podcast;

export const podcastBySlugSelector = (slug: string) => (state: RootState) =>
  recordsOf(podcastsSelector(state)).find((episode) => episode.slug === slug);

/** The slug decides: an id that names another episode is passed over. */
export const episodeSelector = (state: RootState, slug: string, id?: EntityId) => {
  const byId = id === undefined ? undefined : getEntity(state.entities, entityTypes.PODCAST, id);
  return byId?.slug === slug ? byId : podcastBySlugSelector(slug)(state);
};
