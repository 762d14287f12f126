import type { AppConfig, ServiceName } from '@/config/buildConfig';
import { screenIds } from '@/config/screenIds';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { debugLog } from '@/platform/reporting/debugLog';
import type { AppDispatch, AppThunk, GetState } from '@/store/types';
import { GatewayClient, type GatewayOptions, type SentRequest } from './GatewayClient';
import { type GatewayId, gatewayIds as ids } from './gatewayIds';
import { paramsSerializer } from './query';
import { serviceRegistry } from './serviceRegistry';

const log = debugLog('setupInjects');

/** What signing in lends to the gateways; the app hands it over, as signing in itself makes requests. */
type SignInServices = {
  /** The member's access token, renewed first when it has expired. */
  useAuthentication: (getState: GetState, dispatch: AppDispatch) => Promise<string>;
  clearUserData: () => AppThunk<Promise<unknown>>;
};

const tokenGateways: [GatewayId, ServiceName][] = [
  [ids.GATEWAY_ACCOUNT_AUTH, 'account'],
  [ids.GATEWAY_ACCOUNT_V2_AUTH, 'account_v2'],
  [ids.GATEWAY_COMMUNITY_AUTH, 'community'],
  [ids.GATEWAY_COMMUNITY_V2_AUTH, 'community_v2'],
  [ids.GATEWAY_COMMUNITY_V3_AUTH, 'community_v3'],
  [ids.GATEWAY_COMMUNITY_V4_AUTH, 'community_v4'],
  [ids.GATEWAY_CONTENT_AUTH, 'content'],
  [ids.GATEWAY_CONTENT_V1_AUTH, 'content_v1'],
  [ids.GATEWAY_CONTENT_V2_AUTH, 'content_v2'],
  [ids.GATEWAY_MESSAGE_AUTH, 'message'],
  [ids.GATEWAY_FOOD_AUTH, 'food'],
  [ids.GATEWAY_ACTIVITY_AUTH, 'activity'],
  [ids.GATEWAY_ACTIVITY_V2_AUTH, 'activity_v2'],
  [ids.GATEWAY_BETAFEATURE_AUTH, 'betafeature'],
  [ids.GATEWAY_PAYMENT_AUTH, 'payment'],
  [ids.GATEWAY_SHOP_AUTH, 'shop'],
  [ids.GATEWAY_LEARNING_CONTENT_AUTH, 'learning_content'],
];

const openGateways: [GatewayId, ServiceName][] = [
  [ids.GATEWAY_ACCOUNT, 'account'],
  [ids.GATEWAY_ACCOUNT_V2, 'account_v2'],
  [ids.GATEWAY_CONTENT_V1, 'content_v1'],
  [ids.GATEWAY_CONTENT_V2, 'content_v2'],
  [ids.GATEWAY_CONTENT_V3, 'content_v3'],
  [ids.GATEWAY_GROUP_ACCOUNT, 'group_account'],
];

/** Builds every gateway from the configuration, then makes them known under their ids. */
export const setupInjects = (
  config: AppConfig,
  dispatch: AppDispatch,
  goToSingleScreen: (screenId: typeof screenIds.SPLASHSCREEN) => Promise<unknown>,
  { useAuthentication, clearUserData }: SignInServices,
): void => {
  let isLoggingOut = false;
  const onUnauthorized = async () => {
    if (isLoggingOut) return;
    log('got 401, performing unauthorizedLogout');
    isLoggingOut = true;
    try {
      await dispatch(clearUserData());
      isLoggingOut = false;
      await goToSingleScreen(screenIds.SPLASHSCREEN);
    } catch (errorObject) {
      isLoggingOut = false;
      captureErrorReport({ errorMessage: 'Error signing out after a refused request', errorObject });
    }
  };

  const addToken = async (request: SentRequest) => {
    if (!request.getState) {
      throw new Error(
        'When using the authentication hook\non the Gateway, you should pass the setState to the options when doing\n' +
          `the Gateway call. Check the action that executes this API call\n: ${request.url}`,
      );
    }
    const token = await useAuthentication(request.getState, dispatch);
    request.headers = { ...request.headers, Authorization: `Bearer ${token}` };
  };
  const addBasicCredential = async (request: SentRequest) => {
    if (!config.basicAuth) return;
    request.headers = { ...request.headers, Authorization: `Basic ${config.basicAuth}` };
  };

  const build = (baseURL: string, options: Partial<GatewayOptions> = {}) =>
    new GatewayClient({ baseURL, paramsSerializer, onUnauthorized, ...options });
  const addressOf = (service: ServiceName) => config.api[service].host + config.api[service].path;

  const gateways: [GatewayId, GatewayClient][] = [
    ...openGateways.map(([id, service]): [GatewayId, GatewayClient] => [id, build(addressOf(service))]),
    ...tokenGateways.map(([id, service]): [GatewayId, GatewayClient] => [
      id,
      build(addressOf(service), { beforeRequest: addToken }),
    ]),
    [
      ids.GATEWAY_MESSAGE_V2_AUTH,
      build(config.api.message.host + config.api.message_v2.path, { beforeRequest: addToken }),
    ],
    [
      ids.GATEWAY_ACCOUNT_IDS,
      build(config.api.account.host, { beforeRequest: addBasicCredential, withCredentials: true }),
    ],
  ];
  for (const [id, client] of gateways) serviceRegistry.setValue(id, client);
};
