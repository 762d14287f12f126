export const canOpenLink = async (url: string): Promise<boolean> => URL.canParse(url);

/** A tab of its own, which can't reach back into the app's. */
export const showInAppBrowser = async (url: string): Promise<unknown> =>
  window.open(url, '_blank', 'noopener,noreferrer');

/** Mail and telephone links leave the page where it is; a web page would take the app's place. */
export const openWithPhone = async (url: string): Promise<unknown> =>
  /^https?:/i.test(url) ? showInAppBrowser(url) : window.location.assign(url);
