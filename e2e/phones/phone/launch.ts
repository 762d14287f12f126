import { randomUUID } from 'node:crypto';
import type { Script } from 'node:vm';
import { loadFolder } from '../loadFolder';
import type { Device, Fake, Host } from './device';
import { startEngine } from './engine';
import { EventEmitter, expoModule, SharedObject } from './expoObjects';
import { inert } from './inert';
import { dimensionsOf } from './models';
import { Renderer } from './renderer';

const fakes = await loadFolder<Fake>('native');

/** The level of `console.warn`. */
const WARNING = 2;

export const describeError = (error: unknown): string =>
  String((error as Error | undefined)?.stack ?? error)
    .split('\n')
    .slice(0, 8)
    .join('\n');

type Callable = Record<string, (...args: unknown[]) => void>;

const draw = ({ global, renderer }: Host) => {
  const registry = global.RN$AppRegistry as Callable | undefined;
  registry?.runApplication?.('main', { rootTag: renderer.root.tag, fabric: true, initialProps: {} });
};

/** What Android does after a change of its text size, say: it closes the app's window and opens another. */
export function renewWindow(host: Host) {
  const { global, renderer } = host;
  const old = renderer.root.tag;
  host.isWindowRenewed = true;
  host.emit('appStateDidChange', { app_state: 'background' });
  renderer.openWindow(old + 10);
  (global.RN$stopSurface as (tag: number) => void)(old);
  draw(host);
  host.emit('appStateDidChange', { app_state: 'active' });
}

/** Folds or opens the phone, or drags its window's edge. The app runs on, and is told. */
export function resizeWindow(host: Host, width: number) {
  host.model.width = width;
  host.renderer.layOutAgain();
  host.emit('didUpdateDimensions', dimensionsOf(host.model));
}

/** Starts the app's bundle as a phone does: first the native half, then the code, then the first screen. */
export function launch(device: Device, bundle: Script): Host {
  const fail = (error: unknown) => device.problems.push(`Error: ${describeError(error)}`);
  device.clock.cancelAll();
  const { global, run } = startEngine(device.clock, fail);
  const renderer = new Renderer(device.model, device.clock);
  const callables = new Map<string, () => Callable>();
  const emit: Host['emit'] = (event, payload) =>
    callables.get('RCTDeviceEventEmitter')?.().emit?.(event, payload);
  const started = { global, renderer, emit, alerts: [], wish: undefined, isWindowRenewed: false };
  const host: Host = Object.assign(device, started);

  const modules: Record<string, object> = {};
  const expoModules: Record<string, object> = {};
  for (const fake of fakes.values()) {
    const parts = fake(host);
    for (const [name, own] of Object.entries(parts.modules ?? {})) modules[name] = inert(own);
    for (const [name, own] of Object.entries(parts.expoModules ?? {})) expoModules[name] = expoModule(own);
    for (const [name, watcher] of Object.entries(parts.views ?? {})) renderer.watchers.set(name, watcher);
  }

  Object.assign(global, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => Callable) => callables.set(name, get),
    RN$handleException: fail,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    nativeLoggingHook: (text: string, level: number) => {
      if (level >= WARNING) device.problems.push(`Console: ${describeError(text)}`);
    },
    nativeFabricUIManager: inert(renderer.manager),
    nativeModuleProxy: modules,
    expo: {
      EventEmitter,
      SharedObject,
      SharedRef: SharedObject,
      NativeModule: EventEmitter,
      modules: expoModules,
      uuidv4: randomUUID,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      reloadAppAsync: async () => {
        host.wish = 'restart';
      },
    },
  });

  run(bundle);
  draw(host);
  return host;
}
