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

    /** Whatever is asked of it afterwards is an error. */
    private isReleased = false;
    private require() {
      if (this.isReleased) problems.push('A player is used that has been released');
    }

    play() {
      this.require();
      if (this.playing) return;
      this.playing = true;
      this.ticker = clock.every(TICK * 1000, () => {
        this.currentTime = Math.min(this.currentTime + TICK, this.duration);
        const hasEnded = this.currentTime === this.duration;
        if (hasEnded) this.stop();
        this.report(hasEnded);
      });
    }

    pause() {
      this.require();
      this.stop();
      this.report(false);
    }

    replace() {
      this.currentTime = 0;
    }

    private stop() {
      this.playing = false;
      clock.cancel(this.ticker);
    }

    release() {
      this.stop();
      this.isReleased = true;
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
  /** The first sound of a run can't be loaded, as on a bad line. */
  let isLineBad = true;

  class AudioPlayer extends Player {
    private isLoaded = false;
    private isBuffering = false;
    /** While it is held, other apps are silent. */
    private hasFocus = false;

    constructor() {
      super();
      const error = isLineBad ? 'The network connection was lost.' : undefined;
      isLineBad = false;
      clock.after(TICK * 1000, () => {
        this.isLoaded = !error;
        this.report(false, error);
      });
    }

    play() {
      if (!this.isLoaded && model.platform === 'ios')
        problems.push('The app stands still for seconds: a sound is played that hasn’t been loaded');
      this.hasFocus = true;
      super.play();
    }

    /** Android gives the focus up while the new place is loaded, and doesn't take it again. */
    async seekTo(seconds: number) {
      this.currentTime = seconds;
      this.hasFocus = model.platform !== 'android';
      this.isBuffering = this.playing;
      this.report(false);
      if (!this.playing) return;
      clock.after(200, () => {
        this.isBuffering = false;
        this.report(false);
      });
    }

    /** iOS adds a handler for the headphones' button each time. */
    setActiveForLockScreen() {
      if (model.platform === 'ios' && onLockScreen === this)
        problems.push('The headphones’ button pauses the sound and plays on at once');
      onLockScreen = this;
    }

    protected report(didJustFinish: boolean, error?: string) {
      const { isLoaded, playing, isBuffering, currentTime, duration } = this;
      const status = { isLoaded, playing, isBuffering, currentTime, duration, didJustFinish, error };
      this.emit('playbackStatusUpdate', status);
      if (playing && !isBuffering && !this.hasFocus)
        problems.push('Another app’s music plays over the sound');
    }
  }

  return {
    expoModules: {
      ExpoVideo: { VideoPlayer, VideoThumbnail: class extends SharedObject {} },
      ExpoAudio: { AudioPlayer, AudioRecorder: class extends SharedObject {} },
    },
  };
}) satisfies Fake;
