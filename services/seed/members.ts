/*
 * Builds the accounts, profiles and secrets that the club starts with, all three keyed by the same
 * member ids. Hand-written seeds for members who sign in are joined with neighbours whose figures
 * are worked out from their place in a list. `seedMembers` passes every seed through `account` and
 * `profile`, and `profile` calls `weightStory` for those with enough figures. Dates are counted
 * back from `now`, so the data stays equally old whenever it is made.
 */
import { AccountState, MemberType } from '@/auth/account/accountState';
import type { Account, AccountSecrets, Profile } from '../records';
import { daysBefore, randomNumbers } from './random';
import { weightStory } from './weighIns';

/** Of every seeded member who can sign in. Salted and hashed as the identity service does it. */
export const seedPassword = 'Halvora2026';
/**
 * Shared by every seed that has an email; `seedMembers` gives the others no password.
 */
const storedPassword = {
  salt: '5b1c0e6f7a2d4c3898e1f0a7b6c5d4e3',
  hash: '1d3a8f4e549948077b3ba2c6c8ba5f553845a6e3d1b8e4c3f0c3d10f523c28b4',
};

const online = { memberType: MemberType.ONLINE, accountState: AccountState.ONLINE_ALL_SET } as const;
const group = { memberType: MemberType.GROUP, accountState: AccountState.GROUP_ALL_SET } as const;

/**
 * `weeks`, `start`, `target` and `height` belong together: unless all four are set, `profile`
 * creates no journey or weigh-ins. An `email` marks someone who can sign in and also fills in a
 * postal address.
 */
type Seed = {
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

/**
 * Between them these cover different stages of membership: settled members with a year of history,
 * new ones still partway through signing up, two whose `refusal` is set, and a moderator. Those
 * without `weeks` get a profile with no history.
 */
const signIns: Seed[] = [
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

/**
 * The order matters. A neighbour's place decides the id, the random figures and the kind of
 * membership, so a new one belongs at the end; anywhere else, everyone after it would change.
 */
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

/**
 * Figures come from a generator started with the neighbour's place. With `random()` at 0.5, the
 * height is 172 cm, the target 23.5 × 1.72² or about 69.5, the weeks 43 and the start about 96.5.
 * The calls are made in the order height, weeks, start, and swapping them would give everyone
 * other figures.
 */
const neighbourSeeds = neighbours.map(([userName, firstName, biography], index): Seed => {
  const random = randomNumbers(index + 1);
  const height = Math.round(158 + random() * 28);
  const healthy = 23.5 * (height / 100) ** 2;
  // Every third neighbour is a group member. Their places 0, 3, 6 and 9 give the groups 501, 504,
  // 503 and 502, so all four groups get members.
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

/**
 * Gives every required field a blank or zero value and leaves out the optional journey and cover
 * photo. `profile` lays the seeded values over it.
 */
export const emptyProfile = (id: string, userName: string, createdDateUTC: string): Profile => ({
  id,
  userName,
  biography: '',
  weighIns: [],
  commitments: [],
  userEvents: [],
  awards: [],
  diet: 0,
  medical: 0,
  height: 0,
  currentWeight: 0,
  dateOfBirth: '',
  isPregnant: false,
  isBreastfeeding: false,
  createdDateUTC,
});

/**
 * Spreads the years from 1960 to 1994 by id: 10001 % 35 is 26, which gives 1986. The profile and
 * the secrets both use it, so the two agree on the date.
 */
const birthDay = ({ id }: Seed) => `${1960 + (id % 35)}-04-17`;

/**
 * Fills what a seed leaves out with the defaults of a settled online member. Without an email, one
 * is made from the user name in lower case. The height unit follows the weight unit. The creation
 * date lies a day before the first week: 52 weeks gives 365 days ago, and no weeks gives
 * yesterday.
 */
function account(now: Date, seed: Seed): Account {
  return {
    id: String(seed.id),
    userName: seed.userName,
    firstName: seed.firstName,
    lastName: seed.lastName,
    email: seed.email ?? `${seed.userName.toLowerCase()}@members.example`,
    emailConfirmed: seed.emailConfirmed ?? true,
    avatar: seed.portrait ? `/pictures/member-${seed.portrait}.webp` : null,
    memberType: seed.memberType ?? MemberType.ONLINE,
    accountState: seed.accountState ?? AccountState.ONLINE_ALL_SET,
    roles: seed.roles ?? ['Member'],
    timeZoneId: 'Europe/London',
    weightUnit: seed.weightUnit ?? 0,
    heightUnit: seed.weightUnit ?? 0,
    pushOptOut: 0,
    createdDateUTC: daysBefore(now, (seed.weeks ?? 0) * 7 + 1),
    phoneNumber: '',
    addressLine1: seed.email ? '12 Mill Lane' : '',
    addressLine2: '',
    addressLine3: '',
    city: seed.email ? 'Castleford' : '',
    county: '',
    state: '',
    zip: seed.email ? 'WF10 1AA' : '',
    country: 'GB',
  };
}

function profile(now: Date, seed: Seed): Profile {
  const id = String(seed.id);
  // The same sum as in `account`, so the two creation dates match; change them together.
  const created = daysBefore(now, (seed.weeks ?? 0) * 7 + 1);
  const { weeks, start, target, height } = seed;
  const known = {
    ...emptyProfile(id, seed.userName, created),
    height: height ?? 0,
    currentWeight: start ?? 0,
    dateOfBirth: `${birthDay(seed)}T00:00:00Z`,
  };
  // A missing figure and a 0 both stop here. A seed with just a start weight and a height keeps
  // those two but gets no journey, weigh-ins, awards or biography.
  if (!weeks || !start || !target || !height) return known;

  const { weighIns, awards, journey } = weightStory(now, { memberId: id, weeks, start, target, height });
  // `days` counts from the start of the membership: at 52 weeks, an award for day 20 is dated 364
  // - 20 = 344 days ago. The minimum of 1 keeps the date before today.
  const milestone = (type: number, days: number) => ({
    id: `${id}-${type}`,
    type: { id: type },
    createdDateUTC: daysBefore(now, Math.max(1, weeks * 7 - days)),
  });
  // Later keys replace those from `known`, so the spread has to come first. `weighIns[0]` is the
  // newest and is read without a check, so `weightStory` must return at least one. The two extra
  // milestones need more than ten weeks, which leaves room for their days 20 and 30.
  return {
    ...known,
    biography: seed.biography ?? '',
    currentJourney: journey,
    weighIns,
    awards: [milestone(1, 0), ...(weeks > 10 ? [milestone(2, 20), milestone(22, 30)] : []), ...awards],
    commitments: weighIns[0].commitment ? [{ weight: weighIns[0].commitment }] : [],
    // The introduction is behind them, so signing in leads to the club and not into the first lesson.
    userEvents: [14, 17, 18, 19].map((userEventType) => ({ userEventType })),
    currentWeight: journey.currentWeight,
  };
}

export function seedMembers(now: Date) {
  const all = [...signIns, ...neighbourSeeds];
  // Makes one record per seed under its id as text. Two seeds with one id would leave just the
  // later, so the hand-written ids and those from 10101 up must not meet.
  const byId = <Value>(make: (seed: Seed) => Value) =>
    Object.fromEntries(all.map((seed) => [String(seed.id), make(seed)]));
  // Seeds without an email get no password, birth date or security question among their secrets.
  // `refusal` and `groupId` are set for everyone, as undefined where the seed has none.
  return {
    accounts: byId((seed) => account(now, seed)),
    profiles: byId((seed) => profile(now, seed)),
    secrets: byId(
      (seed): AccountSecrets => ({
        ...(seed.email
          ? {
              password: storedPassword,
              dateOfBirth: birthDay(seed),
              securityQuestionId: 1,
              securityAnswer: 'Biscuit',
            }
          : {}),
        refusal: seed.refusal,
        groupId: seed.groupId,
      }),
    ),
  };
}
