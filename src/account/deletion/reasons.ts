import type { PlainMessageKey } from '@/messages/catalogue';

/** The reasons' texts carry these numbers, so the gap stays. */
export const DeleteAccountRouteIds = {
  FORGOT_PASSWORD: 0,
  RESTART_JOURNEY: 2,
  APP_PROBLEM: 3,
  CARD_PIN: 4,
  REJOINED_MEMBER: 5,
  DELETE_ACCOUNT: 6,
  OTHER: 7,
} as const;
export type DeleteAccountRouteId = (typeof DeleteAccountRouteIds)[keyof typeof DeleteAccountRouteIds];

type Route = {
  advice: PlainMessageKey;
  /** The sentence that ends in the support line's number. */
  getInTouch?: PlainMessageKey;
  needsPassword?: boolean;
};

const ids = DeleteAccountRouteIds;
const toAnybody = 'deleteAccount.routes.getInTouch';
const toSupport = 'deleteAccount.routes.getInTouchSupport';

export const deleteAccountRoutes: Record<DeleteAccountRouteId, Route> = {
  [ids.FORGOT_PASSWORD]: { advice: 'deleteAccount.routes.logInDescription', getInTouch: toSupport },
  [ids.RESTART_JOURNEY]: { advice: 'deleteAccount.routes.restartDescription', needsPassword: true },
  [ids.APP_PROBLEM]: { advice: 'deleteAccount.routes.appNotWorkingDescription', getInTouch: toSupport },
  [ids.CARD_PIN]: { advice: 'deleteAccount.routes.cardAndPinDescription', getInTouch: toAnybody },
  [ids.REJOINED_MEMBER]: { advice: 'deleteAccount.routes.rejoinedDescription', getInTouch: toAnybody },
  [ids.DELETE_ACCOUNT]: { advice: 'deleteAccount.routes.deleteDescription', needsPassword: true },
  [ids.OTHER]: { advice: 'deleteAccount.routes.otherDescription', getInTouch: toAnybody },
};
