import type { Fake } from '../phone/device';
import { FRAME } from '../phone/engine';
import { inert } from '../phone/inert';

type Config = { toValue?: number; frames?: number[]; iterations?: number };

export default (({ clock, global }) => {
  const running = new Map<number, number>();
  /** Nothing moves: an animation takes its time, and is then at its end. */
  const animated = {
    queueAndExecuteBatchedOperations: undefined,
    startAnimatingNode: (id: number, _node: number, config: Config, onEnd: (result: object) => void) => {
      if (config.iterations === -1) return;
      const end = () => onEnd({ finished: true, value: config.toValue });
      running.set(id, clock.after((config.frames?.length ?? 20) * FRAME, end));
    },
    stopAnimation: (id: number) => clock.cancel(running.get(id) ?? 0),
  };
  // Without it a shared value is read on the UI thread.
  const isOn = (flag: string) => flag === 'USE_SYNCHRONIZABLE_FOR_MUTABLES';
  // There is no UI thread: worklets never run, and shared values keep their first value.
  const install = (name: string, proxy: object) => ({
    installTurboModule: () => {
      global[name] = proxy;
      return true;
    },
  });
  return {
    modules: {
      NativeAnimatedModule: animated,
      NativeAnimatedTurboModule: animated,
      WorkletsModule: install(
        '__workletsModuleProxy',
        inert({ synchronizableGetBlocking: () => false }, () => ({})),
      ),
      ReanimatedModule: install(
        '__reanimatedModuleProxy',
        inert({ getSettledUpdates: () => [], getStaticFeatureFlag: isOn }),
      ),
    },
  };
}) satisfies Fake;
