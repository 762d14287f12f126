import type { PlainMessageKey } from '@/messages/catalogue';
import { openAppStoreListingForLegacyApp } from '@/platform/system/appStore';
import { loginErrorCodes } from './loginErrorCodes';

/** Shown under the fields. */
type InlineOptions = {
  errorMessage: PlainMessageKey;
  /** Its wording where only the password was asked for. */
  errorMessagePassword?: PlainMessageKey;
};

/** Shown as an alert. The description takes the phone's system as `OS`. */
export type LoginAlertOptions = {
  errorMessage?: undefined;
  title: PlainMessageKey;
  description:
    | 'enterCredentials.errors.legacy.description'
    | 'enterCredentials.errors.jwtNotActive.description';
  secondaryButton?: PlainMessageKey;
  secondaryButtonAction?: () => void;
};

type LoginErrorOptions = InlineOptions | LoginAlertOptions;

const general: InlineOptions = { errorMessage: 'enterCredentials.errors.general.message' };

/** No token is accepted by a phone whose clock is wrong. */
export const wrongClock: LoginAlertOptions = {
  title: 'enterCredentials.errors.jwtNotActive.title',
  description: 'enterCredentials.errors.jwtNotActive.description',
};

const loginErrorOptions: Record<string, LoginErrorOptions | undefined> = {
  [loginErrorCodes.INVALID_USERNAME]: {
    errorMessage: 'enterCredentials.errors.noMatch.message',
    errorMessagePassword: 'enterCredentials.errors.noMatch.password',
  },
  [loginErrorCodes.ARCHIVED]: { errorMessage: 'enterCredentials.errors.archived.message' },
  [loginErrorCodes.LEGACY]: {
    title: 'enterCredentials.errors.legacy.title',
    description: 'enterCredentials.errors.legacy.description',
    secondaryButton: 'enterCredentials.errors.legacy.secondaryButton',
    secondaryButtonAction: openAppStoreListingForLegacyApp,
  },
  [loginErrorCodes.JWT_NOT_ACTIVE]: wrongClock,
  [loginErrorCodes.NETWORK_REQUEST_FAILED]: {
    errorMessage: 'enterCredentials.errors.networkRequestFailed.message',
  },
  [loginErrorCodes.DEFAULT]: general,
};

export const getLoginErrorOptions = (code: string): LoginErrorOptions => loginErrorOptions[code] ?? general;
