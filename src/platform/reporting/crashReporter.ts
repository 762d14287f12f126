import type * as SentryApi from '@sentry/react-native';
import { ENVIRONMENT } from '@/config/buildConfig';
import { debugLog } from './debugLog';
import { withoutSecrets } from './withoutSecrets';

const log = debugLog('Error');

export type ErrorReport = {
  errorMessage: string;
  errorObject?: unknown;
  captureContext?: Parameters<typeof SentryApi.captureException>[1];
};

let sentry: typeof SentryApi | undefined;

/** The parts of an event that can hold what somebody typed or a service answered. */
const cleanEvent = (event: SentryApi.ErrorEvent): SentryApi.ErrorEvent => {
  const { message, exception, breadcrumbs, extra, contexts, request, tags } = event;
  return {
    ...event,
    ...withoutSecrets({ message, exception, breadcrumbs, extra, contexts, request, tags }),
  };
};

export const filterEvent = (
  event: SentryApi.ErrorEvent,
  { originalException }: { originalException?: unknown },
): SentryApi.ErrorEvent | null => {
  const message = (originalException as { message?: unknown } | null | undefined)?.message;
  return message === 'Network Error' ? null : cleanEvent(event);
};

/** Without an address the reporter isn't even loaded, and nothing leaves the phone. */
export const startCrashReporter = async (dsn: string | undefined): Promise<void> => {
  if (!dsn) return;
  try {
    sentry = await import('@sentry/react-native');
    sentry.init({
      dsn,
      environment: ENVIRONMENT,
      maxBreadcrumbs: 100,
      tracePropagationTargets: [],
      sendDefaultPii: false,
      // Its own watch over unhandled rejections would replace the app's, which shows the error screen.
      integrations: [sentry.reactNativeErrorHandlersIntegration({ onunhandledrejection: false })],
      beforeSend: filterEvent,
      beforeBreadcrumb: withoutSecrets,
    });
  } catch (error) {
    log('Unable to start the crash reporter', error);
  }
};

export const captureErrorReport = ({ errorMessage, errorObject, captureContext }: ErrorReport): void => {
  log(errorMessage, errorObject);
  // Its member had signed out, or a later request was answered first.
  if ((errorObject as { kind?: unknown } | null | undefined)?.kind === 'stale') return;
  try {
    sentry?.withScope((scope) => {
      scope.setExtra('errorMessage', errorMessage);
      sentry?.captureException(errorObject ?? new Error(errorMessage), captureContext);
    });
  } catch (error) {
    log('Reporting failed', error);
  }
};

/** What the member pressed before a crash. */
export const addErrorBreadcrumb = (message: unknown): void =>
  sentry?.addBreadcrumb({ type: 'default', category: 'ui.click', message: String(message) });

export const addScreenBreadcrumb = (message: unknown): void =>
  sentry?.addBreadcrumb({ type: 'default', category: 'started', level: 'info', message: String(message) });

export const addNavigationBreadcrumb = (from: string | undefined, to: string | undefined): void =>
  sentry?.addBreadcrumb({ type: 'navigation', category: 'navigation', data: { from, to } });

/** Reports name the member by account id alone; null forgets them. */
export const setCrashReporterUser = (id: string | null): void => sentry?.setUser(id === null ? null : { id });
