/*
 * Holds the success stories as data: who the person is, the figures, and a body put together from
 * the article blocks. The block helpers run once, as the module loads, but what they return is
 * called later with the request's context. The story records read this list to make tiles, whole
 * pages, topics and ids. The place of a story therefore matters as much as its text, since it sets
 * the id and decides which related stories come first. What can be worked out, such as the weight
 * lost, is left to the records.
 */
import {
  aside,
  bullets,
  closing,
  film,
  gallery,
  illustrated,
  photo,
  quote,
  section,
  steps,
  table,
  type Written,
} from '../articles/blocks';

/**
 * There is no id here, because it is counted from the end of the list. A thirteenth story put at
 * the top becomes 5013 and leaves the other twelve as they were. Added at the bottom it would take
 * 5001 and push the rest up by one, and removing a story moves the ids of those above it. A new
 * person also needs two pictures, now- and then- followed by the name in lower case, and two
 * people with the same name would share them.
 */
export type Story = {
  /**
   * Ends the story's link, after /success-stories/, and goes out as a field of its own. It is
   * written by hand and not made from the title, so a title can be reworded without breaking old
   * links. Keep it unique and in small letters with hyphens, as the compiler accepts any string.
   */
  slug: string;
  /**
   * Shown in two ways. The tile sends it beside the person's name, as separate fields, while the
   * shelved article joins them with a single space to make its headline. Nothing is added between
   * the two, so punctuation that the headline needs has to be written in the title.
   */
  title: string;
  /** Names the pictures, too. */
  person: string;
  /**
   * Used as a topic of the article, word for word, and left out of the tile. Changing the spelling
   * here changes the topic that a story is filed under, so whatever picks stories by that word
   * must change with it.
   */
  gender: 'Male' | 'Female';
  /**
   * In years, and fixed at the time of writing: nothing here makes a person older. The tile sends
   * the number as it is, and the topics turn it into a ten-year band. Going from 29 to 30
   * therefore moves a story from Twenties to Thirties, while 68 to 69 changes nothing but the
   * number shown. A negative age would fall through to the oldest band.
   */
  age: number;
  /**
   * Text for reading, in feet and inches. The records pass it on without measuring or comparing
   * it, so '6ft' on its own is as good as '5ft 6ins'. Unlike the age and the weights, it gives the
   * story no topic.
   */
  height: string;
  /**
   * The start comes first, and the loss is the first number less the second: 203 and 160 give 43.
   * Both are plain numbers, so the compiler can't tell if they are swapped, and the loss would
   * then be -43 with a topic of LessThan-25lb. Equal weights give 0 and land in LessThan25lb.
   * Neither the loss nor its band is stored, so correcting one weight here corrects the tile and
   * the topic together.
   */
  pounds: [start: number, now: number];
  /**
   * Does two jobs: it is the story's first topic, and it ties stories together as related. Health
   * has three stories here, so each of them shows the other two. Wedding has two, so each shows
   * one. A new theme has to be added to this list before a story can use it, and its first story
   * has no relations until a second one arrives.
   */
  theme: 'Health' | 'Wedding' | 'BecomingAParent' | 'Vacation' | 'GeneralWellBeing';
  /**
   * Handed on as earlierLikes, the same field that recipes fill from their own records. It is a
   * starting figure in the source, so nothing in the story data changes when a member likes a
   * story. The tile made from a story doesn't include it.
   */
  likes: number;
  /**
   * Used twice. The shelved article takes it as its summary, exactly as written, and the whole
   * page passes it through paragraphs to make the description. The stories here keep it free of
   * tags, which suits both uses: a link would turn up as raw markup in the summary. It goes to
   * paragraphs as one string, so keep it to a single paragraph.
   */
  standfirst: string;
  /**
   * Blocks appear on the page in this order. Each one is a function, and the records call it with
   * the request's context when the whole story is asked for, so a tile never pays for the body. An
   * empty list is allowed and gives a page with just the description. Some texts carry links such
   * as /recipes/egg-fried-rice. These are ordinary strings that the compiler doesn't follow, so
   * renaming a recipe or feature means searching for its address here as well.
   */
  body: Written[];
};

/** Newest first. */
export const stories: Story[] = [
  {
    slug: 'priya-plans-on-an-envelope',
    title: 'My whole week fits on an envelope',
    person: 'Priya',
    gender: 'Female',
    age: 38,
    height: '5ft 6ins',
    pounds: [203, 160],
    theme: 'GeneralWellBeing',
    likes: 212,
    standfirst:
      'Priya thought losing weight meant salad at her desk and hunger by four. It turned out to mean ten minutes with a pen on Sunday.',
    body: [
      section(
        'Six o’clock, every night',
        'I’m a school secretary, so I spend all day knowing where four hundred people should be. Then I’d come home, open the fridge and have no idea at all. By the time I’d decided, I had eaten half a loaf standing up.',
        'At my first group somebody asked what was for dinner on Thursday. I laughed. She wasn’t joking, and she lent me her pen.',
      ),
      quote(
        'I didn’t need more willpower. I needed to know what was for tea.',
        'Priya',
        'At target for a year',
      ),
      steps(
        'How the envelope works',
        'Look in the fridge before you look at a recipe.',
        'Find the evening that will go wrong, and give it something from the freezer.',
        'Leave Friday empty. Something always turns up.',
      ),
      gallery({
        'lentil-dhal': 'Monday: Mum’s dhal',
        'salmon-greens': 'Wednesday: salmon, in twenty minutes',
        'chicken-curry': 'Saturday: everybody’s favourite',
      }),
      closing(
        'And now?',
        'I still have weeks when the envelope stays blank. The difference is that I pick up the pen again on Sunday, instead of in January.',
      ),
    ],
  },
  {
    slug: 'rhys-rides-to-work',
    title: 'The bike came out of the shed',
    person: 'Rhys',
    gender: 'Male',
    age: 29,
    height: '5ft 11ins',
    pounds: [252, 189],
    theme: 'Health',
    likes: 148,
    standfirst:
      'It had two flat tyres and a wasps’ nest. Eighteen months later, Rhys rides it to work in all weathers.',
    body: [
      section(
        'To the postbox and back',
        'My first ride was six hundred metres, and I walked the hill. I logged it anyway, because my consultant said that anything I wouldn’t have done last week counts.',
        'Food was the bigger change. I had been buying every lunch at the garage. Now I cook too much dinner on purpose.',
      ),
      photo('post-bike-ride', 'The towpath: flat, quiet and mostly ducks.'),
      table(
        'Then and now',
        ['Meal', 'Then', 'Now'],
        ['Breakfast', 'Energy drink', 'Overnight oats'],
        ['Lunch', 'Pasty and crisps', 'Last night’s chilli'],
        ['Dinner', 'Whatever delivered', 'Stir-fry, most days'],
      ),
      quote('I still walk that hill sometimes. Nobody has ever minded.', 'Rhys'),
    ],
  },
  {
    slug: 'mei-dances-at-her-wedding',
    title: 'I danced until they put the lights on',
    person: 'Mei',
    gender: 'Female',
    age: 31,
    height: '5ft 3ins',
    pounds: [168, 147],
    theme: 'Wedding',
    likes: 301,
    standfirst:
      'Mei gave herself a year before the wedding, and one rule: the dress would fit her, not the other way round.',
    body: [
      section(
        'No countdown',
        'Everybody had a crash diet to recommend. I wanted to enjoy being engaged, cake tastings included, so I picked a target I could reach slowly and told the dressmaker to wait until spring.',
        'Tom and I practised our first dance in the kitchen while the rice cooked. It’s the only exercise I’ve ever looked forward to.',
      ),
      film('dance', 'Push the table back', 'The routine that Mei still does while the rice cooks.'),
      quote('The best part is that nothing ended on the day. We came home and had our usual Tuesday.', 'Mei'),
    ],
  },
  {
    slug: 'stan-and-the-dog',
    title: 'Now it’s the dog who wants a rest',
    person: 'Stan',
    gender: 'Male',
    age: 57,
    height: '6ft 1ins',
    pounds: [322, 217],
    theme: 'Health',
    likes: 486,
    standfirst:
      'After thirty years of night shifts and vending machines, Stan took three years to change, and he’s glad he didn’t hurry.',
    body: [
      section(
        'The car park',
        'I sat outside that hall three weeks running before I went in. I’d imagined my weight being read out. In fact nobody sees it but you and the person at the scales, and she mostly wanted to hear about the dog.',
        'I told my GP what I was doing and kept her posted. Some months I lost nothing. I kept going because I liked the people.',
      ),
      illustrated(
        'post-dog-walk',
        'Biscuit’s part in it',
        'We began with once round the green. These days we do the reservoir on Sundays, and he’s the one who lies down at the gate.',
      ),
      bullets(
        'In Stan’s night-shift bag',
        'A flask of <a href="/recipes/vegetable-soup">vegetable soup</a>',
        'Two boiled eggs and a banana',
        'One small chocolate bar, for three in the morning',
      ),
    ],
  },
  {
    slug: 'joy-packs-a-swimsuit',
    title: 'This year I’m in the holiday photos',
    person: 'Joy',
    gender: 'Female',
    age: 44,
    height: '5ft 7ins',
    pounds: [224, 171],
    theme: 'Vacation',
    likes: 264,
    standfirst:
      'For ten summers Joy held the camera and minded the bags. Last August she handed both to her sister.',
    body: [
      section(
        'The missing mum',
        'My daughter needed a family picture for school, and we couldn’t find one with me in it. She drew me in with felt tip. I joined that week.',
        'I wish I’d got into the photos sooner, at any size. But it was the group that made me believe it, one Wednesday at a time.',
      ),
      photo('post-seaside', 'First in the sea, and last out.'),
      aside(
        'Joy’s holiday rule',
        'An ice cream every day, sitting down, with nothing else going on. <a href="/features/holidays-without-the-worry">More ideas for going away</a>.',
      ),
    ],
  },
  {
    slug: 'ben-keeps-up',
    title: 'Twins don’t wait for you to catch up',
    person: 'Ben',
    gender: 'Male',
    age: 35,
    height: '5ft 10ins',
    pounds: [238, 199],
    theme: 'BecomingAParent',
    likes: 97,
    standfirst:
      'Ben was living on toast crusts and cold coffee. Then he started cooking one dinner for all four of them.',
    body: [
      section(
        'Two dinners a night',
        'I’d finish the girls’ plates at five and order ours at nine. I didn’t count the first one, because I ate it over the bin. Writing it down for a week was an education.',
        'Now we all eat at half past five. It’s loud and a lot of it lands on the floor, but I’m sitting down.',
      ),
      gallery({
        'cottage-pie': 'Cottage pie, with hidden carrots',
        'tomato-pasta': 'The one they never refuse',
        'jacket-potato': 'For nights without sleep',
      }),
      quote('They run in opposite directions. I can now get to both.', 'Ben'),
    ],
  },
  {
    slug: 'carol-starts-at-sixty-six',
    title: 'Sixty-six was a fine time to start',
    person: 'Carol',
    gender: 'Female',
    age: 68,
    height: '5ft 4ins',
    pounds: [189, 154],
    theme: 'GeneralWellBeing',
    likes: 355,
    standfirst:
      'Cooking for one had shrunk to tea and toast, or a limp salad. Carol came for the recipes and stayed for the company.',
    body: [
      section(
        'Laying the table again',
        'After Derek died I couldn’t see the point of a saucepan. A neighbour took me along to her group, chiefly to get me out of the house, and I came home with a recipe for pea soup and four phone numbers.',
        'I make a full pot now, freeze half and take some next door. On Fridays there are five of us for lunch.',
      ),
      photo('story-club-friends', 'The Friday table.'),
      film(
        'cool-down',
        'Carol’s evening stretch',
        'She does it during the weather forecast, under the eye of the cat.',
      ),
    ],
  },
  {
    slug: 'yusuf-grows-his-own',
    title: 'I grew my own salad, and it grew on me',
    person: 'Yusuf',
    gender: 'Male',
    age: 47,
    height: '5ft 9ins',
    pounds: [273, 191],
    theme: 'Health',
    likes: 173,
    standfirst:
      'Yusuf’s name reached the top of the allotment list in the month he joined. He blames the courgettes for everything since.',
    body: [
      section(
        'Brambles to the shoulder',
        'Clearing the plot took a winter of Saturdays. I’d never have gone to a gym for three hours, but I’d dig until dark without noticing.',
        'When you have grown a thing you feel obliged to eat it. My mother’s recipes were full of vegetables all along; I had just been skipping to the bread.',
      ),
      photo('post-allotment', 'Plot 14, in its second summer.'),
      steps(
        'Three for a windowsill',
        'Cut-and-come-again lettuce',
        'Mint, in a pot of its own',
        'Radishes, for the impatient',
      ),
    ],
  },
  {
    slug: 'fay-finds-ten-minutes',
    title: 'I waited until I was ready, and that was fine',
    person: 'Fay',
    gender: 'Female',
    age: 27,
    height: '5ft 5ins',
    pounds: [182, 152],
    theme: 'BecomingAParent',
    likes: 129,
    standfirst:
      'Fay ignored everyone who talked about bouncing back. She joined when her son was one, after a chat with her health visitor.',
    body: [
      section(
        'Food for one hand',
        'For a year I ate whatever could be opened while holding a baby. So that’s where we started: boiled eggs, cherry tomatoes and wraps made the night before, all on the shelf I could reach.',
        'He came to group with me and was passed along the row like a collection plate. It was the only hot drink I had all week.',
      ),
      photo('story-walking-together', 'He only napped in the pram, so we walked.'),
      quote('Half a pound a week sounds like nothing until a year has gone by.', 'Fay'),
    ],
  },
  {
    slug: 'femi-gives-the-speech',
    title: 'Father of the bride, in my own suit',
    person: 'Femi',
    gender: 'Male',
    age: 54,
    height: '6ft',
    pounds: [266, 210],
    theme: 'Wedding',
    likes: 190,
    standfirst:
      'The suit had hung in its bag since 2004. Femi’s daughter said he could hire one. He took it as a challenge.',
    body: [
      section(
        'The jollof stays',
        'I told my consultant on the first night that I wasn’t giving up my own food. She asked for the recipe. We cut the oil by more than half, doubled the peppers, and my brother still hasn’t noticed.',
        'On Mondays I play walking football, which is taken far more seriously than the running kind.',
      ),
      illustrated(
        'story-family-table',
        'On the day',
        'The jacket buttoned. The lapels, I am told, were a historical document. I cried through the whole speech, so nobody looked at them.',
      ),
    ],
  },
  {
    slug: 'ella-learns-to-cook',
    title: 'One pan, one shelf and a student loan',
    person: 'Ella',
    gender: 'Female',
    age: 19,
    height: '5ft 8ins',
    pounds: [190, 172],
    theme: 'GeneralWellBeing',
    likes: 64,
    standfirst: 'Ella left home able to make toast. She joined online, and learned one new dinner a week.',
    body: [
      section(
        'Cheaper than chips',
        'I was spending more on takeaways than on books. The first thing I cooked was <a href="/recipes/egg-fried-rice">egg fried rice</a>, and I sent a picture to everyone I know.',
        'Now my flatmates put in three pounds each and I cook on Sundays. I haven’t washed up since October.',
      ),
      bullets(
        'Always on my shelf',
        'Rice, pasta and red lentils',
        'Tinned tomatoes',
        'Eggs, with my name on them',
      ),
    ],
  },
  {
    slug: 'winston-goes-home',
    title: 'I climbed the hill to my old school',
    person: 'Winston',
    gender: 'Male',
    age: 72,
    height: '5ft 9ins',
    pounds: [231, 196],
    theme: 'Vacation',
    likes: 402,
    standfirst:
      'Winston had promised to show his grandchildren where he grew up. He remembered, just in time, how steep it was.',
    body: [
      section(
        'Training on the stairs',
        'We booked fourteen months ahead. I began with the stairs in our flats, one floor and then the lift, and added a floor whenever it got easy. My wife kept score on the calendar.',
        'I ate everything I’d been missing while we were there, and came home three pounds heavier. They were gone in a month, and worth it.',
      ),
      photo('post-hill-top', 'The view hadn’t changed a bit.'),
      quote('The children asked for a rest before I did. I have it in writing.', 'Winston'),
    ],
  },
];
