import { setImmediate as promisesSettled } from 'node:timers/promises';

type Task = { at: number; run: () => unknown };

const BUSY_LOOP = 20_000;

/** Time that passes only when asked to, so that waiting costs nothing and every run is the same. */
export class Clock {
  private tasks = new Map<number, Task>();
  private lastId = 0;

  constructor(public now: number) {}

  /** A task that returns a promise holds the clock until it has settled. */
  after(delay: number, run: () => unknown, id = ++this.lastId): number {
    this.tasks.set(id, { at: this.now + Math.max(delay || 0, 0), run });
    return id;
  }

  every(delay: number, run: () => void): number {
    const tick = () => {
      this.after(Math.max(delay, 1), tick, id);
      run();
    };
    const id = this.after(delay, tick);
    return id;
  }

  cancel(id: number) {
    this.tasks.delete(id);
  }

  cancelAll() {
    this.tasks.clear();
  }

  async advance(duration: number) {
    const end = this.now + duration;
    for (let count = 0; count < BUSY_LOOP + duration; count += 1) {
      await promisesSettled();
      const task = this.takeNext(end);
      this.now = task?.at ?? end;
      if (!task) return;
      await task.run();
    }
    throw new Error('The app never comes to rest: it sets timer after timer');
  }

  private takeNext(end: number): Task | undefined {
    let next: [number, Task] | undefined;
    for (const entry of this.tasks) {
      if (entry[1].at <= end && (!next || entry[1].at < next[1].at)) next = entry;
    }
    if (next) this.tasks.delete(next[0]);
    return next?.[1];
  }
}

/** A `Date` that tells the clock's time, and reads only those texts that `canRead` lets through. */
export function dateOn(clock: Clock, Original: DateConstructor, canRead = (_text: string) => true) {
  const parse = (text: string) => (canRead(text) ? Original.parse(text) : Number.NaN);
  const own: Record<PropertyKey, unknown> = { __proto__: null, now: () => clock.now, parse };
  return new Proxy(Original, {
    get: (target, key) => own[key] ?? Reflect.get(target, key),
    construct: (target, given, made) => {
      const [first] = given;
      if (given.length === 0) return Reflect.construct(target, [clock.now], made);
      const isText = given.length === 1 && typeof first === 'string';
      return Reflect.construct(target, isText ? [parse(first)] : given, made);
    },
  });
}
