/*
 * Merges the seeds of the community's parts into one flat object. Their keys must differ, since a
 * later spread would replace an earlier one of the same name. Only posts and profiles depend on
 * `now`.
 */
import { seedFollows } from './follows/seed';
import { seedGoals } from './goals/seed';
import { seedGroups } from './groups/seed';
import { seedHighlights } from './highlights/seed';
import { seedInteractions } from './interactions/seed';
import { seedModeration } from './moderation/seed';
import { seedPosts } from './posts/seed';
import { seedProfiles } from './profiles/seed';
import { seedProgramWeeks } from './programWeeks/seed';

export const seedCommunity = (now: Date) => ({
  ...seedFollows(),
  ...seedGoals(),
  ...seedGroups(),
  ...seedHighlights(),
  ...seedInteractions(),
  ...seedModeration(),
  ...seedPosts(now),
  ...seedProfiles(now),
  ...seedProgramWeeks(),
});
