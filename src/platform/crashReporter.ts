import * as Sentry from '@sentry/react-native';
import { debugLog } from './debugLog';
import { withoutSecrets } from './withoutSecrets';

const logError = debugLog('Error');

export type ErrorReport = {
  errorMessage: string;
  errorObject?: unknown;
  captureContext?: Parameters<typeof Sentry.captureException>[1];
};

/** Without an address nothing is collected and nothing leaves the phone. */
export const startCrashReporter = (dsn: string | undefined): void => {
  if (!dsn) return;
  Sentry.init({
    dsn,
    maxBreadcrumbs: 100,
    tracePropagationTargets: [],
    sendDefaultPii: false,
    beforeSend: (event, { originalException }) => {
      const message = (originalException as { message?: unknown } | null | undefined)?.message;
      return message === 'Network Error' ? null : withoutSecrets(event);
    },
    beforeBreadcrumb: withoutSecrets,
  });
};

export const captureErrorReport = ({ errorMessage, errorObject, captureContext }: ErrorReport): void => {
  logError(errorMessage);
  try {
    Sentry.captureException(errorObject, captureContext);
  } catch (error) {
    logError('Reporting failed', error);
  }
};

/** What the member pressed before a crash. */
export const addErrorBreadcrumb = (message: unknown): void =>
  Sentry.addBreadcrumb({ type: 'default', category: 'ui.click', message: String(message) });

export const addScreenBreadcrumb = (message: unknown): void =>
  Sentry.addBreadcrumb({ type: 'default', category: 'started', level: 'info', message: String(message) });

export const addNavigationBreadcrumb = (from: string | undefined, to: string | undefined): void =>
  Sentry.addBreadcrumb({ type: 'navigation', category: 'navigation', data: { from, to } });

/** Reports name the member by account id alone; null forgets them. */
export const setCrashReporterUser = (id: string | null): void => Sentry.setUser(id === null ? null : { id });
