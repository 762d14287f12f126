/** The tabs from left to right: a tab's place is the index that `switchToTab` takes. */
export const groupMemberTabs = ['home', 'recipes', 'planner', 'successStories', 'more'] as const;
export const onlineMemberTabs = ['home', 'recipes', 'planner', 'community', 'more'] as const;

export type TabName = (typeof groupMemberTabs | typeof onlineMemberTabs)[number];
