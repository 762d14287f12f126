// No screen calls these yet. One that does needs clients for the two migration gateways, and must follow `GO_TO_WEB_PATH`.
import { requireOwnId } from '@/auth/account/requireOwnId';
import { CONFIG } from '@/config/buildConfig';
import { createPath } from '@/config/createPath';
import { webRoutes } from '@/config/webRoutes';
import { refusalOf, statusOf } from '@/gateway/GatewayError';
import { gatewayIds, registryKeys } from '@/gateway/gatewayIds';
import { accepting, apiGet, apiPost, apiPut } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { serviceRegistry } from '@/gateway/serviceRegistry';
import { openInAppBrowser } from '@/navigation/links/inAppBrowser';
import { createAction, creatorOf } from '@/store/actions';
import type { AppThunk, GetState } from '@/store/types';
import {
  type Change,
  GET_MIGRATIONS,
  GET_MIGRATIONS_STATE,
  GET_MIGRATIONS_SUMMARY,
  GET_VERIFIABLE_RESOURCE,
  SET_VERIFIABLE_RESOURCE,
} from './migrationSlice';
import { pollUntil } from './pollUntil';
import {
  type Fields,
  fieldsSchema,
  MigrationErrorStateToString,
  MigrationState,
  MigrationStaticError,
  migrationErrorCodes,
  migrationPersonalDetailFields,
  migrationSchema,
  migrationStatusCodes,
  pickFilledFields,
  ResourceType,
  ResourceTypeString,
  resourceSchema,
} from './records';

const SIGN_UP = 'migrationActions/SIGN_UP';
const MIGRATION_SET_SECURITY_ANSWER_STATE = 'migrationActions/MIGRATION_SET_SECURITY_ANSWER_STATE';
const SET_MIGRATION_USER_ID = 'migrationActions/SET_MIGRATION_USER_ID';
const ACCEPT_LOCK = 'migrationActions/ACCEPT_LOCK';
const PUT_VERIFIABLE_RESOURCE = 'migrationActions/PUT_VERIFIABLE_RESOURCE';
export const GO_TO_WEB_PATH = 'migrationActions/GO_TO_WEB_PATH';

declare module '@/store/actions' {
  interface Payloads {
    [SET_MIGRATION_USER_ID]: { userId: string | number };
    [GO_TO_WEB_PATH]: string;
  }
}

const { GATEWAY_ACCOUNT_MIGRATION: OPEN, GATEWAY_MIGRATION_AUTH: SIGNED_IN } = gatewayIds;
const POLL_INTERVAL = 5000;
const POLL_TIMEOUT = 180_000;

/** Whoever catches it should go to `path`. */
export class RedirectError extends Error {
  override readonly name = 'RedirectError';

  constructor(
    readonly path: string,
    message = `page should redirect to "${path}"`,
  ) {
    super(message);
  }
}

const goTo = creatorOf(GO_TO_WEB_PATH);
const errorPage = (errorState: string) =>
  createPath(webRoutes.MIGRATION_ERROR.replace(/[()]/g, ''), { errorState });
const ownPath = (getState: GetState, rest: string) => `/migrations/${getState().migration.id}/${rest}`;

const askForSecurityQuestion = async () => {
  await openInAppBrowser(`${CONFIG.web?.account?.host}${webRoutes.MIGRATION_SET_SECURITY_QUESTION}`);
  return true;
};

export const setMigrationUserId = (userId: string | number) =>
  createAction(SET_MIGRATION_USER_ID, { userId });

export const signUp =
  ({
    legacyPassword,
    newPassword,
  }: {
    legacyPassword: string;
    newPassword?: string;
  }): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const options = accepting(200, s.record({}, { requireNewPassword: s.flag, id: s.id }));
    const { requireNewPassword, id } = await dispatch(
      apiPost(SIGN_UP, OPEN, '/migration/sign-up', { legacyPassword, newPassword }, options),
    );
    if (requireNewPassword) return dispatch(goTo(webRoutes.MIGRATION_UPDATE_PASSWORD));
    if (id) dispatch(setMigrationUserId(id));
    return askForSecurityQuestion();
  };

export const setSecurityAnswerState = () =>
  apiPost(MIGRATION_SET_SECURITY_ANSWER_STATE, OPEN, '/migration/update-state-to-security-answer-set');

export const getMigrations = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const query = { userId: requireOwnId(getState), limit: 1, sort: '-id' };
  const answer = s.wrapped(s.list(migrationSchema));
  try {
    return await dispatch(apiGet(GET_MIGRATIONS, SIGNED_IN, '/migrations', query, { answer }));
  } catch (error) {
    const hasNone =
      statusOf(error) === migrationStatusCodes.STATUS_404 &&
      refusalOf(error)?.code === migrationErrorCodes.NOT_FOUND;
    throw hasNone ? new RedirectError(errorPage(MigrationStaticError.NOT_ALLOWED)) : error;
  }
};

export const getMigrationsState = (): AppThunk<Promise<{ data: number }>> => (dispatch, getState) =>
  dispatch(
    apiGet(GET_MIGRATIONS_STATE, SIGNED_IN, ownPath(getState, 'state'), null, {
      answer: s.wrapped(s.number),
    }),
  );

export const getMigrationsSummary = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const path = ownPath(getState, 'resources/summary');
  return dispatch(apiGet(GET_MIGRATIONS_SUMMARY, SIGNED_IN, path, null, { answer: s.wrapped(fieldsSchema) }));
};

const errorStates = Object.keys(MigrationErrorStateToString).map(Number);

const pagesByState: Partial<Record<number, string>> = {
  [MigrationState.LOCKING_LEGACY_MEMBER]: webRoutes.MIGRATION_LOADING,
  [MigrationState.LOADING_LEGACY_DATA]: webRoutes.MIGRATION_LOADING,
  [MigrationState.LEGACY_DATA_LOADED]: webRoutes.MIGRATION_DATA_CHECK,
  [MigrationState.IMPORTING]: webRoutes.MIGRATION_TRANSFER,
  [MigrationState.COMPLETING]: webRoutes.MIGRATION_TRANSFER,
  [MigrationState.COMPLETED]: webRoutes.MIGRATION_TRANSFER,
  ...Object.fromEntries(errorStates.map((state) => [state, errorPage(MigrationStaticError.DEFAULT)])),
};

const redirectToMigrationErrorPage = (): AppThunk<unknown> => (dispatch, getState) =>
  errorStates.includes(Number(getState().migration.migrationState))
    ? dispatch(goTo(errorPage(MigrationStaticError.DEFAULT)))
    : true;

/** Waits for one of the states, then goes to its page. */
export const pollingCurrentMigrationsState =
  (states: number[] = Object.values(MigrationState)): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    try {
      const ask = () => dispatch(getMigrationsState());
      const { data: state } = await pollUntil(
        ask,
        ({ data }) => states.includes(data),
        POLL_INTERVAL,
        POLL_TIMEOUT,
      );
      if (state === MigrationState.SECURITY_ANSWER_NOT_SET) return await askForSecurityQuestion();
      return dispatch(goTo(pagesByState[state] ?? webRoutes.MIGRATION_CONFIRM));
    } catch {
      return dispatch(redirectToMigrationErrorPage());
    }
  };

export const acceptLock = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  await dispatch(apiPost(ACCEPT_LOCK, SIGNED_IN, ownPath(getState, 'accept-lock')));
  const { LOCKING_LEGACY_MEMBER, LOADING_LEGACY_DATA, LEGACY_DATA_LOADED } = MigrationState;
  return dispatch(
    pollingCurrentMigrationsState([
      LOCKING_LEGACY_MEMBER,
      LOADING_LEGACY_DATA,
      LEGACY_DATA_LOADED,
      ...errorStates,
    ]),
  );
};

export const getVerifiableResource =
  (type: ResourceType): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const query = { migrationId: getState().migration.id, type };
    return dispatch(
      apiGet(GET_VERIFIABLE_RESOURCE, SIGNED_IN, '/verifiable-resources', query, { answer: resourceSchema }),
    );
  };

export const setVerifiableResource = (
  resource: Pick<Change, 'type' | 'data'>,
  updateAtIndex?: Change['updateAtIndex'],
  isArray?: boolean,
) => createAction(SET_VERIFIABLE_RESOURCE, { ...resource, updateAtIndex, isArray });

export const putVerifiableResource =
  (type: ResourceType, fields?: Parameters<typeof pickFilledFields>[0]): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const resource = getState().migration[ResourceTypeString[type]];
    if (!resource) throw new Error(`"${ResourceTypeString[type]}" has not been read yet`);
    const { id, data } = resource;
    const body = fields && type !== ResourceType.ADDRESSES ? pickFilledFields(fields, data as Fields) : data;
    return dispatch(
      apiPut(PUT_VERIFIABLE_RESOURCE, SIGNED_IN, `/verifiable-resources/${id}/verified-data`, body),
    );
  };

export const putVerifiableResources = (): AppThunk<Promise<unknown>> => async (dispatch) => {
  await Promise.all([
    dispatch(putVerifiableResource(ResourceType.PERSONAL_DETAILS, migrationPersonalDetailFields)),
    dispatch(putVerifiableResource(ResourceType.ADDRESSES)),
  ]);
  return dispatch(goTo(webRoutes.MIGRATION_TRANSFER));
};

export const redirectToMember = (): AppThunk<Promise<void>> => async () => {
  const manager = serviceRegistry.getValue<{ refreshLogin: () => Promise<unknown> }>(
    registryKeys.AUTHENTICATION_MANAGER,
  );
  if (!manager) throw new Error('No authentication manager is registered');
  await manager.refreshLogin();
  await openInAppBrowser(CONFIG.web?.member?.host ?? '');
};
