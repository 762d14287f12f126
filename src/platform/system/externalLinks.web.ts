export const canOpenLink = async (url: string): Promise<boolean> => URL.canParse(url);

export const openWithPhone = async (url: string): Promise<unknown> => window.location.assign(url);

/** A tab of its own, which can't reach back into the app's. */
export const showInAppBrowser = async (url: string): Promise<unknown> =>
  window.open(url, '_blank', 'noopener,noreferrer');
