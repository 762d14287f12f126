import * as s from '@/gateway/schema';

/** Where the move of a member from the club's former system stands. */
export const MigrationState = {
  INITIAL: 1,
  FINAL: 2,
  SECURITY_ANSWER_NOT_SET: 3,
  SECURITY_ANSWER_SET: 4,
  LOCKING_LEGACY_MEMBER: 5,
  LOADING_LEGACY_DATA: 6,
  LEGACY_MEMBER_UNLOCKED_DUE_TO_FAILURE: 7,
  LOCK_LEGACY_MEMBER_FAILED: 8,
  LEGACY_DATA_LOADED: 9,
  UNLOCKING_LEGACY_MEMBER: 10,
  UNLOCKING_LEGACY_MEMBER_FAILED: 11,
  IMPORTING: 12,
  FAILED: 13,
  COMPLETING: 14,
  COMPLETED: 15,
  ROLLING_BACK: 16,
  IMPORT_FAILING: 17,
} as const;

export const MigrationErrorStateToString: Partial<Record<number, string>> = {
  [MigrationState.LEGACY_MEMBER_UNLOCKED_DUE_TO_FAILURE]: 'legacyMemberUnlockedDueToFailure',
  [MigrationState.LOCK_LEGACY_MEMBER_FAILED]: 'lockLegacyMemberFailed',
  [MigrationState.UNLOCKING_LEGACY_MEMBER_FAILED]: 'unlockingLegacyMemberFailed',
  [MigrationState.FAILED]: 'failed',
  [MigrationState.ROLLING_BACK]: 'rollingBack',
  [MigrationState.IMPORT_FAILING]: 'importFailing',
};

export const MigrationStaticError = { DEFAULT: 'default', NOT_ALLOWED: 'not-allowed' } as const;

/** The kinds of records that the member checks before they are brought over. */
export const ResourceType = {
  PERSONAL_DETAILS: 1,
  AWARDS: 2,
  HEIGHTS: 3,
  TARGETS: 4,
  ADDRESSES: 5,
  NOTES: 6,
  WEIGHTS: 7,
  DAILY_PLANS: 8,
  ORDERS: 9,
  ACTIVITIES: 10,
  ACTIVITY_AWARDS: 11,
  FAVOURITE_ZEROFOODS: 12,
  FAVOURITE_BONAVITS: 13,
  FAVOURITE_RECIPES: 14,
  FAVOURITE_ZETS: 15,
  FAVOURITE_ACTIVITIES: 16,
  PAYMENT_CARDS: 17,
} as const;
export type ResourceType = (typeof ResourceType)[keyof typeof ResourceType];

export const ResourceTypeString = {
  1: 'personalDetails',
  2: 'awards',
  3: 'heights',
  4: 'targets',
  5: 'addresses',
  6: 'notes',
  7: 'weights',
  8: 'dailyPlans',
  9: 'orders',
  10: 'activities',
  11: 'activityAwards',
  12: 'favouriteZerofoods',
  13: 'favouriteBonavits',
  14: 'favouriteRecipes',
  15: 'favouriteZets',
  16: 'favouriteActivities',
  17: 'paymentCards',
} as const satisfies Record<ResourceType, string>;

export const migrationErrorCodes = {
  LOGIN_VALIDATORS_LEGACY: 'login.validators.legacy',
  NOT_FOUND: 'notfound',
  ANTIFORGERY: 'antiforgery',
  FROZEN_IS_Pregnant: 'frozenIsPregnant',
  MIGRATION_UNAUTHORIZED: 'migration-unauthorized',
} as const;

export const migrationPersonalDetailFields = {
  USER_NAME: 'userName',
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  DATE_OF_BIRTH: 'dateOfBirth',
  PHONE_NUMBER: 'phoneNumber',
  MEDICAL_PROFILE: 'medicalProfile',
  FOOD_PROFILE: 'foodProfile',
} as const;

export const migrationStatusCodes = { STATUS_404: 404, STATUS_409: 409 } as const;

export const fieldsSchema = s.dictionary(s.anything);
export type Fields = s.Infer<typeof fieldsSchema>;

export const migrationSchema = s.record({ id: s.id, userId: s.id, state: s.number });
export type Migration = s.Infer<typeof migrationSchema>;

export const resourceSchema = s.record({
  id: s.id,
  type: s.oneOf(...Object.values(ResourceType)),
  data: s.either(s.list(fieldsSchema), fieldsSchema),
});
export type MigrationResource = s.Infer<typeof resourceSchema>;

/** Only what has a value: an emptied field is not sent. */
export const pickFilledFields = (
  fields: readonly string[] | Record<string, string>,
  source: Fields,
): Fields =>
  Object.fromEntries(Object.values(fields).flatMap((name) => (source[name] ? [[name, source[name]]] : [])));
