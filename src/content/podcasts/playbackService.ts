import { onRemoteEvent } from '@/platform/media/remoteControls';
import { trackInControl } from '@/platform/media/tracks';

const JUMP_SECONDS = 15;

const jumpBy = (seconds: number) => {
  const track = trackInControl();
  if (!track) return;
  const { position, duration } = track.status();
  track.seekTo(Math.min(Math.max(position + seconds, 0), duration || Number.POSITIVE_INFINITY));
};

/** Answers the system's media controls. The system turns a play/pause key into one of the two itself. */
export const playbackService = (): void => {
  onRemoteEvent('play', () => trackInControl()?.play());
  onRemoteEvent('pause', () => trackInControl()?.pause());
  onRemoteEvent('jumpForward', () => jumpBy(JUMP_SECONDS));
  onRemoteEvent('jumpBackward', () => jumpBy(-JUMP_SECONDS));
  onRemoteEvent('seek', (position = 0) => trackInControl()?.seekTo(position));
};
