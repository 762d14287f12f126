import * as v from 'valibot';
import { decodeToken, type TokenClaims } from '@/platform/jsonWebToken';
import { createAction, creatorOf } from '@/store/actions';
import { handleActionsAsync } from '@/store/handleActionsAsync';
import { savedAs } from '@/store/savedSlices';

export const SET_AUTH_TOKENS = 'authenticationActions/SET_AUTH_TOKENS';
export const SET_USER_INFO = 'authenticationAction/SET_USER_INFO';
export const SUCCESSFUL_LOGIN = 'authenticationActions/SUCCESSFUL_LOGIN';

/** The claims that are kept, each with the account field it stands for. */
export const JWT_CLAUSE_MAP = {
  sub: 'id',
  preferred_username: 'userName',
  role: 'roles',
  zoneinfo: 'timeZoneId',
  account_state: 'accountState',
  group_id: 'groupId',
} as const;

export type UserInfo = Pick<TokenClaims, keyof typeof JWT_CLAUSE_MAP>;

/** Never saved: the access token lives in memory only. */
type AuthenticationState = { accessToken: string | null; userInfo: UserInfo | null };

/** Whose the saved slices are; nobody's once the member has signed out. */
const lastMemberShape = v.object({ id: v.nullable(v.string()) });
type LastMember = v.InferOutput<typeof lastMemberShape>;
export const savedLastMember = savedAs(1, lastMemberShape);

declare module '@/store/actions' {
  interface Payloads {
    [SET_AUTH_TOKENS]: { accessToken: string; userInfo?: TokenClaims };
    [SET_USER_INFO]: TokenClaims;
    [SUCCESSFUL_LOGIN]: { id: string };
  }
}

declare module '@/store/rootState' {
  interface RootState {
    authentication: AuthenticationState;
    lastMember: LastMember;
  }
}

export const setAuthTokens = (accessToken: string) => createAction(SET_AUTH_TOKENS, { accessToken });
export const setUserInfo = creatorOf(SET_USER_INFO);
/** Says that the member is in; nothing of the state changes. */
export const successfulLogin = ({ id }: { id: string }) => createAction(SUCCESSFUL_LOGIN, { id });

const pickUserInfo = (claims: TokenClaims): UserInfo => ({
  sub: claims.sub,
  preferred_username: claims.preferred_username,
  role: claims.role,
  zoneinfo: claims.zoneinfo,
  account_state: claims.account_state,
  group_id: claims.group_id,
});

export const authenticationReducer = handleActionsAsync<AuthenticationState>(
  {
    [SET_AUTH_TOKENS]: (_state, { payload }) => ({
      accessToken: payload.accessToken,
      userInfo: pickUserInfo(decodeToken(payload.accessToken)),
    }),
    [SET_USER_INFO]: (state, { payload }) => ({
      ...state,
      userInfo: pickUserInfo(payload),
    }),
  },
  { accessToken: null, userInfo: null },
);

export const lastMemberReducer = handleActionsAsync<LastMember>(
  {
    [SET_AUTH_TOKENS]: (state, { payload }) => {
      const id = decodeToken(payload.accessToken).sub ?? null;
      return id === state.id ? state : { id };
    },
  },
  { id: null },
);

export const getAccessTokenSelector = (slice: AuthenticationState) => slice.accessToken;
export const hasAccessTokenSelector = (slice: AuthenticationState) => Boolean(slice.accessToken);
