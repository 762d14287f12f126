import type { SlimmerOfTheMonth } from '@/weighin/records';
import type { Store } from '../../state';
import { weightAwards } from '../awards/weightAwards';
import type { Profile } from '../profiles/records';
import type { WeighIn } from './records';

const slimmerOf = { week: 110, month: 111 };
/** This month and last. */
const months: unknown[] = [2, 3] satisfies SlimmerOfTheMonth[];

/** The award types that a member says their group has given them. */
export const slimmerAwards = ({ slimmerOfTheWeek, slimmerOfTheMonth }: Record<string, unknown>) => [
  ...(slimmerOfTheWeek === true ? [slimmerOf.week] : []),
  ...(months.includes(slimmerOfTheMonth) ? [slimmerOf.month] : []),
];

/** Each once, however often a weight is sent. Nothing is awarded during a pregnancy. */
export function grantAwards(store: Store, profile: Profile, weighIn: WeighIn, claimed: number[] = []) {
  const { currentJourney: journey } = profile;
  if (!journey || profile.isPregnant || weighIn.weight === null) return;
  const createdDateUTC = weighIn.weighingDateUTC;
  const weightUnit = store.state.account.accounts[profile.id]?.weightUnit;
  const earned = [
    ...weightAwards(journey, profile.awards, weighIn.weight, createdDateUTC, weightUnit),
    ...claimed
      .filter((id) => !weighIn.awards.some(({ type }) => type.id === id))
      .map((id) => ({ id: `${weighIn.id}-${id}`, type: { id }, createdDateUTC })),
  ];
  for (const award of earned) {
    weighIn.awards.push(award);
    profile.awards.push(award);
    store.happenings.emit('awarded', { memberId: profile.id, awardTypeId: award.type.id });
  }
}
