import { inert } from './inert';

type Listener = (payload: unknown) => void;

export class EventEmitter {
  private readonly subscribers = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    this.subscribers.set(event, (this.subscribers.get(event) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: Listener) {
    this.subscribers.get(event)?.delete(listener);
  }

  removeAllListeners(event: string) {
    this.subscribers.delete(event);
  }

  listenerCount(event: string) {
    return this.subscribers.get(event)?.size ?? 0;
  }

  emit(event: string, payload?: unknown) {
    for (const listener of [...(this.subscribers.get(event) ?? [])]) listener(payload);
  }
}

/** A native object, such as a player. As with modules, a method that it doesn't list does nothing. */
export class SharedObject extends EventEmitter {
  constructor() {
    super();
    // biome-ignore lint/correctness/noConstructorReturn: subclasses are to build on the proxy
    return inert(this);
  }
}

export const expoModule = (own: object) =>
  inert(own instanceof EventEmitter ? own : Object.assign(new EventEmitter(), own));

export const granted = async () => ({
  status: 'granted',
  granted: true,
  canAskAgain: true,
  expires: 'never',
});
