export const measurementFields = {
  START_WEIGHT: 'startWeight',
  START_DATE: 'startDate',
  INITIAL_WEIGHT: 'initialWeight',
  TARGET_WEIGHT: 'targetWeight',
  WEIGHT_UNIT: 'weightUnit',
  HEIGHT_UNIT: 'heightUnit',
  HEIGHT: 'height',
} as const;

export const journeyFields = {
  RESTART_JOURNEY: 'restartJourney',
} as const;

export const userDetailFields = {
  USER_NAME: 'userName',
  FIRST_NAME: 'firstName',
  FULL_NAME: 'fullName',
  LAST_NAME: 'lastName',
  DATE_OF_BIRTH: 'dateOfBirth',
  AVATAR: 'avatar',
  PHONE_NUMBER: 'phoneNumber',
  TIME_ZONE: 'timeZoneId',
  GENDER: 'gender',
  IS_PREGNANT: 'isPregnant',
  WARNING_IS_PREGNANT: 'isPregnantWarning',
  CHOSEN_GROUP: 'chosenGroup',
  IS_BREASTFEEDING: 'isBreastfeeding',
  BABY_DATE_OF_BIRTH: 'babyDateOfBirth',
  SECURITY_QUESTION: 'securityQuestionId',
  SECURITY_ANSWER: 'securityQuestionAnswer',
  BABY_REMINDER_EMAIL_ADDRESS: 'babyReminderEmailAddress',
  INVITE_ID: 'inviteId',
  WEIGH_IN_DAY: 'weighInDay',
  JOIN_HALL_OF_FAME: 'joinHallOfFame',
  LIVE_EVENT_DAY: 'dayOfWeek',
  LIVE_EVENT_TIME_SLOT: 'timeSlot',
  GROUP_JOIN_DATE: 'groupJoinDate',
  GROUP_JOIN_DATE_RADIO: 'groupJoinDateRadio',
  GROUP_DAY: 'groupDay',
  USE_CURRENT_WEIGHT: 'useCurrentWeight',
  RECORD_WEIGHT: 'recordWeight',
} as const;

export const membershipCardFields = {
  CARD_NUMBER: 'cardNumber',
  PIN: 'pin',
} as const;

export const emailFields = {
  EMAIL_ADDRESS: 'email',
  NEW_EMAIL_ADDRESS: 'newEmail',
  CONFIRM_EMAIL_ADDRESS: 'emailConfirm',
  CONTACT_MESSAGE: 'contactMessage',
  CATEGORY: 'category',
  VEGETARIAN: 'isVegetarian',
} as const;

export const passwordFields = {
  NEW_PASSWORD: 'newPassword',
  OLD_PASSWORD: 'oldPassword',
  PASSWORD: 'password',
  CONFIRM_PASSWORD: 'passwordConfirm',
} as const;

export const addressFields = {
  PERSONAL_DETAILS: 'personalDetails',
  YOUR_ADDRESS: 'yourAddress',
  SHIPPING_ADDRESS: 'shippingAddress',
  BILLING_ADDRESS: 'billingAddress',
  ADDRESS_LINE_1: 'addressLine1',
  ADDRESS_LINE_2: 'addressLine2',
  ADDRESS_LINE_3: 'addressLine3',
  CITY_OR_TOWN: 'city',
  COUNTY: 'county',
  COUNTY_IE: 'countyIe',
  ZIP_OR_POSTAL: 'zip',
  STATE: 'state',
  COUNTRY: 'country',
  GROUP_SEARCH_POST_CODE: 'groupSearchPostcode',
} as const;

export const termsFields = {
  CONTINUE_WITHOUT_JOINING: 'continueWithoutJoining',
  SUPPORT_EMAIL: 'receiveSupportEmails',
  NOTIFICATION_EMAIL: 'receiveEmailNotifications',
  TERMS_OF_USE: 'termsOfUse',
  PRIVACY_POLICY: 'privacyPolicy',
  RECEIVE_CONSULTANT_SUPPORT_EMAILS: 'receiveConsultantSupportEmails',
  TOS_VERSION: 'termsOfServiceVersion',
} as const;

export const shopFields = {
  REGION: 'region',
} as const;

export const extendMembershipFields = {
  TERMS_AND_CONDITIONS: 'termsAndConditions',
  SUPPORT_EMAIL: 'receiveSupportEmails',
} as const;

export const notificationFields = {
  PUSH_OPT_OUT: 'pushOptOut',
} as const;

export const loginFields = {
  USER_NAME: 'userName',
  PASSWORD: 'password',
  REMEMBER_ME: 'rememberMe',
} as const;

export const formBooleans = {
  YES: 1,
  NO: 0,
} as const;

export const appSignUp = {
  ANDROID: 'android',
  APPLE: 'apple',
} as const;

export const medicalFields = {
  NONE: 'None',
  HAS_MEDICAL_CONDITIONS: 'hasMedicalConditions',
  ARE_MEDICAL_CONDITIONS: 'medical',
  ACTIVE_EATING_DISORDER: 'activeEatingDisorder',
  MEDICAL_CONDITIONS_TERMS: 'medicalConditionTerms',
  NONE_NUMBER: 13,
  ARTHRITIS: 0,
  COELIAC_DISEASE: 1,
  DIABETES: 2,
  HEART_DISEASE: 3,
  HIGH_BLOOD_PRESSURE: 4,
  HIGH_CHOLESTEROL: 5,
  OSTEOPOROSIS: 6,
  FOOD_ALLERGIES: 8,
  IBS: 9,
  LACTOSE_INTOLERANCE: 10,
  PCOS: 11,
  WEIGHT_LOSS_SURGERY: 12,
  WEIGHT_LOSS_MEDICATION: 15,
} as const;

/** Condition number to the text the services take. */
export const medicalFieldsToString: Partial<Record<number | string, string>> = {
  0: 'Arthritis',
  1: 'CeliacDisease',
  2: 'Diabetes',
  3: 'HeartDisease',
  4: 'HighBloodPresure',
  5: 'HighCholesterol',
  6: 'Osteoporosis',
  8: 'FoodAllergies',
  9: 'IrritableBowelSyndrome',
  10: 'LactoseIntolerance',
  11: 'PolycysticOvarySyndrome',
  12: 'WeightLossSurgery',
  15: 'WeightLossMedication',
  None: 'None',
};

export const dietaryFields = {
  NO_PREFERENCE: 'NoPreference',
  HAS_PREFERENCE: 'diet',
  NO_PREFERENCE_NUMBER: 13,
  VEGETARIAN: 0,
  EXCLUDE_RED_MEAT: 5,
  EXCLUDE_PORK: 1,
  EXCLUDE_POULTRY: 6,
  EXCLUDE_FISH: 2,
  EXCLUDE_EGGS: 7,
  EXCLUDE_DAIRY: 3,
  EXCLUDE_NUTS: 8,
  EXCLUDE_GLUTEN: 4,
  VEGAN: 11,
} as const;

/** Preference number to the text the services take. */
export const dietaryFieldsToString: Partial<Record<number, string>> = {
  0: 'Vegetarian',
  1: 'ExcludePork',
  2: 'ExcludeFish',
  3: 'ExcludeDairy',
  4: 'ExcludeGluten',
  5: 'ExcludeRedMeat',
  6: 'ExcludePoultry',
  7: 'ExcludeEggs',
  8: 'ExcludeNuts',
  11: 'Vegan',
};
