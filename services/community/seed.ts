import { seedGroups } from './groups/seed';
import { seedInteractions } from './interactions/seed';
import { seedPosts } from './posts/seed';
import { seedProfiles } from './profiles/seed';

export const seedCommunity = (now: Date) => ({
  ...seedGroups(),
  ...seedInteractions(),
  ...seedPosts(now),
  ...seedProfiles(now),
});
