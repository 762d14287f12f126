import Constants from 'expo-constants';
import { Platform } from 'react-native';

export type ServiceName =
  | 'account'
  | 'account_v2'
  | 'content'
  | 'content_v1'
  | 'content_v2'
  | 'content_v3'
  | 'community'
  | 'community_v2'
  | 'community_v3'
  | 'community_v4'
  | 'message'
  | 'message_v2'
  | 'food'
  | 'activity'
  | 'activity_v2'
  | 'betafeature'
  | 'payment'
  | 'shop'
  | 'group_account'
  | 'learning_content';

export type OidcSettings = {
  authority: string;
  client_id: string;
  metadataUrl?: string;
  metadata?: { token_endpoint: string; jwks_uri: string };
  signingKeys?: { kid: string }[];
};

export type LiveChatSettings = { serviceAPI: string; organizationId: string; developerName: string };

export type AppConfig = {
  web?: Partial<Record<'account' | 'member' | 'public' | 'shop', { host: string }>>;
  api: Record<ServiceName, { host: string; path: string }>;
  oidc: OidcSettings;
  clientIdIOS: string;
  clientIdAndroid: string;
  groupSearchUrl: string;
  mumsToBeUrl: string;
  kitchenSiteUrl: string;
  /** The supermarket's page of the club's food range. */
  foodRangeUrl: string;
  /** Host of the companion planner web site; links to its day summary open the planner tab. */
  plannerSiteHost: string;
  /** The club's own web domains; their subdomains count too. */
  ownDomains: string[];
  /** Takes the analytics events of members who have consented. */
  analytics?: { url: string };
  crashReporter?: { dsn: string };
  consentManager?: { enableFeature: boolean; appID: string; cdnLocation: string };
  brightCove?: Record<'accountId' | 'policyKey' | 'baseUrl' | 'analyticsUrl' | 'player', string>;
  quiz?: { host: string };
  googlePlaces?: { host: string; apiKey: string };
  /** A stand-in that brings push messages to the browser build. */
  browserPush?: { host: string };
  liveChat?: LiveChatSettings;
  basicAuth?: string;
  fitbit: { siteHost: string; apiHost: string; clientId: string; clientSecret?: string };
  googleAPI: Record<
    'issuer' | 'apiHost' | 'clientId' | 'redirectUrl' | 'android_clientId' | 'android_redirectUrl',
    string
  >;
};

type MarketSettings = {
  supportEmail: string;
  globalApp: { appName: string; appStoreID: string; playStoreId: string };
  marketSchemaUrl: string;
  /** The club's earlier app, which some members still use. */
  legacyApp?: { appStoreID: string; playStoreId: string };
};

type Build = {
  ENVIRONMENT: string;
  MARKET: string;
  CONFIG: AppConfig;
  market: MarketSettings;
  push?: object;
};

const build = Constants.expoConfig?.extra?.build as Build;

export const DEBUG = __DEV__;
export const ISIPAD = Platform.OS === 'ios' && Platform.isPad;
export const ENVIRONMENT = build.ENVIRONMENT;
export const MARKET = build.MARKET;
export const CONFIG = build.CONFIG;
export const HAS_PUSH_SERVICE = build.push !== undefined;
export const BUILD_VERSION = Constants.expoConfig?.version ?? '0.0.0';
/** What the market table takes from the build rather than from its own constants. */
export const marketSettings = build.market;
