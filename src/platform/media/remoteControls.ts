// The system's media controls, outside the app's screens. A browser raises their events; on phones the audio
// library answers them natively and raises none.

export type RemoteEvent = 'play' | 'pause' | 'jumpForward' | 'jumpBackward' | 'seek';

/** Only "seek" has a position, in seconds. */
type RemoteHandler = (position?: number) => void;

const handlers = new Map<RemoteEvent, RemoteHandler>();
let obtainService: (() => () => void) | undefined;

/** The service is fetched and run at the first event, so that it costs the start nothing. */
export const registerPlaybackService = (obtain: () => () => void): void => {
  obtainService = obtain;
};

export const onRemoteEvent = (event: RemoteEvent, handler: RemoteHandler): void => {
  handlers.set(event, handler);
};

export const raiseRemoteEvent = (event: RemoteEvent, position?: number): void => {
  if (handlers.size === 0) obtainService?.()();
  handlers.get(event)?.(position);
};
