import { randomNumbers } from './random';
import { group, type Member, online } from './records';

/** Some never got round to a picture. */
const table: [userName: string, firstName: string, sex: 'f' | 'm', biography: string, portrait?: string][] = [
  ['SoupSeasonSue', 'Sue', 'f', 'Forty soups and counting.', 'isla'],
  ['BigTomSmallPlate', 'Tom', 'm', 'Lorry driver. My cool box is my best friend.', 'ben'],
  ['AishaBakesLess', 'Aisha', 'f', 'Ex-cake person, now a fruit person. Mostly.', 'aisha'],
  ['PeteOnTwoWheels', 'Pete', 'm', 'Bought a bike before I bought smaller trousers.', 'liam'],
  ['MorningMina', 'Mina', 'f', 'Porridge first, questions later.', 'chloe'],
  ['GreenGlenys', 'Glenys', 'f', 'Allotment, grandchildren, slow cooker.', 'dilys'],
  ['DadOfThreeDan', 'Dan', 'm', 'Learning to leave the leftovers alone.', 'dev'],
  ['RosaRoasts', 'Rosa', 'f', 'Everything tastes better roasted.', 'karen'],
  ['KitKeepsGoing', 'Kit', 'f', 'Third time lucky, first time honest.', 'kit'],
  ['PriyaPlansAhead', 'Priya', 'f', 'Sunday is planning day.', 'priya'],
  ['HillwalkerHugh', 'Hugh', 'm', 'One more hill.', 'frank'],
  ['TeaWithTilda', 'Tilda', 'f', 'No biscuit is worth a bad mood.', 'tilda'],
  ['MarcusMeasures', 'Marcus', 'm', 'Engineer. Yes, I weigh my oats.', 'jamal'],
  ['LazySundayLou', 'Lou', 'f', 'Slippers on, steps in.', 'lou'],
  ['BeanQueenBea', 'Bea', 'f', 'Vegan for nine years, member for one.', 'bea'],
  ['OllieSwims', 'Ollie', 'm', 'Forty lengths before work.', 'ollie'],
  ['NorthShoreNell', 'Nell', 'f', 'Sea air and smoked mackerel.', 'nell'],
  ['CurryNightCal', 'Cal', 'm', 'Fridays are homemade now.', 'cal'],
  ['GentleJean', 'Jean', 'f', 'Started at 68. Never too late.', 'grace'],
  ['YusufTheGardener', 'Yusuf', 'm', 'Digging counts as exercise.', 'yusuf'],
  ['TwoLeftFeetFay', 'Fay', 'f', 'Dancing badly, feeling great.', 'fay'],
  ['SamCountsSteps', 'Sam', 'm', 'Ten thousand, give or take.', 'sam'],
  ['QuietQuentin', 'Quentin', 'm', 'Mostly reading along.'],
  ['WendyWeighsIn', 'Wendy', 'f', 'Tuesday evenings are sacred.'],
  ['ElifEatsWell', 'Elif', 'f', 'My grandmother’s recipes, a little lighter.', 'elif'],
  [
    'CarolOnTheCoast',
    'Carol',
    'f',
    'Retired dinner lady. Still cooking for forty, now freezing thirty-eight.',
    'carol',
  ],
  ['FiveASideFemi', 'Femi', 'm', 'Back in goal after fifteen years on the sofa.', 'femi'],
  ['GordonsGreenhouse', 'Gordon', 'm', 'Ask me about tomatoes. My wife has stopped.', 'gordon'],
  ['HarjitsTiffin', 'Harjit', 'm', 'Bus driver, route 36. Lunch comes from home these days.', 'harjit'],
  ['JoyOfLeftovers', 'Joy', 'f', 'Nothing in my fridge goes to waste. Some of it goes to work.', 'joy'],
  ['MeiOnLates', 'Mei', 'f', 'Pharmacy by day, wok by night.', 'mei'],
  ['PearlInTheChoir', 'Pearl', 'f', 'Second soprano, first in the queue on weigh day.', 'pearl'],
  ['RhysRidesAgain', 'Rhys', 'm', 'Valleys born. It is all uphill, and I have made peace with that.', 'rhys'],
  ['StanAndBiscuit', 'Stan', 'm', 'Biscuit is the dog. The only one I have in the house.', 'stan'],
  ['WinstonBowls', 'Winston', 'm', 'Crown green on Mondays, rice and peas on Sundays.', 'winston'],
  ['MoiraFromMull', 'Moira', 'f', 'Nearest group is a ferry away, so here I am.'],
  ['SchoolRunShaz', 'Sharon', 'f', 'Three children, two jobs, one slow cooker.'],
  ['PostiePhil', 'Phil', 'm', 'Nine miles a day, and it turns out the pasties were keeping up.'],
  ['NiamhKnits', 'Niamh', 'f', 'Busy hands stay out of the crisps.'],
  ['JustBrowsingBev', 'Bev', 'f', ''],
];

/** Total loss 0, weigh-ins 1, awards 2, follows 3. The others show everything. */
const keptPrivate: Record<string, number[]> = {
  QuietQuentin: [0, 1, 2, 3],
  JustBrowsingBev: [0, 1, 2, 3],
  TeaWithTilda: [0],
  AishaBakesLess: [0, 1],
  KitKeepsGoing: [0, 1],
  MorningMina: [1],
  PostiePhil: [1],
  LazySundayLou: [2],
  MarcusMeasures: [3],
  MeiOnLates: [2, 3],
};

/** The members one meets in the club. They have no password. */
export const neighbours = table.map(([userName, firstName, sex, biography, portrait], index): Member => {
  const random = randomNumbers(index + 1);
  const height = Math.round((sex === 'm' ? 170 : 156) + random() * 18);
  const healthy = 23.5 * (height / 100) ** 2;
  const isGroup = index % 3 === 0;
  return {
    id: 10101 + index,
    userName,
    firstName,
    lastName: '',
    biography,
    portrait,
    isMale: sex === 'm',
    keepsPrivate: keptPrivate[userName],
    ...(isGroup ? { ...group, groupId: 501 + (index % 4) } : online),
    weeks: Math.round(8 + random() * 70),
    thisWeek: index % 4 === 0 ? undefined : 'finished',
    start: healthy + 12 + random() * 30,
    target: healthy,
    height,
  };
});
