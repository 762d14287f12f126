import { AccountState, MemberType } from '@/auth/account/accountState';
import type { Account, AccountSecrets } from '../account/records';
import { randomNumbers } from './random';

/** Of every seeded member who can sign in. */
export const seedPassword = 'Halvora2026';

const online = { memberType: MemberType.ONLINE, accountState: AccountState.ONLINE_ALL_SET } as const;
const group = { memberType: MemberType.GROUP, accountState: AccountState.GROUP_ALL_SET } as const;

export type Member = {
  id: number;
  userName: string;
  firstName: string;
  lastName: string;
  email?: string;
  weeks?: number;
  start?: number;
  target?: number;
  height?: number;
  biography?: string;
  portrait?: string;
} & Partial<Pick<Account, 'memberType' | 'accountState' | 'roles' | 'emailConfirmed' | 'weightUnit'>> &
  Pick<AccountSecrets, 'refusal' | 'groupId'>;

const signIns: Member[] = [
  {
    id: 10001,
    userName: 'GraceWalksOn',
    portrait: 'ella',
    firstName: 'Grace',
    lastName: 'Holloway',
    email: 'group.member@example.org',
    ...group,
    groupId: 501,
    weeks: 52,
    start: 96,
    target: 70,
    height: 167,
    biography:
      'Tuesday group regular. I walk the dog, the dog walks me, and soup is my answer to everything.',
  },
  {
    id: 10002,
    userName: 'OwenInTheKitchen',
    portrait: 'harry',
    firstName: 'Owen',
    lastName: 'Marsh',
    email: 'online.member@example.org',
    ...online,
    weightUnit: 1,
    weeks: 52,
    start: 118,
    target: 88,
    height: 182,
    biography: 'Night-shift nurse, batch cook, reluctant runner.',
  },
  {
    id: 10003,
    userName: 'member10003',
    firstName: 'Nadia',
    lastName: 'Brook',
    email: 'new.member@example.org',
    start: 84,
    height: 165,
    memberType: MemberType.ONLINE,
    accountState: AccountState.ONLINE_SUBSCRIPTION_VALID,
    emailConfirmed: false,
  },
  {
    id: 10004,
    userName: 'member10004',
    firstName: 'Niall',
    lastName: 'Carey',
    email: 'new.group.member@example.org',
    start: 101,
    height: 178,
    memberType: MemberType.GROUP,
    accountState: AccountState.GROUP_MEMBERSHIP_VALID,
    groupId: 501,
  },
  {
    id: 10005,
    userName: 'ArchieRested',
    firstName: 'Archie',
    lastName: 'Penrose',
    email: 'archived.member@example.org',
    ...online,
    refusal: 'Your account has been archived. Please contact the member support team.',
  },
  {
    id: 10006,
    userName: 'LenaFromBefore',
    firstName: 'Lena',
    lastName: 'Frost',
    email: 'legacy.member@example.org',
    ...online,
    refusal: 'User exists on legacy but not on global',
  },
  {
    id: 10007,
    userName: 'HalvoraTeam',
    portrait: 'alice',
    firstName: 'Maya',
    lastName: 'Linden',
    email: 'moderator@example.org',
    ...online,
    roles: ['Member', 'SiteModerator'],
    weeks: 30,
    start: 80,
    target: 68,
    height: 170,
    biography: 'Here to help. Ask me anything about the plan.',
  },
];

const neighbours: [userName: string, firstName: string, biography: string][] = [
  ['SoupSeasonSue', 'Sue', 'Forty soups and counting.'],
  ['BigTomSmallPlate', 'Tom', 'Lorry driver. My cool box is my best friend.'],
  ['AishaBakesLess', 'Aisha', 'Ex-cake person, now a fruit person. Mostly.'],
  ['PeteOnTwoWheels', 'Pete', 'Bought a bike before I bought smaller trousers.'],
  ['MorningMina', 'Mina', 'Porridge first, questions later.'],
  ['GreenGlenys', 'Glenys', 'Allotment, grandchildren, slow cooker.'],
  ['DadOfThreeDan', 'Dan', 'Learning to leave the leftovers alone.'],
  ['RosaRoasts', 'Rosa', 'Everything tastes better roasted.'],
  ['KitKeepsGoing', 'Kit', 'Third time lucky, first time honest.'],
  ['PriyaPlansAhead', 'Priya', 'Sunday is planning day.'],
  ['HillwalkerHugh', 'Hugh', 'One more hill.'],
  ['TeaWithTilda', 'Tilda', 'No biscuit is worth a bad mood.'],
  ['MarcusMeasures', 'Marcus', 'Engineer. Yes, I weigh my oats.'],
  ['LazySundayLou', 'Lou', 'Slippers on, steps in.'],
  ['BeanQueenBea', 'Bea', 'Vegan for nine years, member for one.'],
  ['OllieSwims', 'Ollie', 'Forty lengths before work.'],
  ['NorthShoreNell', 'Nell', 'Sea air and smoked mackerel.'],
  ['CurryNightCal', 'Cal', 'Fridays are homemade now.'],
  ['GentleJean', 'Jean', 'Started at 68. Never too late.'],
  ['YusufTheGardener', 'Yusuf', 'Digging counts as exercise.'],
  ['TwoLeftFeetFay', 'Fay', 'Dancing badly, feeling great.'],
  ['SamCountsSteps', 'Sam', 'Ten thousand, give or take.'],
  ['QuietQuentin', 'Quentin', 'Mostly reading along.'],
  ['WendyWeighsIn', 'Wendy', 'Tuesday evenings are sacred.'],
  ['ElifEatsWell', 'Elif', 'My grandmother’s recipes, a little lighter.'],
];

/** The others never got round to a picture. */
const portraits: Record<string, string> = {
  SoupSeasonSue: 'isla',
  BigTomSmallPlate: 'ben',
  AishaBakesLess: 'chloe',
  PeteOnTwoWheels: 'liam',
  DadOfThreeDan: 'dev',
  RosaRoasts: 'karen',
  HillwalkerHugh: 'frank',
  MarcusMeasures: 'jamal',
  GentleJean: 'grace',
};

const neighbourSeeds = neighbours.map(([userName, firstName, biography], index): Member => {
  const random = randomNumbers(index + 1);
  const height = Math.round(158 + random() * 28);
  const healthy = 23.5 * (height / 100) ** 2;
  const isGroup = index % 3 === 0;
  return {
    id: 10101 + index,
    userName,
    firstName,
    lastName: '',
    biography,
    portrait: portraits[userName],
    ...(isGroup ? { ...group, groupId: 501 + (index % 4) } : online),
    weeks: Math.round(8 + random() * 70),
    start: healthy + 12 + random() * 30,
    target: healthy,
    height,
  };
});

const everyone = [...signIns, ...neighbourSeeds];

export const memberIds = everyone.map(({ id }) => String(id));

export const byMember = <Value>(make: (member: Member) => Value) =>
  Object.fromEntries(everyone.map((member) => [String(member.id), make(member)]));

/** Seeds know members by name; everything else knows them by id. */
export function idOf(userName: string) {
  const member = everyone.find((candidate) => candidate.userName === userName);
  if (!member) throw new Error(`No member is called "${userName}"`);
  return String(member.id);
}

export const birthDay = ({ id }: Member) => `${1960 + (id % 35)}-04-17`;
