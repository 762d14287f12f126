import { awakeTimeout } from '@/platform/awakeTimeout';

export class TimeoutError extends Error {
  override readonly name = 'TimeoutError';
}

/** Asks until an answer fits. A failed request ends the asking, and the time then runs out. */
export const pollUntil = <T>(
  fetch: () => Promise<T>,
  condition: (result: T) => boolean,
  interval = 150,
  timeout = 2000,
) =>
  new Promise<T>((resolve, reject) => {
    let isOver = false;
    let pause: ReturnType<typeof setTimeout> | undefined;
    const endWait = awakeTimeout(() => {
      isOver = true;
      clearTimeout(pause);
      reject(new TimeoutError());
    }, timeout);

    const poll = async () => {
      const result = await fetch();
      if (isOver) return;
      if (condition(result)) {
        endWait();
        resolve(result);
      } else pause = setTimeout(pollHandler, interval);
    };
    const pollHandler = () => void poll().catch(() => undefined);
    pollHandler();
  });
