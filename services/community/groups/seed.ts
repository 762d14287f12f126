import { regularIds } from '../../club/members';
import { randomNumbers } from '../../club/random';
import { picturePath } from '../../media/pictures';
import type { CommunityGroup } from './records';

const groupSeeds: [slug: string, name: string, description: string, category: string][] = [
  ['batch-cooks', 'Batch cooks', 'Big pans, full freezers.', 'Food'],
  ['meat-free-monday', 'Meat-free Monday', 'Vegetarian and vegan ideas, all week long.', 'Food'],
  ['first-steps', 'First steps', 'New to moving more? Start here.', 'Activity'],
  ['early-swimmers', 'Early swimmers', 'Lengths before breakfast.', 'Activity'],
  ['night-shift', 'Night shift', 'Eating well when everyone else sleeps.', 'Everyday life'],
  ['over-sixty', 'Sixty and better', 'Experience counts.', 'Everyday life'],
];

const firstId = 201;

export const groupIdOf = (slug: string) =>
  firstId + groupSeeds.findIndex(([candidate]) => candidate === slug);

export function seedGroups() {
  const random = randomNumbers(firstId);
  const groups = groupSeeds.map(
    ([slug, name, description, category], index): CommunityGroup => ({
      id: firstId + index,
      slug,
      name,
      description,
      category,
      picture: picturePath(`group-${slug}`),
      memberIds: regularIds.filter(() => random() < 0.4),
    }),
  );

  return { groups };
}
