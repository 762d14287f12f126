import * as v from 'valibot';
import { createAction } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

const SET_COMMUNITY_TAB = 'communityActions/SET_COMMUNITY_TAB';

export const COMMUNITY_FEED_TAB_IDS = { POSTS: 0, FOLLOWING: 1 } as const;

const stateShape = v.object({ selectedCommunityTab: v.number() });
type CommunityState = v.InferOutput<typeof stateShape>;
export const savedCommunity = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [SET_COMMUNITY_TAB]: CommunityState;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    community: CommunityState;
  }
}

export const setCommunityTab = (tab: number) =>
  createAction(SET_COMMUNITY_TAB, { selectedCommunityTab: tab });

export const communityReducer = handleActionsAsync<CommunityState>(
  {
    [SET_COMMUNITY_TAB]: (_state, { payload }) => ({
      selectedCommunityTab: payload.selectedCommunityTab,
    }),
  },
  { selectedCommunityTab: COMMUNITY_FEED_TAB_IDS.POSTS },
);
