import type { Store } from '../../state';

/** The club's types and the member's own. */
export const typesSeenBy = (store: Store, memberId: string) =>
  store.state.activity.activityTypes.filter(({ isSystem, profileId }) => isSystem || profileId === memberId);
