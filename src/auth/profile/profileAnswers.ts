import * as v from 'valibot';
import { fieldHandlers, handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const CHECK_USER_NAME_REGISTERED = 'profileActions/CHECK_USER_NAME_REGISTERED';
export const UPDATE_USER_NAME = 'profileActions/UPDATE_USERNAME';
export const UPDATE_AVATAR = 'profileActions/UPDATE_AVATAR';
export const BUILD_PROFILE = 'profileActions/BUILD_PROFILE';
export const UPDATE_USER_TIME_ZONE = 'profileActions/UPDATE_USER_TIME_ZONE';
export const ADD_MEMBER_TO_GROUP = 'profileActions/ADD_MEMBER_TO_GROUP';
export const CLOSED_HOME_POPUP = 'profileActions/CLOSED_HOME_POPUP';

/** What the last profile changes were answered with. */
const stateShape = v.object({
  usernameCheck: v.optional(v.union([v.boolean(), v.literal('')])),
  username: v.optional(v.unknown()),
  avatar: v.optional(v.unknown()),
  userTimeZone: v.optional(v.unknown()),
  addMemberToGroup: v.optional(v.unknown()),
  userEvents: v.nullable(v.array(v.object({ userEventType: v.number() }))),
  profile: v.optional(v.unknown()),
});
type ProfileState = v.InferOutput<typeof stateShape>;
export const savedProfile = savedAs(1, stateShape);

declare module '@/store/actions' {
  interface Payloads {
    [CHECK_USER_NAME_REGISTERED]: { data: boolean };
    [UPDATE_USER_NAME]: Promise<{ data?: unknown } | undefined>;
    [UPDATE_AVATAR]: Promise<{ data?: unknown } | undefined>;
    [BUILD_PROFILE]: Promise<{ data?: unknown } | undefined>;
    [UPDATE_USER_TIME_ZONE]: Promise<{ data?: unknown } | undefined>;
    [ADD_MEMBER_TO_GROUP]: Promise<{ data?: unknown } | undefined>;
    [CLOSED_HOME_POPUP]: undefined | Promise<unknown>;
  }
}

declare module '@/store/rootState' {
  interface RootState {
    profile: ProfileState;
  }
}

const CLOSED_HOME_POPUP_EVENT = 1;

const { setData } = fieldHandlers<ProfileState>();

export const profileReducer = handleActionsAsync<ProfileState>(
  {
    [CHECK_USER_NAME_REGISTERED]: setData('usernameCheck'),
    [UPDATE_USER_NAME]: setData('username'),
    [UPDATE_AVATAR]: setData('avatar'),
    [BUILD_PROFILE]: setData('profile'),
    [UPDATE_USER_TIME_ZONE]: setData('userTimeZone'),
    [ADD_MEMBER_TO_GROUP]: setData('addMemberToGroup'),
    [CLOSED_HOME_POPUP]: (state) => ({
      ...state,
      userEvents: [{ userEventType: CLOSED_HOME_POPUP_EVENT }],
    }),
  },
  { usernameCheck: '', username: '', avatar: '', userTimeZone: '', addMemberToGroup: '', userEvents: null },
);
