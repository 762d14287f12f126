import vm from 'node:vm';
import { type Clock, dateOn } from './clock';

/** Node has these, or will; the phones' engine doesn't. */
const missing = [
  'Array.prototype.toSorted',
  'Array.fromAsync',
  'Object.groupBy',
  'Map.groupBy',
  'Promise.withResolvers',
  'Promise.try',
  'RegExp.escape',
  'Iterator',
  'FinalizationRegistry',
  'WebAssembly',
  'console',
];

/** "2026/12/26", "12/26/2026", "26 December 2026" and "Dec 26, 2026" are dates to Node alone. */
const looseDate = /^(\d+\/|\d\d? [a-z]|[a-z]+ \d)/i;

export const FRAME = 16;

type Engine = {
  /** The app's `globalThis`. */
  global: Record<string, unknown>;
  run: (script: vm.Script) => void;
};

/** A JavaScript world without Node's or a browser's globals, whose timers and dates follow the clock. */
export function startEngine(clock: Clock, onError: (error: unknown) => void): Engine {
  const global = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  vm.runInContext(missing.map((name) => `delete globalThis.${name};`).join(''), global);
  const started = clock.now;
  const elapsed = () => clock.now - started;
  const cancel = (id: number) => clock.cancel(id);

  type Callback = (...args: unknown[]) => unknown;
  const guarded = (callback: Callback, args: unknown[]) => (): void => {
    try {
      callback(...args);
    } catch (error) {
      onError(error);
    }
  };

  Object.assign(global, {
    window: global,
    atob,
    btoa,
    TextEncoder,
    Date: dateOn(clock, global.Date, (text) => !looseDate.test(text)),
    // Node reports the rejections that nobody handles to the tour itself.
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: () => {} },
    nativePerformanceNow: elapsed,
    setTimeout: (run: Callback, delay: number, ...args: unknown[]) => clock.after(delay, guarded(run, args)),
    setInterval: (run: Callback, delay: number, ...args: unknown[]) => clock.every(delay, guarded(run, args)),
    requestAnimationFrame: (run: Callback) => clock.after(FRAME, guarded(run, [elapsed() + FRAME])),
    clearTimeout: cancel,
    clearInterval: cancel,
    cancelAnimationFrame: cancel,
  });
  return { global, run: (script) => script.runInContext(global) };
}
