/** The system's answers about following a member across apps. */
export const appTrackingStatus = {
  AUTHORIZED: 'authorized',
  DENIED: 'denied',
  NOT_DETERMINED: 'not-determined',
  RESTRICTED: 'restricted',
  UNAVAILABLE: 'unavailable',
} as const;
export type AppTrackingStatus = (typeof appTrackingStatus)[keyof typeof appTrackingStatus];
