/** Rejects when the work takes longer than `limitMs`, whether or not it heeds the signal that it is given. */
export const withTimeLimit = <T>(limitMs: number, work: (signal: AbortSignal) => Promise<T>): Promise<T> => {
  const request = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const timeUp = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      reject(new Error(`No answer within ${limitMs} ms`));
      request.abort();
    }, limitMs);
  });
  return Promise.race([work(request.signal), timeUp]).finally(() => clearTimeout(timer));
};
