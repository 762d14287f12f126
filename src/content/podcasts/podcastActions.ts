import { apiGetCollection, GET_NEXT } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { collectionClearAll } from '@/store/collections/collectionActions';
import { memberPodcasts } from '@/store/collections/collectionIds';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk } from '@/store/types';
import { aboutPageSchema, episodeSchema, type PodcastCategory } from './records';

export const GET_PODCASTS = 'podcastActions/GET_PODCASTS';
export const GET_ABOUT_PODCASTS = 'podcastActions/ABOUT_PODCASTS';
export const GET_EPISODE_DETAILS = 'podcastActions/GET_EPISODE_DETAILS';

export const ABOUT_PAGE_ID = 'aboutPodcast';

const { GATEWAY_CONTENT_V2_AUTH: CONTENT } = gatewayIds;
const { PAGE, PODCAST } = entityTypes;
const PAGE_SIZE = 12;

/** Each category has a list of its own, so that a late answer can't land under another. */
export const episodeListId = (category: PodcastCategory) => memberPodcasts({ category: String(category) });

export const getFilteredPodcasts = (category: PodcastCategory, more = false) =>
  apiGetCollection(
    GET_PODCASTS,
    CONTENT,
    category === '' ? '/member-podcasts' : `/member-podcasts?category=${category}`,
    episodeListId(category),
    { limit: PAGE_SIZE, offset: more ? GET_NEXT : 0 },
    { answer: s.page(s.feed(episodeSchema)), entityType: PODCAST, caching: false },
  );

export const getPodcasts = (more = false) => getFilteredPodcasts('', more);

export const clearPodcastCollection = (): AppThunk => (dispatch) => {
  dispatch(collectionClearAll(memberPodcasts()));
};

export const getAboutPodcasts = (slug = 'member-podcast') =>
  apiGetEntity(GET_ABOUT_PODCASTS, CONTENT, `pages/${slug}`, PAGE, ABOUT_PAGE_ID, {
    answer: s.wrapped(aboutPageSchema),
    caching: false,
  });

export const getEpisodeDetails = (slug: string) =>
  apiGetEntity(
    GET_EPISODE_DETAILS,
    CONTENT,
    `/member-podcasts/${slug}`,
    PODCAST,
    { findEntity: (episode) => episode.slug === slug, getId: ({ id }) => id },
    { answer: s.wrapped(episodeSchema), caching: false },
  );
