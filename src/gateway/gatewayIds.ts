/** One gateway per service, version and way of signing in; the ids are used exactly as they stand. */
export const gatewayIds = {
  GATEWAY_ACCOUNT: 'gateway_account',
  GATEWAY_ACCOUNT_V2: 'gateway_account_v2',
  GATEWAY_ACCOUNT_AUTH: 'gateway_account_auth',
  GATEWAY_ACCOUNT_V2_AUTH: 'gateway_account_v2_auth',
  GATEWAY_ACCOUNT_IDS: 'gateway_account_identity_server',
  GATEWAY_COMMUNITY_AUTH: 'gateway_community_auth',
  GATEWAY_COMMUNITY_V2_AUTH: 'gateway_community_v2_auth',
  GATEWAY_COMMUNITY_V3_AUTH: 'gateway_community_v3_auth',
  GATEWAY_COMMUNITY_V4_AUTH: 'gateway_community_v4_auth',
  GATEWAY_CONTENT_V1: 'gateway_content_v1',
  GATEWAY_CONTENT_V2: 'gateway_content_v2',
  GATEWAY_CONTENT_V3: 'gateway_content_v3',
  GATEWAY_CONTENT_AUTH: 'gateway_content_auth',
  GATEWAY_CONTENT_V1_AUTH: 'gateway_content_auth_v1',
  GATEWAY_CONTENT_V2_AUTH: 'gateway_content_auth_v2',
  GATEWAY_MESSAGE_AUTH: 'gateway_message_auth',
  GATEWAY_MESSAGE_V2_AUTH: 'gateway_message_v2_auth',
  GATEWAY_FOOD_AUTH: 'gateway_food_auth',
  GATEWAY_ACTIVITY_AUTH: 'gateway_activity_auth',
  GATEWAY_ACTIVITY_V2_AUTH: 'gateway_activity_v2_auth',
  GATEWAY_BETAFEATURE_AUTH: 'gateway_betafeature_auth',
  GATEWAY_PAYMENT_AUTH: 'gateway_payment_auth',
  GATEWAY_SHOP_AUTH: 'gateway_shop_auth',
  GATEWAY_GROUP_ACCOUNT: 'gateway_group_account',
  GATEWAY_LEARNING_CONTENT_AUTH: 'gateway_learning_content_auth',
  // The app builds no client for these three.
  GATEWAY_ACCOUNT_MIGRATION: 'gateway_account_migration',
  GATEWAY_MIGRATION_AUTH: 'gateway_migration_auth',
  GATEWAY_GROUP_SEARCH: 'gateway_group_search',
} as const;

export type GatewayId = (typeof gatewayIds)[keyof typeof gatewayIds];

export const registryKeys = {
  AUTHENTICATION_HELPER: 'authentication_helper',
  USER_MANAGER: 'user_manager',
  AUTHENTICATION_MANAGER: 'authentication_manager',
  ...gatewayIds,
} as const;
