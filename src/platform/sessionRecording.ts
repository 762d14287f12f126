import { debugLog } from './reporting/debugLog';

const log = debugLog('SessionRecording');

/** No recorder is part of the app: these calls mark what one would be told, and nothing leaves the phone. */
const report = (event: string) => log(event);

export const startRecordingSession = (_memberId?: string, _memberType?: number): void =>
  log('Recording is not started from here');

export const startRecordingScreenWithDelay = (name: string, delay = 300): void => {
  setTimeout(() => log('screen', name), delay);
};

export const memberAliasEvent = (memberId: string | undefined): void => {
  if (memberId) report('memberId');
};

export const memberTypeEvent = (memberType: unknown): void => {
  if (typeof memberType === 'number') report('memberType');
};

export const quickActionEvent = (type: string | undefined): void => {
  if (type) report('quickActionType');
};
