import { recorder } from './recording/recorder';
import { debugLog } from './reporting/debugLog';

const log = debugLog('SessionRecording');

const ONLINE_MEMBER = 0;

export const startRecordingSession = (_memberId?: string | null, _memberType?: unknown): void =>
  log('Recording is not started from here');

/** While a native picker is open. Resume however it closes. */
export const pauseSession = (): void => recorder.setPaused(true);
export const resumeSession = (): void => recorder.setPaused(false);

/** Hides what is personal from recordings: `<Text ref={maskSensitiveView}>`. */
export const maskSensitiveView = (view?: object | null): void => {
  if (view) recorder.setMasked(view, true);
};

export const setViewAsVisible = (view?: object | null): void => {
  if (view) recorder.setMasked(view, false);
};

export const startRecordingScreenWithDelay = (name: string | null | undefined, delay = 300): void =>
  recorder.startScreen(name, delay);

/** Null for a wizard that names none of its steps. */
export const stepperScreenNameFinder = (index: number | undefined, names: Record<number, string> = {}) =>
  typeof index === 'number' && Object.keys(names).length > 0 ? names[index] : null;

export const memberAliasEvent = (memberId: string | null | undefined): void => {
  if (memberId) recorder.report('memberId', { param: memberId });
};

export const memberTypeEvent = (memberType: unknown): void => {
  if (typeof memberType !== 'number') return;
  recorder.report('memberType', { param: memberType === ONLINE_MEMBER ? 'Online' : 'Group' });
};

export const quickActionEvent = (type: string | undefined): void => {
  if (type) recorder.report('quickActionType', { param: type });
};
