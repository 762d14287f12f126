import { idOf, regularIds } from '../../club/members';
import { randomNumbers } from '../../club/random';
import { picturePath } from '../../media/pictures';
import { groupIdOf } from '../groups/seed';
import type { Post, PostTag } from './records';

const tags: PostTag[] = [
  'Food ideas',
  'Motivation',
  'Getting active',
  'Then and now',
  'Small victories',
  'Help, please',
  'Family',
].map((title, index) => ({ id: index + 1, title, moderatorOnly: false }));
tags.push({ id: 8, title: 'From the team', moderatorOnly: true });

type Line = [author: string, text: string, replies?: [author: string, text: string][]];
type PostSeed = {
  hoursAgo: number;
  author: string;
  title: string;
  text: string;
  tags: number[];
  group?: string;
  picture?: string;
  comments?: Line[];
};

const postSeeds: PostSeed[] = [
  {
    hoursAgo: 1,
    author: 'SoupSeasonSue',
    title: 'Soup number forty',
    text: 'Roasted tomato with a spoonful of lentils hidden in it. My grandson asked for seconds and does not know about the lentils. Nobody tell him.',
    tags: [1, 7],
    picture: 'tomato-soup',
    comments: [
      [
        'GentleJean',
        'Your secret is safe with us. All of us.',
        [['SoupSeasonSue', 'That is what worries me!']],
      ],
      ['GraceWalksOn', 'Making this tonight. Do you roast the garlic whole?'],
    ],
  },
  {
    hoursAgo: 4,
    author: 'DadOfThreeDan',
    title: 'I left the crusts',
    text: 'For twelve years I have eaten what the children leave. Today the crusts went to the birds. It felt enormous.',
    picture: 'story-family-table',
    tags: [5, 7],
    comments: [
      ['PriyaPlansAhead', 'This is the whole plan in one sentence.'],
      ['BigTomSmallPlate', 'The birds are joining a club near you soon.'],
      ['HalvoraTeam', 'Dan, this made our morning.'],
    ],
  },
  {
    hoursAgo: 9,
    author: 'OllieSwims',
    title: 'Forty lengths, one goggle',
    text: 'The other goggle is somewhere in the deep end. Still counts.',
    tags: [3],
    group: 'early-swimmers',
    comments: [['NorthShoreNell', 'Come to the sea, there is more room to lose things.']],
  },
  {
    hoursAgo: 20,
    author: 'HalvoraTeam',
    title: 'This week: cook once, eat three times',
    text: 'Pick one big recipe on Sunday and tell us where the other two portions went. Curry in a jacket potato is allowed, and encouraged.',
    tags: [8],
    picture: 'chilli-con-carne',
    comments: [
      ['PriyaPlansAhead', 'Chilli: Sunday with rice, Tuesday in a wrap, Thursday under mash.'],
      ['CurryNightCal', 'Curry, curry, curry. Was that the question?'],
    ],
  },
  {
    hoursAgo: 27,
    author: 'TeaWithTilda',
    title: 'Biscuits at the office',
    text: 'Someone brings a tin every single day and puts it next to my desk. How do you all manage without being the miserable one?',
    tags: [6],
    comments: [
      ['MarcusMeasures', 'Moved the printer. The tin moved with it. Engineering.'],
      ['ElifEatsWell', 'I plan one on Fridays and enjoy it properly, with a plate and everything.'],
      ['LazySundayLou', 'Grapes in a mug. Looks like I am busy.'],
    ],
  },
  {
    hoursAgo: 33,
    author: 'HillwalkerHugh',
    title: 'The hill that beat me in March',
    text: 'Went back today. No stops, except for the view. It was raining, so there was no view. Went up anyway.',
    picture: 'story-walking-together',
    tags: [3, 5],
    comments: [['GreenGlenys', 'That is the best kind of going up.']],
  },
  {
    hoursAgo: 46,
    author: 'BeanQueenBea',
    title: 'Five things to do with a tin of chickpeas',
    text: 'Roast them with paprika. Mash them with lemon. Curry them. Put them in a salad. Apologise to them for all the years I ignored them.',
    tags: [1],
    group: 'meat-free-monday',
    picture: 'falafel-hummus',
    comments: [
      ['AishaBakesLess', 'You can also whisk the water from the tin. It becomes meringue. I am not joking.'],
    ],
  },
  {
    hoursAgo: 55,
    author: 'GraceWalksOn',
    title: 'Belt news',
    text: 'New hole in the belt, made with a hammer and a nail on the kitchen step. The dog was frightened. I was delighted.',
    tags: [5],
    comments: [
      ['WendyWeighsIn', 'See you Tuesday, bring the belt!'],
      ['OwenInTheKitchen', 'Brilliant. Buy the next belt smaller, it saves the step.'],
    ],
  },
  {
    hoursAgo: 70,
    author: 'OwenInTheKitchen',
    title: 'What I eat at three in the morning',
    text: 'Night shift survival: overnight oats at midnight, soup at three, an apple on the bus. The vending machine and I are no longer speaking.',
    tags: [1, 2],
    group: 'night-shift',
    picture: 'overnight-oats',
    comments: [['KitKeepsGoing', 'Copying this down for Thursday.']],
  },
  {
    hoursAgo: 96,
    author: 'KitKeepsGoing',
    title: 'A gain, and I still went',
    text: 'Up a pound and a half after the wedding. Old me would have stayed away for a month. This me sat in the second row and had a laugh.',
    picture: 'story-club-friends',
    tags: [2],
    comments: [
      ['GentleJean', 'Proud of you, love.'],
      ['SamCountsSteps', 'The going is the thing.'],
      ['RosaRoasts', 'How was the wedding, though?', [['KitKeepsGoing', 'Worth every ounce.']]],
    ],
  },
  {
    hoursAgo: 120,
    author: 'MorningMina',
    title: 'Porridge, but make it pudding',
    text: 'Grate an apple into it with cinnamon while it cooks. You are welcome.',
    tags: [1],
    picture: 'porridge-berries',
  },
  {
    hoursAgo: 150,
    author: 'PeteOnTwoWheels',
    title: 'Smaller trousers have arrived',
    text: 'Bought in hope in January. Buttoned today. Sitting down is planned for next week.',
    picture: 'story-target-reached',
    tags: [4, 5],
    comments: [['BigTomSmallPlate', 'Steady now. One thing at a time.']],
  },
  {
    hoursAgo: 190,
    author: 'TwoLeftFeetFay',
    title: 'I danced in the kitchen and it counted',
    text: 'Twenty-five minutes between the potatoes going on and the potatoes being done. Who else cooks to music?',
    tags: [3],
    group: 'first-steps',
    comments: [['YusufTheGardener', 'The radio lives on the allotment. The beans like it.']],
  },
  {
    hoursAgo: 230,
    author: 'GentleJean',
    title: 'Up the stairs with the washing',
    text: 'Sixty-nine next month and I did not stop on the landing. That is all. That is the post.',
    tags: [5],
    group: 'over-sixty',
    comments: [
      ['HillwalkerHugh', 'Better than any hill.'],
      ['GraceWalksOn', 'Crying into my soup here.'],
    ],
  },
];

export function seedPosts(now: Date) {
  const random = randomNumbers(2026);
  const some = (share: number) => regularIds.filter(() => random() < share);

  let commentId = 9000;
  const oldestFirst = [...postSeeds].sort((a, b) => b.hoursAgo - a.hoursAgo);
  const posts = oldestFirst.map((seed, index): Post => {
    const begun = now.getTime() - seed.hoursAgo * 3_600_000;
    let minutes = 0;
    const later = () => {
      minutes += 4 + Math.round(random() * seed.hoursAgo * 4);
      return new Date(Math.min(begun + minutes * 60_000, now.getTime())).toISOString();
    };
    const comments = (seed.comments ?? []).flatMap(([author, message, replies = []]) => {
      const parentId = ++commentId;
      const comment = {
        id: parentId,
        authorId: idOf(author),
        message,
        createdDate: later(),
        likedBy: some(0.1),
      };
      return [
        comment,
        ...replies.map(([replier, reply]) => ({
          id: ++commentId,
          parentId,
          authorId: idOf(replier),
          message: reply,
          createdDate: later(),
          likedBy: some(0.05),
        })),
      ];
    });
    return {
      id: 4001 + index,
      authorId: idOf(seed.author),
      title: seed.title,
      text: seed.text,
      tags: seed.tags,
      communityGroupId: seed.group ? groupIdOf(seed.group) : undefined,
      postType: 1,
      createdDate: new Date(begun).toISOString(),
      ...(seed.picture ? { picture: picturePath(seed.picture) } : {}),
      likedBy: some(0.15 + random() * 0.5),
      comments,
    };
  });
  return { posts, tags: structuredClone(tags) };
}
