import { apiGetCollection, GET_NEXT } from '@/gateway/apiGetCollection';
import { apiGetEntity } from '@/gateway/apiGetEntity';
import { gatewayIds } from '@/gateway/gatewayIds';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { collectionIds } from '@/store/collections/collectionIds';
import { getEntity } from '@/store/entities/entitiesReducer';
import type { Entity, EntityId } from '@/store/entities/entityActions';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppThunk, RootState } from '@/store/types';
import type { PageRecord } from '@/ui/inspiration/dailyInspiration';
import { contentSlots, GET_STATIC_CONTENT } from './contentSlots';
import { type CoverPhoto, coverPhotoSchema } from './records';

export const GET_PROFILE_COVER_PHOTOS = 'staticContentActions/GET_PROFILE_COVER_PHOTOS';
export const GET_COVER_PHOTO_BY_ID = 'staticContentActions/GET_COVER_PHOTO_BY_ID';

const { GATEWAY_CONTENT_V2: PUBLIC_CONTENT, GATEWAY_CONTENT_V2_AUTH: CONTENT } = gatewayIds;
const { PAGE, COVER_PHOTO } = entityTypes;
const COVERS_PAGE_SIZE = 12;
const log = debugLog('staticContentActions');

type Page = Entity<typeof PAGE>;
type Fetched<E> = AppThunk<Promise<{ entity: E; fromCache: boolean } | undefined>>;

export const pageSelector = (state: RootState, slug: string) => getEntity(state.entities, PAGE, slug);

/**
 * A page, fetched once in a run; nothing after a failure. The slug may end in a query. Whoever reads fields of a
 * page adds them to `PageRecord` and hands over their schema.
 */
export const getStaticContent =
  (
    slug: string,
    isPublic = false,
    transformEntity?: (page: Page) => Page,
    schema: s.Schema<PageRecord> = s.record({}),
  ): Fetched<PageRecord> =>
  async (dispatch) => {
    try {
      return await dispatch(
        apiGetEntity(GET_STATIC_CONTENT, isPublic ? PUBLIC_CONTENT : CONTENT, `/pages/${slug}`, PAGE, slug, {
          answer: s.wrapped(schema),
          transformEntity,
          updateEntityView: contentSlots.PAGE,
        }),
      );
    } catch (error) {
      log(`Failed to get static content - ${messageOf(error)}`);
      return undefined;
    }
  };

/** The gallery's next page. */
export const getProfileCoverPhotos = () =>
  apiGetCollection(
    GET_PROFILE_COVER_PHOTOS,
    CONTENT,
    '/cover-photos',
    collectionIds.COVER_PHOTOS,
    { limit: COVERS_PAGE_SIZE, offset: GET_NEXT },
    {
      answer: s.page(s.feed(coverPhotoSchema)),
      entityType: COVER_PHOTO,
    },
  );

/** Each photo is kept under its own id, so that no profile shows the cover of the one seen before. */
export const coverPhotoSelector = (state: RootState, coverPhotoId: EntityId | undefined) =>
  coverPhotoId ? getEntity(state.entities, COVER_PHOTO, coverPhotoId) : undefined;

/** Gives nothing after a failure, or without an id. */
export const getCoverPhotoById =
  (coverPhotoId: EntityId | null | undefined): Fetched<CoverPhoto> =>
  async (dispatch) => {
    if (!coverPhotoId) return undefined;
    try {
      return await dispatch(
        apiGetEntity(
          GET_COVER_PHOTO_BY_ID,
          CONTENT,
          `/cover-photos/${coverPhotoId}`,
          COVER_PHOTO,
          coverPhotoId,
          {
            answer: s.wrapped(coverPhotoSchema),
            caching: false,
          },
        ),
      );
    } catch (error) {
      log(`Failed to get the cover photo - ${messageOf(error)}`);
      return undefined;
    }
  };
