import * as v from 'valibot';
import { debugLog } from '@/platform/reporting/debugLog';
import { storage } from '@/platform/storage/storage';
import type { RootState } from './types';

const log = debugLog('savedSlices');
const keyOf = (slice: string) => `store:${slice}`;
const WRITE_DELAY = 250;

type Slices = Record<string, unknown>;

/** How a slice outlives the run. */
export type Saving<S = unknown> = {
  version: number;
  shape: v.GenericSchema<unknown, S>;
  convert?: (state: unknown, version: number) => unknown;
};
export type Savings = Partial<Record<keyof RootState, Saving>>;

/**
 * What comes back from storage must fit the shape, or the slice starts afresh. A new field needs nothing;
 * raise the version when a field changes its meaning, and `convert` what is worth keeping of older ones.
 */
export const savedAs = <S>(
  version: number,
  shape: Saving<S>['shape'],
  convert?: Saving['convert'],
): Saving<S> => ({
  version,
  shape,
  convert,
});

/** In a shape: a field that means nothing in the next run, and so begins each with this value. */
export const afresh = <T>(value: T) =>
  v.pipe(
    v.unknown(),
    v.transform((): T => value),
  );

const envelope = v.strictObject({ version: v.number(), state: v.unknown() });

const isRecord = (value: unknown): value is Slices =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const revive = (stored: unknown, { version, shape, convert }: Saving, initial: unknown): unknown => {
  // A slice may also stand bare, without its version.
  const held = v.is(envelope, stored) ? stored : { version: 1, state: stored };
  let { state } = held;
  if (held.version !== version) {
    if (!convert || held.version > version) throw new Error(`Saved as version ${held.version}`);
    state = convert(state, held.version);
  }
  if (isRecord(initial) !== isRecord(state)) throw new Error('Saved as another kind of value');
  // Field by field over the initial values, so that a newer release's fields are there too.
  return v.parse(shape, isRecord(initial) && isRecord(state) ? { ...initial, ...state } : state);
};

/** What was saved, slice by slice; one that can't be read or doesn't fit counts as never saved. */
export const readSlices = async (savings: Savings, initial: Slices): Promise<Slices> => {
  const read = async ([name, saving]: [string, Saving]): Promise<[string, unknown][]> => {
    try {
      const text = await storage.get(keyOf(name));
      return text === null ? [] : [[name, revive(JSON.parse(text), saving, initial[name])]];
    } catch (error) {
      log(`"${name}" starts afresh`, error);
      // Else it would stay on the phone until the slice next changes, perhaps past a logout.
      await storage.remove(keyOf(name)).catch((failure) => log(`could not remove "${name}"`, failure));
      return [];
    }
  };
  return Object.fromEntries((await Promise.all(Object.entries(savings).map(read))).flat());
};

/** Writes the slices that changed, a moment after they did; `flush` writes at once. */
export const createSliceWriter = (savings: Savings, getSlices: () => Slices) => {
  const names = Object.keys(savings) as (keyof RootState)[];
  let written = getSlices();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite = Promise.resolve();

  const write = async (slices: Slices, changed: typeof names) => {
    for (const name of changed) {
      try {
        await storage.set(
          keyOf(name),
          JSON.stringify({ version: savings[name]?.version, state: slices[name] }),
        );
      } catch (error) {
        log(`could not save "${name}"`, error);
      }
    }
  };

  const flush = (): Promise<void> => {
    clearTimeout(timer);
    timer = undefined;
    const slices = getSlices();
    // In a browser, another tab may have saved another member's.
    const isNewMember = slices.lastMember !== written.lastMember;
    const changed = names.filter((name) => isNewMember || slices[name] !== written[name]);
    written = slices;
    lastWrite = lastWrite.then(() => write(slices, changed));
    return lastWrite;
  };

  const onChange = () => {
    const slices = getSlices();
    if (timer === undefined && names.some((name) => slices[name] !== written[name])) {
      timer = setTimeout(flush, WRITE_DELAY);
    }
  };
  return { onChange, flush };
};
