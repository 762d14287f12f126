import type { Club } from '../club';
import type { Clock } from './clock';
import type { Model } from './models';
import type { Renderer, ViewWatcher } from './renderer';

/** A dialog that the system draws. */
export type Alert = {
  texts: string[];
  buttons: { text: string; press: () => void }[];
  /** What the back key does, if anything. */
  cancel?: () => void;
};

/** The phone itself: all that outlives a start of the app. */
export type Device = {
  model: Model;
  clock: Clock;
  club: Club;
  /** The app's configuration, as a build writes it into the phone. */
  manifest: object;
  isOnline: boolean;
  /** A store by any name, for what a native module keeps. */
  disk: (name: string) => Map<string, string>;
  /** What has gone wrong; the next check fails on it. */
  problems: string[];
};

/** One run of the app, as the native modules see it. */
export type Host = Device & {
  global: Record<string, unknown>;
  renderer: Renderer;
  alerts: Alert[];
  /** Set when the app has asked to be left or loaded again. */
  wish?: 'leave' | 'restart';
  /** Whether the app runs on in another window than it was started in. */
  isWindowRenewed: boolean;
  /** Raises an event of React Native's device event emitter. */
  emit: (event: string, payload?: unknown) => void;
};

/**
 * What a file of `native/` exports by default. A method that a module doesn't list does nothing; a module
 * that no file lists is missing, as one that isn't linked would be.
 */
export type Fake = (host: Host) => {
  modules?: Record<string, object>;
  expoModules?: Record<string, object>;
  /** By the name of the native view. */
  views?: Record<string, ViewWatcher>;
};
