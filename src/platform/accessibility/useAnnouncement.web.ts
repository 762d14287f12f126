/** Browsers have live regions. */
export const useAnnouncement = (_text: string): void => {};
