import { captureErrorReport } from './crashReporter';

/** For a `catch`: puts whatever failed into the crash reports, under this name. */
export const reportAs =
  (errorMessage: string) =>
  (errorObject: unknown): void =>
    captureErrorReport({ errorMessage, errorObject });
