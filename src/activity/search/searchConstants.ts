/** The tabs outside a search. */
export const ACTIVITY_TAB_IDS = { RECENT: 0, BOOKMARKED: 1, CUSTOM: 2 } as const;
export type ActivityTab = (typeof ACTIVITY_TAB_IDS)[keyof typeof ACTIVITY_TAB_IDS];

export const SEARCH_TAB_IDS = { ACTIVITY: 0, VIDEOS: 1 } as const;

/** Page sizes of all activity types, and of a search among them. */
export const DefaultLimitQuery = { ACTIVITY_TYPES: 100, ACTIVITY_TYPES_SEARCH: 30 } as const;

export const ActivityBookmarkPageType = { ACTIVITY: 0, ACTIVITY_VIDEO: 1 } as const;
export type ActivityBookmarkPageType =
  (typeof ActivityBookmarkPageType)[keyof typeof ActivityBookmarkPageType];

export const BOOKMARKED_VIDEOS_PAGE_SIZE = 20;
