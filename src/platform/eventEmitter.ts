type Listener<P> = (payload: P) => void;
type PayloadArgument<P> = P extends undefined ? [] : [payload: P];

/** Delivers events at once, in the order in which the listeners subscribed. */
export class EventEmitter<Events extends Record<string, unknown>> {
  private readonly listeners: { [E in keyof Events]?: Listener<Events[E]>[] } = {};

  on<E extends keyof Events>(event: E, listener: Listener<Events[E]>): void {
    this.listeners[event] = [...(this.listeners[event] ?? []), listener];
  }

  /** Without a listener, removes every one of the event. */
  off<E extends keyof Events>(event: E, listener?: Listener<Events[E]>): void {
    this.listeners[event] = listener && this.listeners[event]?.filter((other) => other !== listener);
  }

  emit<E extends keyof Events>(event: E, ...[payload]: PayloadArgument<Events[E]>): void {
    for (const listener of this.listeners[event] ?? []) listener(payload as Events[E]);
  }
}
