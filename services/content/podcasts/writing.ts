/*
 * Holds the podcast's words and the few facts that go with them, as plain data for the podcast
 * routes. Episodes name their topic and recording by key, and the compiler checks both. Slugs, ids
 * and release dates are not written here: they follow from the title and the place in the list.
 * The recordings are imported as a type, so this module does not load them when it runs.
 */
import type recordings from '../../media/recordings.json';

/**
 * The keys are for writing episodes, while the numbers go out as the category and come back in the
 * query. Renumbering a topic changes what a caller must ask for, but reordering the keys changes
 * nothing.
 */
export const topics = { vittara: 0, active: 1, motivation: 2, shopping: 3, mindset: 4 };

/**
 * Taken from the keys of the JSON, so an episode that names a recording which isn't there fails to
 * compile instead of failing on a request.
 */
type Recording = keyof typeof recordings.episodes;

/**
 * Fields are read by position, and the labels are only there for the reader. Title, picture and
 * description are all plain strings, so the compiler won't notice if two of them are swapped. The
 * title also makes the slug: 'Your first week' becomes your-first-week, which the link in another
 * episode's description relies on. Keep titles distinct, because a lookup by slug stops at the
 * first match. A picture named podcast- plus the recording's key is what gives an episode its
 * transcript.
 */
type Written = [
  title: string,
  topic: keyof typeof topics,
  minutes: number,
  picture: string,
  recording: Recording,
  description: string,
];

/** Newest first, a week apart. The club has four short recordings, which the episodes share. */
export const episodes: Written[] = [
  [
    'Pull up a chair',
    'motivation',
    75,
    'podcast-welcome',
    'welcome',
    'Joy puts the kettle on and asks three members what made them walk through the door. New here? Go on to <a href="/podcast/your-first-week">Your first week</a>.',
  ],
  [
    'Your first week',
    'vittara',
    32,
    'podcast-first-week',
    'first-week',
    'Kit joined three times before it felt right. One breakfast, two dinners and an honest diary made the difference.',
  ],
  [
    'The back of an envelope',
    'shopping',
    28,
    'podcast-sunday-planning',
    'sunday-planning',
    'Priya plans seven dinners over one cup of tea, and explains why Friday stays empty.',
  ],
  [
    'One stop early',
    'active',
    41,
    'podcast-moving-more',
    'moving-more',
    'A traffic jam got Ollie off the bus. A year later it had got him into the swimming baths.',
  ],
  [
    'After a gain',
    'mindset',
    36,
    'podcast-after-a-gain',
    'welcome',
    'The scales said two pounds on. What to tell yourself on the way home, and what to cook when you get there.',
  ],
  [
    'A table for two',
    'vittara',
    45,
    'podcast-eating-out',
    'first-week',
    'How to read a menu, what to ask the waiter, and when the pudding is worth every Kivo.',
  ],
  [
    'The middle aisle',
    'shopping',
    24,
    'article-shopping',
    'sunday-planning',
    'We follow Femi round the supermarket with a list, a budget and a hungry six-year-old.',
  ],
  [
    'Dancing in the kitchen',
    'active',
    19,
    'video-dance',
    'moving-more',
    'Three songs while the pasta boils. Mei says that it counts, and she is right.',
  ],
  [
    'The long, flat middle',
    'motivation',
    61,
    'article-motivation',
    'welcome',
    'Stan stayed the same weight for nine weeks. He tells us why he kept coming, and what moved in the end.',
  ],
  [
    'Talk to yourself nicely',
    'mindset',
    38,
    'article-kind-words',
    'first-week',
    'You would never say it to a friend. Carol on catching the unkind voice, and answering back.',
  ],
  [
    'Breakfast, sorted',
    'vittara',
    27,
    'article-breakfast',
    'first-week',
    'Five breakfasts for mornings when nobody can find their shoes.',
  ],
  [
    'Cook once, eat three times',
    'shopping',
    34,
    'article-batch-cooking',
    'sunday-planning',
    'One pan of mince, a shelf of the freezer and a roll of labels.',
  ],
  [
    'Whatever the weather',
    'active',
    22,
    'article-walking',
    'moving-more',
    'Grace and her dog have not missed a morning since March. We go along, in the rain.',
  ],
  [
    'Early nights',
    'mindset',
    30,
    'article-sleep',
    'welcome',
    'Why everything looks like toast when you are tired, and small ways to get to bed sooner.',
  ],
  [
    'Postcards from the plan',
    'motivation',
    49,
    'article-holidays',
    'sunday-planning',
    'Members tell us how they enjoyed a fortnight away, and how they came home again.',
  ],
  [
    'What is a Bonavit, anyway?',
    'vittara',
    26,
    'plan-12-cheese',
    'first-week',
    'Milk, cheese, bread and nuts: why we measure these few things, with the scales on the table.',
  ],
];

/**
 * Each string is passed to paragraphs as an argument of its own, so split the text here rather
 * than inside a string.
 */
export const about = [
  'Every week, members tell us how losing weight fits round work, family and the rest of real life.',
  'There is no homework. Take us on your walk, or leave us on while you cook.',
];

/**
 * The episode is a slug, not a title, and the compiler doesn't check it: change the title and this
 * must follow. The name in lower case, after member-, picks the portrait, and the place in the
 * list gives the id, from 1.
 */
export const presenters = [
  {
    name: 'Joy',
    episode: 'pull-up-a-chair',
    words: 'Has led a Tuesday group for eleven years, and asks what everybody else is wondering.',
  },
  {
    name: 'Priya',
    episode: 'the-back-of-an-envelope',
    words: 'Our planner and bargain hunter. Has never knowingly wasted half an onion.',
  },
  {
    name: 'Ollie',
    episode: 'one-stop-early',
    words: 'Came last in every race at school, and now talks to us about moving for the fun of it.',
  },
];
