import { debugLog } from '@/platform/reporting/debugLog';
import { storage } from '@/platform/storage/storage';

const log = debugLog('savedSlices');
const keyOf = (slice: string) => `store:${slice}`;
const WRITE_DELAY = 250;

type Slices = Record<string, unknown>;

/** What was saved, slice by slice; one that can't be read counts as never saved. */
export const readSlices = async (names: string[]): Promise<Slices> => {
  const read = async (name: string): Promise<[string, unknown][]> => {
    try {
      const text = await storage.get(keyOf(name));
      return text === null ? [] : [[name, JSON.parse(text)]];
    } catch (error) {
      log(`could not read "${name}"`, error);
      return [];
    }
  };
  return Object.fromEntries((await Promise.all(names.map(read))).flat());
};

/** Writes the slices that changed, a moment after they did; `flush` writes at once. */
export const createSliceWriter = (names: string[], getSlices: () => Slices) => {
  let written = getSlices();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite = Promise.resolve();

  const write = async (slices: Slices, changed: string[]) => {
    for (const name of changed) {
      try {
        await storage.set(keyOf(name), JSON.stringify(slices[name]));
      } catch (error) {
        log(`could not save "${name}"`, error);
      }
    }
  };

  const flush = (): Promise<void> => {
    clearTimeout(timer);
    timer = undefined;
    const slices = getSlices();
    const changed = names.filter((name) => slices[name] !== written[name]);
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
