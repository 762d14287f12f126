import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';

/** What the last profile changes were answered with. */
export type ProfileState = {
  usernameCheck?: boolean | '';
  username?: unknown;
  avatar?: unknown;
  userTimeZone?: unknown;
  addMemberToGroup?: unknown;
  userEvents: { userEventType: number }[] | null;
  profile?: unknown;
};

declare module '@/store/rootState' {
  interface RootState {
    profile: ProfileState;
  }
}

const CLOSED_HOME_POPUP_EVENT = 1;

const { setData } = fieldHandlers<ProfileState>();

export const profileReducer = handleActionsAsync<ProfileState>(
  {
    'profileActions/CHECK_USER_NAME_REGISTERED': setData('usernameCheck'),
    'profileActions/UPDATE_USERNAME': setData('username'),
    'profileActions/UPDATE_AVATAR': setData('avatar'),
    'profileActions/BUILD_PROFILE': setData('profile'),
    'profileActions/UPDATE_USER_TIME_ZONE': setData('userTimeZone'),
    'profileActions/ADD_MEMBER_TO_GROUP': setData('addMemberToGroup'),
    'profileActions/CLOSED_HOME_POPUP': (state) => ({
      ...state,
      userEvents: [{ userEventType: CLOSED_HOME_POPUP_EVENT }],
    }),
  },
  { usernameCheck: '', username: '', avatar: '', userTimeZone: '', addMemberToGroup: '', userEvents: null },
);
