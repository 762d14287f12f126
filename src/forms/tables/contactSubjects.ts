export const ContactFormSubjectIds = {
  ONLINE_TECHNICAL_HELP: 'id-1',
  DISABILITY_ACCESSIBILITY: 'id-3',
  CONSULTANT_RECRUITMENT: 'id-4',
  ONLINE_MEMBERSHIP: 'id-5',
  HEALTH_QUERY: 'id-6',
  GROUP_INFORMATION: 'id-7',
  GROUP_CUSTOMER_SERVICES: 'id-8',
  CRISPA_BARS: 'id-10',
  HV_RETAILER_RANGE: 'id-11',
  GROUP_TECHNICAL_HELP: 'id-12',
  EDITORIAL: 'id-13',
  SHOP_QUERY: 'id-16',
  ADVERTISEMENT_ARTWORK: 'id-17',
  REGISTRATION_AND_LOGGING_ON: 'id-18',
  VITTARA_AND_WEIGHT_LOSS_SUPPORT: 'id-19',
  ACCOUNTS_AND_MEMBERSHIP: 'id-20',
  TRANSFERRING_TO_GROUP: 'id-21',
  TRANSFERRING_TO_ONLINE: 'id-22',
  MEDIA_ENQUIRIES: 'id-23',
} as const;

/** The services offer a choice as "id-11" and take it back as "11". */
export const withoutIdPrefix = (value: string) => value.replace('id-', '');
