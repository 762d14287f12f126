const FIRST_PAUSE = 1000;

/**
 * For `lazy`: a script that a browser can't fetch would break the screen that waits for it, for good. So it is asked
 * for again, ever less often, and until it comes its place stays empty.
 */
export const untilFetched = async <File>(fetch: () => Promise<File>, pause = FIRST_PAUSE): Promise<File> => {
  try {
    return await fetch();
  } catch {
    await new Promise<void>((resolve) => setTimeout(resolve, pause));
    return untilFetched(fetch, 2 * pause);
  }
};
