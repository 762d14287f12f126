/*
 * Builds the groups that the community starts with. Each gets its founders and a random share of
 * the neighbours as real members, and the rest of its size as a bare number. One random sequence
 * runs through all groups, so the order of the seeds and of the neighbours affects who lands
 * where.
 */
import { idOf } from '../../club/members';
import { neighbours } from '../../club/neighbours';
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
  ['new-members', 'New members', 'No question is too small in your first weeks.', 'Along the way'],
  ['at-target', 'At target', 'Getting there was one thing. This is about staying.', 'Along the way'],
];

/** Their own posts put these members there; the others are drawn by lot. */
const founders: Record<string, string[]> = {
  'batch-cooks': ['OwenInTheKitchen', 'JoyOfLeftovers', 'CarolOnTheCoast'],
  'meat-free-monday': ['BeanQueenBea', 'AishaBakesLess'],
  'first-steps': ['TwoLeftFeetFay', 'YusufTheGardener'],
  'early-swimmers': ['OllieSwims', 'NorthShoreNell'],
  'night-shift': ['OwenInTheKitchen', 'KitKeepsGoing'],
  'over-sixty': ['GentleJean', 'HillwalkerHugh', 'GraceWalksOn'],
};

/** The groups that are larger than the neighbourhood. One more member takes the first to its next round number. */
const sizes: Record<string, number> = { 'first-steps': 149, 'batch-cooks': 1240, 'new-members': 612 };

/**
 * Group ids count up from here by position, 201 to 208 for the eight seeds. A seed inserted in the
 * middle shifts the ids after it, so new ones belong at the end.
 */
const firstId = 201;

const neighbourIds = neighbours.map(({ id }) => String(id));

export function seedGroups() {
  const random = randomNumbers(firstId);
  const groups = groupSeeds.map(([slug, name, description, category], index): CommunityGroup => {
    // The set is needed because a founder can be drawn as a neighbour too, and a double entry
    // would be counted twice.
    const memberIds = [
      ...new Set([
        ...['HalvoraTeam', ...(founders[slug] ?? [])].map(idOf),
        ...neighbourIds.filter(() => random() < 0.4),
      ]),
    ];
    // `otherMembers` fills the gap to the listed size. If 9 real members are in `first-steps`, it
    // is 149 - 9 = 140, and one more joining makes 10 + 140 = 150. Groups without a listed size
    // get 0. A listed size has to be at least the number of real members, or the gap turns
    // negative.
    return {
      id: firstId + index,
      slug,
      name,
      description,
      category,
      picture: picturePath(`group-${slug}`),
      memberIds,
      otherMembers: (sizes[slug] ?? memberIds.length) - memberIds.length,
    };
  });

  return { groups };
}
