import { type Handled, handleActionsAsync } from '@/store/handleActionsAsync';

export const SET_COMMUNITY_TAB = 'communityActions/SET_COMMUNITY_TAB';

export const COMMUNITY_FEED_TAB_IDS = { POSTS: 0, FOLLOWING: 1 } as const;

export type CommunityState = { selectedCommunityTab: number };

declare module '@/store/rootState' {
  interface RootState {
    community: CommunityState;
  }
}

export const communityReducer = handleActionsAsync<CommunityState>(
  {
    [SET_COMMUNITY_TAB]: (_state, { payload }: Handled<CommunityState>) => ({
      selectedCommunityTab: payload.selectedCommunityTab,
    }),
  },
  { selectedCommunityTab: COMMUNITY_FEED_TAB_IDS.POSTS },
);
