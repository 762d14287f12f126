/*
 * Holds the features' words and pictures, with block builders to shape each body. Nothing here
 * depends on a request: the builders return functions, which are called with a context when a
 * whole feature is asked for. The order of the list carries meaning, since ids are counted from
 * its end and the newest stands first. A new feature therefore goes at the top, where it leaves
 * the existing ids as they are. Features also point to one another, and to recipes and success
 * stories, by address inside their texts.
 */
import {
  aside,
  bullets,
  closing,
  film,
  gallery,
  illustrated,
  photo,
  quiz,
  quote,
  section,
  steps,
  table,
  text,
  type Written,
} from '../articles/blocks';

/**
 * What has to be written for one feature; its id, link and likes are worked out elsewhere from the
 * slug and the place in the list. The picture is named without its "article-" prefix, which is
 * added when the tile is built: 'walking' becomes article-walking. Two features may share a
 * picture, as the walking one does. Topics name the broad key along with the narrow one: a feature
 * for 'Winter' or 'Halloween' also lists 'Seasonal', and the one for 'VittaraPX' also lists
 * 'Vittara'.
 */
type Writing = {
  /**
   * Ends the feature's address: 'after-a-gain' is reached at /features/after-a-gain. It is written
   * by hand and not made from the title, so the two may differ, as 'px-days' does from "Is a PX
   * day for you?". It needs to be unique. Texts link to it as plain strings, which no type check
   * follows, so look for the old slug in the other bodies before changing one: 'your-first-week'
   * links to 'after-a-gain'.
   */
  slug: string;
  /**
   * Shown both as the tile's title and as the article's headline. It can be reworded freely, since
   * neither the address nor the id is made from it.
   */
  title: string;
  /** One of the "article-…" pictures. */
  picture: string;
  /** Keys of filter options. */
  topics: string[];
  /**
   * Used twice: as it stands for the article's summary, and through paragraphs() for the
   * description of the whole feature. Keep it to plain sentences without links, as all of them are
   * now, because the summary gets the raw string.
   */
  standfirst: string;
  /**
   * The blocks in reading order, each a function that takes the request's context and gives one
   * piece of nested content. Builders that list things take a title first and then any number of
   * entries, as steps, bullets and table do. A table's first row holds its headings, and the rows
   * below have the same number of cells. A gallery is keyed by picture name, so a picture can
   * appear in it once. Links are written as HTML inside the strings, and typographic apostrophes
   * keep the single-quoted strings free of escapes. One block is enough for a body, as the fitness
   * tracker's shows.
   */
  body: Written[];
};

/** Newest first. */
export const features: Writing[] = [
  {
    slug: 'your-first-week',
    title: 'Your first week, one day at a time',
    picture: 'fresh-start',
    topics: ['GettingStarted', 'Vittara', 'FoodIdeas', 'Seasonal', 'NewYear'],
    standfirst:
      'You don’t have to learn the whole plan by Tuesday. Here is all you need for the first seven days.',
    body: [
      section(
        'Start with what you like',
        'The quickest way to give up is to fill the fridge with food you’ve never eaten. Write down five dinners that you already enjoy, and look each one up. Most will need a small change, and some will need none.',
      ),
      steps(
        'Three things to do tonight',
        'Choose tomorrow’s breakfast.',
        'Put tomorrow’s dinner in your planner.',
        'Tell one person that you’ve begun.',
      ),
      gallery({
        'porridge-berries': 'Breakfast: porridge and berries',
        'tuna-egg-salad': 'Lunch: tuna and egg salad',
        'spaghetti-bolognese': 'Dinner: a proper Bolognese',
      }),
      quote(
        'I joined three times. The time it worked was the time I started small.',
        'Kit',
        'Member for two years',
      ),
      film('warm-up', 'Move a little', 'No kit and no floor work. Go at your own pace.'),
      aside(
        'If a day goes wrong',
        'Write it down and have your usual breakfast. There is nothing to make up for. We have <a href="/features/after-a-gain">more on difficult weeks</a>.',
      ),
      closing('Ready?', 'Three questions, and nobody sees your answers.'),
      quiz('1001'),
    ],
  },
  {
    slug: 'winter-warmers',
    title: 'Four pots for dark evenings',
    picture: 'winter-warmers',
    topics: ['FoodIdeas', 'Seasonal', 'Winter', 'Fall'],
    standfirst:
      'When it’s dark by five, dinner should look after itself. These get better the longer you ignore them.',
    body: [
      section(
        'Low and slow',
        'A lid does the work that oil usually does. Soften your onions in a splash of stock, add whatever needs using, and go and find your slippers.',
      ),
      gallery({
        'beef-stew': 'Beef stew',
        'lentil-dhal': 'Lentil dhal',
        'vegetable-soup': 'Bottom-of-the-fridge soup',
        'chilli-con-carne': 'Chilli, best on day two',
      }),
      text(
        'Begin with the <a href="/recipes/beef-stew">beef stew</a>. It forgives everything except being rushed.',
      ),
    ],
  },
  {
    slug: 'after-a-gain',
    title: 'What to do after a gain',
    picture: 'kind-words',
    topics: ['TrickyTimes'],
    standfirst: 'Everybody who has reached their target has had a week like this. Most have had a dozen.',
    body: [
      section(
        'One number, one morning',
        'Weight wanders from day to day for all sorts of reasons. Before you decide what this week means, open your progress chart and look at the last two months.',
      ),
      bullets(
        'Questions worth asking',
        'Did I write everything down, weekend included?',
        'Was I eating enough at mealtimes?',
        'What went well that I’d like to keep?',
      ),
      quote('Say to yourself what you’d say to the person in the next chair.', 'Grace', 'Consultant'),
    ],
  },
  {
    slug: 'eating-out',
    title: 'A table for two, and no regrets',
    picture: 'eating-out',
    topics: ['EatingOut', 'Seasonal', 'ValentinesDay'],
    standfirst:
      'Restaurants are for enjoying. A look at the menu beforehand leaves you free to do just that.',
    body: [
      section(
        'Choose at home',
        'It’s easier to pick well on the sofa after lunch than at eight o’clock with a bread basket in front of you. Decide which course matters most, and keep the others simple.',
      ),
      table(
        'Good places to begin',
        ['Kitchen', 'Look for', 'Ask for'],
        ['Italian', 'Tomato sauces', 'Cheese on the side'],
        ['Indian', 'Tandoori dishes', 'Plain rice'],
        ['Pub', 'Anything grilled', 'A jacket potato'],
      ),
      closing(
        'And if it’s an occasion?',
        'Have the pudding, with two spoons or one. Tomorrow is an ordinary day.',
      ),
    ],
  },
  {
    slug: 'walking-more',
    title: 'Get off one stop early',
    picture: 'walking',
    topics: ['Exercise', 'Health', 'Seasonal', 'Spring'],
    standfirst:
      'The best activity is the one you’d do even if it didn’t count. For many of us, that’s a walk.',
    body: [
      section(
        'Tie it to something',
        'A walk that depends on feeling like it won’t survive the first wet week. Fasten it to a thing you do anyway: the school run, a phone call, the last bus stop but one.',
      ),
      film('side-steps', 'When it’s pouring', 'Side steps need about as much room as a doormat.'),
      aside(
        'Go gently',
        'If you haven’t been active for a while, or have a health condition, have a word with your GP first.',
      ),
    ],
  },
  {
    slug: 'plan-your-week',
    title: 'Plan a week in one cup of tea',
    picture: 'meal-planning',
    topics: ['GettingStarted', 'Vittara'],
    standfirst: 'Ten minutes on Sunday saves seven arguments with the fridge.',
    body: [
      section(
        'Calendar first',
        'Start from the week you’re really going to have. Late meeting on Tuesday? That’s no night for a risotto.',
      ),
      table(
        'A week to borrow',
        ['Day', 'Dinner'],
        ['Monday', 'Chilli, and plenty of it'],
        ['Tuesday', 'Jacket potato with Monday’s chilli'],
        ['Wednesday', 'Prawn stir-fry'],
        ['Thursday', 'Omelette and salad'],
        ['Friday', 'See what turns up'],
      ),
      text(
        'We learned this from <a href="/success-stories/priya-plans-on-an-envelope">Priya, who does it on an envelope</a>.',
      ),
    ],
  },
  {
    slug: 'px-days',
    title: 'Is a PX day for you?',
    picture: 'quiz',
    topics: ['VittaraPX', 'Vittara'],
    standfirst: 'Some members like a change of rhythm now and then. Here’s how to try one.',
    body: [
      section(
        'A day, not a test',
        'You choose the kind of day in your planner, and you can choose differently tomorrow. Recipes that suit it carry the PX mark, and the recipe filter will find them for you.',
      ),
      photo('salmon-greens', 'Salmon and greens: a good place to start.'),
      quiz('1002'),
    ],
  },
  {
    slug: 'holidays-without-the-worry',
    title: 'Holidays without the worry',
    picture: 'holidays',
    topics: ['TravelAndVacation', 'EatingOut', 'Seasonal', 'Summer'],
    standfirst: 'Decide what sort of holiday you want before you pack. Any answer is allowed.',
    body: [
      section(
        'Lose, hold or let go',
        'Some members keep to the plan, some aim to come home the same, and some take the week off. The happy ones are those who chose.',
      ),
      steps(
        'Before you lock the door',
        'Pack food for the journey.',
        'Leave a dinner in the freezer for the night you return.',
        'Put your next weigh-in on the calendar.',
      ),
    ],
  },
  {
    slug: 'staying-at-target',
    title: 'You’ve reached target. Now what?',
    picture: 'motivation',
    topics: ['TargetMembers'],
    standfirst: 'Staying put is a skill of its own, and nobody claps for it. We think they should.',
    body: [
      section(
        'Change one thing',
        'Add a little at a time and give it a fortnight. Keep the habits that cost you nothing, and keep weighing in: a small drift is easy to turn round.',
      ),
      quote(
        'I needed something new to aim at. It turned out to be a mile in the pool.',
        'Ollie',
        'At target for three years',
      ),
    ],
  },
  {
    slug: 'christmas-your-way',
    title: 'Christmas is a day, not a month',
    picture: 'celebrations',
    topics: ['TrickyTimes', 'Seasonal', 'Christmas', 'Thanksgiving', 'Winter'],
    standfirst:
      'Count the feasts that really matter to you. There are probably four, which leaves a lot of ordinary days.',
    body: [
      section(
        'Circle the dates',
        'Mark the meals you wouldn’t miss, and enjoy every mouthful. The tub of chocolates by the printer isn’t one of them.',
      ),
      illustrated(
        'roast-chicken',
        'The dinner is on your side',
        'A roast with a heap of vegetables is one of the easiest meals on the plan. Send the leftovers home with your guests.',
      ),
    ],
  },
  {
    slug: 'batch-cooking',
    title: 'Cook once, eat three times',
    picture: 'batch-cooking',
    topics: ['FoodIdeas', 'Seasonal', 'Fall', 'Halloween'],
    standfirst:
      'One big pan on Sunday is a favour to yourself on Wednesday. It’s also the best end for a pumpkin.',
    body: [
      section(
        'One sauce, three dinners',
        'Simmer onions, carrots, tomatoes and mince or lentils. Tonight it’s Bolognese. With beans and cumin it’s chilli, and under mash it’s a pie.',
      ),
      bullets(
        'Freezer manners',
        'Cool it quickly and freeze it the same day.',
        'Label it. Everything looks like curry by March.',
        'Reheat until it’s piping hot.',
      ),
    ],
  },
  {
    slug: 'a-better-bedtime',
    title: 'The case for an early night',
    picture: 'sleep',
    topics: ['Health', 'TrickyTimes'],
    standfirst: 'Members tell us that their hardest days follow their shortest nights.',
    body: [
      section(
        'Close the kitchen',
        'Give the evening an ending: wipe the worktop, set out breakfast, switch off the light. If you like something at nine o’clock, plan it in and look forward to it.',
      ),
      film('cool-down', 'Wind down', 'A few slow stretches before bed.'),
    ],
  },
  {
    slug: 'packed-lunches',
    title: 'Lunches your colleagues will envy',
    picture: 'packed-lunch',
    topics: ['FoodIdeas'],
    standfirst: 'Make it while you clear up dinner, and the morning has nothing to do with it.',
    body: [
      section(
        'Something filling, something crunchy',
        'Begin with pasta, rice or potatoes, add eggs, fish or beans, and fill the rest of the box with salad. Carry the dressing separately.',
      ),
      gallery({
        'chicken-wrap': 'A wrap, rolled tight',
        'greek-salad': 'Greek salad',
        'falafel-hummus': 'Falafel and hummus',
      }),
    ],
  },
  {
    slug: 'on-a-budget',
    title: 'Eating well at the end of the month',
    picture: 'budget',
    topics: ['FoodIdeas', 'TrickyTimes'],
    standfirst: 'Some of the most useful foods on the plan are the cheapest in the shop.',
    body: [
      section(
        'Look down',
        'The bottom shelf has the same tomatoes in a plainer tin. Frozen vegetables never go off in the drawer, and lentils make mince go twice as far.',
      ),
      photo('beans-on-toast', 'Never underestimate it.'),
    ],
  },
  {
    slug: 'picnics',
    title: 'A picnic worth carrying',
    picture: 'picnic',
    topics: ['TravelAndVacation', 'FoodIdeas', 'Seasonal', 'Summer', 'Spring'],
    standfirst: 'Days out are easier when the best food in the park is in your own bag.',
    body: [
      section(
        'Food for fingers',
        'Bake an omelette in a tin and cut it into squares. Add new potatoes, radishes and more strawberries than seems sensible.',
      ),
      aside(
        'Keep it cool',
        'Freeze a bottle of water overnight. It chills the lunch, and you can drink it on the way home.',
      ),
    ],
  },
  {
    slug: 'breakfasts',
    title: 'Breakfast for people with no time',
    picture: 'breakfast',
    topics: ['FoodIdeas', 'GettingStarted'],
    standfirst: 'You need just two: one for weekdays, and one for when nobody is shouting about shoes.',
    body: [
      illustrated(
        'overnight-oats',
        'Weekdays',
        'Stir <a href="/recipes/overnight-oats">oats, yogurt and frozen berries</a> together at night. By morning it has made itself.',
      ),
      illustrated(
        'cooked-breakfast',
        'Weekends',
        'Grill what you used to fry, and give the tomatoes and mushrooms half the plate.',
      ),
    ],
  },
  {
    slug: 'the-big-shop',
    title: 'Round the supermarket in twenty minutes',
    picture: 'shopping',
    topics: ['GettingStarted', 'Vittara'],
    standfirst: 'Most of the week’s decisions are made with a trolley.',
    body: [
      section(
        'Eat first',
        'Go after a meal, with a list in the order of the aisles. When something new catches your eye, scan its barcode before it goes in.',
      ),
      bullets('Never leave without', 'Eggs', 'A fruit you really like', 'One dinner that takes ten minutes'),
    ],
  },
  {
    slug: 'whats-in-your-glass',
    title: 'What’s in your glass?',
    picture: 'drinks',
    topics: ['EatingOut', 'Health'],
    standfirst: 'Drinks are the easiest thing to leave out of a diary.',
    body: [
      section(
        'Measure it once',
        'Pour your usual glass, then tip it into a jug. Whatever you find, you’ll know what to write down from now on.',
      ),
      text('On a night out, make every other drink a sparkling water. With ice and lime, nobody asks.'),
    ],
  },
  {
    slug: 'your-first-group',
    title: 'What really happens at group',
    picture: 'group-night',
    topics: ['GettingStarted', 'TargetMembers'],
    standfirst: 'Nobody reads out your weight, and there is usually a raffle.',
    body: [
      section(
        'The hardest part is the door',
        'Somebody will say hello and show you where things are. You weigh in privately, find a chair, and hear how other people’s weeks went. You needn’t say a word until you want to.',
      ),
      quote('I came for the scales. I stay for the second half.', 'Pearl', 'Tuesday mornings'),
    ],
  },
  {
    slug: 'online-member-events',
    title: 'Live events for online members',
    picture: 'live-events',
    topics: ['GettingStarted'],
    standfirst: 'Half an hour with a consultant and other members, from your own sofa. Cameras are optional.',
    body: [
      table(
        'Every week',
        ['Day', 'Time', 'Event'],
        ['Monday', '7.30pm', 'New members’ welcome'],
        ['Wednesday', '12.30pm', 'Cook-along lunch'],
        ['Sunday', '6pm', 'Plan the week'],
      ),
      closing(
        'How to join',
        'Look for the pinned post in the community on the day. Bring a question, or just a cup of tea.',
      ),
    ],
  },
  {
    slug: 'connect-your-fitness-tracker-to-the-app',
    title: 'Connect your fitness tracker',
    picture: 'walking',
    topics: ['GettingStarted'],
    standfirst: 'Let your watch do the writing: workouts and steps can find their own way into your Planner.',
    body: [
      closing(
        'How to connect',
        'Open More, tap ‘Connect a device or app’ and choose yours. One app at a time keeps a walk from counting twice.',
      ),
    ],
  },
];
