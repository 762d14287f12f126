import { userIsModeratorSelector } from '@/common/tiles/posts/moderators';
import { postTagSchema } from '@/common/tiles/posts/records';
import { apiGetCollection, collectionCachingNoPagination } from '@/gateway/apiGetCollection';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { collectionIds } from '@/store/collections/collectionIds';
import { dedupeAsyncThunk } from '@/store/dedupeAsyncThunk';
import { entityTypes } from '@/store/entities/entityTypes';
import type { AppDispatch, AppThunk } from '@/store/types';

const GET_COMMUNITY_TAGS = 'communityActions/GET_COMMUNITY_TAGS';
const GET_COMMUNITY_USERNAMES = 'communityActions/GET_COMMUNITY_USERNAMES';

/** The tags that the member may use. One that doesn't say is for moderators only. */
export const getCommunityTags = dedupeAsyncThunk(
  (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
    const isModerator = userIsModeratorSelector(getState());
    const usable = s.map(s.feed(postTagSchema), (tags) =>
      tags.filter(({ moderatorOnly }) => isModerator || moderatorOnly === false),
    );
    return dispatch(
      apiGetCollection(
        GET_COMMUNITY_TAGS,
        gatewayIds.GATEWAY_CONTENT_V2_AUTH,
        '/community-post-tags',
        collectionIds.COMMUNITY_TAGS,
        {},
        { answer: s.page(usable), entityType: entityTypes.TAG, caching: collectionCachingNoPagination },
      ),
    );
  },
);

const suggestionSchema = s.record({ id: s.id, userName: s.text, avatar: s.orElse(s.text, '') });
export type MentionSuggestion = s.Infer<typeof suggestionSchema>;

/** The members who may be meant by what is typed after an "@". */
export const getCommunityUsernames = async (dispatch: AppDispatch, userName: string) => {
  const { data } = await dispatch(
    apiGet(
      GET_COMMUNITY_USERNAMES,
      gatewayIds.GATEWAY_COMMUNITY_AUTH,
      '/mentions',
      { userName },
      {
        answer: s.wrapped(s.feed(suggestionSchema)),
      },
    ),
  );
  return data;
};
