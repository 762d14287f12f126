import type { Fake } from '../phone/device';
import { SharedObject } from '../phone/expoObjects';

const TICK = 0.5;

/** Every video and sound lasts half a minute, and plays by the tour's clock. */
export default (({ clock, model, problems }) => {
  abstract class Player extends SharedObject {
    duration = 30;
    currentTime = 0;
    playing = false;
    private ticker = 0;

    protected abstract report(hasEnded: boolean): void;

    play() {
      if (this.playing) return;
      this.playing = true;
      this.ticker = clock.every(TICK * 1000, () => {
        this.currentTime = Math.min(this.currentTime + TICK, this.duration);
        const hasEnded = this.currentTime === this.duration;
        if (hasEnded) this.release();
        this.report(hasEnded);
      });
    }

    pause() {
      this.release();
      this.report(false);
    }

    replace() {
      this.currentTime = 0;
    }

    release() {
      this.playing = false;
      clock.cancel(this.ticker);
    }
  }

  class VideoPlayer extends Player {
    __expo_shared_object_id__ = 1;
    status = 'readyToPlay';

    protected report(hasEnded: boolean) {
      this.emit('timeUpdate', { currentTime: this.currentTime });
      if (hasEnded) this.emit('playToEnd');
    }
  }

  let onLockScreen: Player | undefined;

  class AudioPlayer extends Player {
    constructor() {
      super();
      clock.after(TICK * 1000, () => this.report(false));
    }

    async seekTo(seconds: number) {
      this.currentTime = seconds;
      this.report(false);
    }

    /** iOS adds a handler for the headphones' button each time. */
    setActiveForLockScreen() {
      if (model.platform === 'ios' && onLockScreen === this)
        problems.push('The headphones’ button pauses the sound and plays on at once');
      onLockScreen = this;
    }

    protected report(didJustFinish: boolean) {
      const { playing, currentTime, duration } = this;
      this.emit('playbackStatusUpdate', { isLoaded: true, playing, currentTime, duration, didJustFinish });
    }
  }

  return {
    expoModules: {
      ExpoVideo: { VideoPlayer, VideoThumbnail: class extends SharedObject {} },
      ExpoAudio: { AudioPlayer, AudioRecorder: class extends SharedObject {} },
    },
  };
}) satisfies Fake;
