// What each picture shows. Tiles cut a square from the middle, so what matters stands there.
import {
  backdrop,
  bust,
  cloth,
  confetti,
  figure,
  floorboards,
  grounds,
  hills,
  table,
  thing,
  waves,
} from '../drawing/scenes.mjs';
import { dishes } from './dishes.mjs';

/**
 * The emoji and the clothing colour are spread straight into `bust` and `figure`, so their order
 * matters. So does the order of the people: a portrait's ground follows from its position, and
 * someone added in the middle shifts the grounds of all who come after.
 */
const people = {
  alice: ['👩🏻', 'red'],
  ben: ['👨🏼', 'green'],
  chloe: ['👩🏿‍🦱', 'orange'],
  dev: ['🧔🏾‍♂️', 'blue'],
  ella: ['👩🏽‍🦰', 'teal'],
  frank: ['👴🏻', 'grey'],
  grace: ['👵🏼', 'plum'],
  harry: ['👱🏻‍♂️', 'red'],
  isla: ['👩🏻‍🦳', 'blue'],
  jamal: ['👨🏿‍🦲', 'yellow'],
  karen: ['👩🏼', 'pink'],
  liam: ['👨🏽‍🦰', 'green'],
  aisha: ['🧕🏽', 'teal'],
  bea: ['👩🏼‍🦱', 'green'],
  cal: ['🧔🏻‍♂️', 'orange'],
  carol: ['👩🏼‍🦳', 'pink'],
  dilys: ['👵🏻', 'teal'],
  elif: ['👩🏽', 'plum'],
  fay: ['👩🏻‍🦰', 'yellow'],
  femi: ['👨🏿‍🦱', 'blue'],
  gordon: ['👨🏻‍🦳', 'navy'],
  harjit: ['👳🏽‍♂️', 'red'],
  joy: ['👩🏾‍🦱', 'yellow'],
  kit: ['🧑🏼‍🦰', 'blue'],
  lou: ['👱🏻‍♀️', 'plum'],
  mei: ['🧑🏻', 'orange'],
  nell: ['👩🏽‍🦳', 'blue'],
  ollie: ['👨🏼‍🦱', 'teal'],
  pearl: ['👵🏿', 'pink'],
  priya: ['👩🏾', 'red'],
  rhys: ['👨🏻', 'green'],
  sam: ['🧑🏽', 'orange'],
  stan: ['👨🏼‍🦲', 'red'],
  tilda: ['👩🏻‍🦱', 'pink'],
  winston: ['👴🏾', 'green'],
  yusuf: ['🧔🏽‍♂️', 'yellow'],
};
/**
 * A name that is not in `people` throws here, since undefined can't be spread into arguments.
 */
const shoulders = (name, ...place) => bust(...people[name], ...place);
const whole = (name, ...place) => figure(...people[name], ...place);

const bright = ['peach', 'mint', 'butter', 'sky', 'rose', 'lilac'];
/**
 * Wraps round after the sixth ground: index 7 gives 7 % 6 = 1, mint.
 */
const groundAt = (index) => bright[index % bright.length];

/**
 * Passes `draw` the position and the key as well as the entry, so reordering a table whose drawing
 * uses the index changes its colours.
 */
const named = (prefix, entries, draw) =>
  Object.entries(entries).map(([name, entry], index) => ({
    name: `${prefix}-${name}`,
    ...draw(entry, index, name),
  }));

/**
 * The bust stands on the bottom edge, at 240, and is centred at 120.
 */
const portraits = named('member', people, (_, index, name) => ({
  size: [240, 240],
  layers: [
    `<rect width="240" height="240" fill="${grounds[groundAt(index)][1]}"/>`,
    shoulders(name, 120, 240),
  ],
}));

/**
 * Arms and legs are each a pair of limbs, and each limb is a pair of angles. Given a pair, this
 * makes two matching limbs; given a single number, as in the side steps, it makes one limb with
 * equal angles. Both places hold the same array, so it must not be changed in place.
 */
const both = (angles) => [angles, angles];
const cheering = { arms: both([125, 160]), legs: both([8, 4]) };
const handsOnHips = { arms: both([48, -42]), legs: both([8, 4]) };
/**
 * One arm repeats `handsOnHips` and the other is raised. No legs are named, which leaves their
 * stance to `figure`.
 */
const waving = {
  arms: [
    [48, -42],
    [105, 165],
  ],
};

/**
 * One table feeds both the `then` and the `now` pictures, so every person here gets a matching
 * pair. The pose and companion appear in `now` alone.
 */
const journeys = {
  priya: [cheering, '🌻'],
  rhys: [handsOnHips, '🚲'],
  joy: [waving, '🎈'],
  stan: [cheering, '🐕'],
  fay: [handsOnHips, '🌷'],
  yusuf: [waving, '🥕'],
  carol: [waving, '🐈'],
  femi: [handsOnHips, '⚽'],
  ella: [cheering, '📚'],
  ben: [waving, '🧸'],
  mei: [handsOnHips, '💐'],
  winston: [waving, '🍅'],
};
/**
 * Both figures share position and scale, (300, 560) at 1.16, so that the pair lines up side by
 * side. `then` takes just the emoji from `people` and replaces the colour with grey. The `now`
 * grounds start two further on: index 0 gives butter.
 */
const thenAndNow = [
  ...named('then', journeys, (_, __, name) => ({
    size: [600, 600],
    layers: [
      backdrop('stone', 600, 600),
      floorboards(500),
      thing('🪴', 500, 545, 150),
      figure(people[name][0], 'grey', 300, 560, 1.16, { girth: 1, pose: { arms: both([26, 8]) } }),
    ],
  })),
  ...named('now', journeys, ([pose, companion], index, name) => ({
    size: [600, 600],
    layers: [
      backdrop(groundAt(index + 2), 600, 600),
      confetti(600, 200),
      hills(470, 600),
      thing(companion, 495, 560, 150),
      whole(name, 300, 560, 1.16, { girth: 0.1, pose }),
    ],
  })),
];

/**
 * The square that a tile cuts from 720 by 480 runs from x = 120 to 600, so the layouts below keep
 * their subject between those lines.
 */
const wide = (ground, ...layers) => ({ size: [720, 480], layers: [backdrop(ground, 720, 480), ...layers] });
/**
 * These stand mostly outside the middle square, so a tile loses little by cutting them.
 */
const sunshine = [thing('☀️', 630, 135, 105), thing('☁️', 105, 150, 115)];

/**
 * The entry names the main thing first, but it is painted last: it spans 220 to 500 and overlaps
 * the left thing, which ends at 265, and the right one, which begins at 460.
 */
const stillLife = ([ground, main, left, right]) =>
  wide(
    ground,
    table(370),
    thing(left, 185, 420, 160),
    thing(right, 540, 420, 160),
    thing(main, 360, 430, 280),
  );
/**
 * The second argument of `hills` is the width of the scene and must match the 720 of `wide`.
 */
const outdoors = ([ground, main, left, right]) =>
  wide(
    ground,
    sunshine,
    hills(345, 720),
    thing(left, 140, 400, 170),
    thing(right, 590, 410, 150),
    thing(main, 360, 440, 280),
  );
/**
 * The bust ends at 380 and the table begins at 375 and is painted after it, so no gap shows
 * between them.
 */
const atTable = ([ground, name, left, right]) =>
  wide(
    ground,
    shoulders(name, 360, 380, 1.45),
    table(375),
    thing(left, 185, 445, 165),
    thing(right, 540, 445, 165),
  );
/**
 * The walker at 330 and the companion, which ends at 585, both fit the middle square; the tree is
 * left to the edge.
 */
const strolling = ([ground, name, companion]) =>
  wide(
    ground,
    sunshine,
    hills(340, 720),
    thing('🌳', 110, 385, 190),
    whole(name, 330, 445, 0.92, { pose: waving }),
    thing(companion, 510, 450, 150),
  );
/**
 * Needs three names. The second is painted last and larger, so that person stands in front. Emojis
 * above are 130 apart, at 230, 360 and 490, with the middle one 30 higher; with none, confetti
 * fills the space.
 */
const together = ([ground, names, ...above]) =>
  wide(
    ground,
    above.length
      ? above.map((emoji, index) => thing(emoji, 230 + index * 130, index === 1 ? 150 : 180, 110))
      : confetti(720, 170),
    shoulders(names[0], 180, 480, 1.2),
    shoulders(names[2], 540, 480, 1.2),
    shoulders(names[1], 360, 480, 1.35),
  );
/**
 * Takes no ground, since it is fixed to sky. The other thing reaches 345 and the waves start at
 * 330, so painting the waves between the two puts its foot in the water and leaves the main thing
 * in front.
 */
const seaside = ([main, other]) =>
  wide('sky', sunshine, thing(other, 570, 345, 140), waves(330), thing(main, 340, 440, 280));

/**
 * The first item of an entry is its layout function and the rest go to it as one array. The layout
 * gets no index, so each entry names its own ground where the layout takes one.
 */
const scenes = (prefix, entries) => named(prefix, entries, ([draw, ...parts]) => draw(parts));

/**
 * What follows the layout differs: `stillLife` and `outdoors` take main, left, right; `atTable`
 * and `strolling` take a key of `people` before their things; `together` takes an array of three
 * keys.
 */
const articles = scenes('article', {
  'meal-planning': [atTable, 'butter', 'priya', '🗓️', '🥗'],
  shopping: [stillLife, 'mint', '🛒', '🥦', '🍎'],
  'batch-cooking': [atTable, 'peach', 'cal', '🍲', '🥘'],
  budget: [stillLife, 'sky', '👛', '🥫', '🥔'],
  'eating-out': [stillLife, 'rose', '🍽️', '🕯️', '🍝'],
  'packed-lunch': [stillLife, 'butter', '🥪', '🍏', '🧃'],
  breakfast: [stillLife, 'sky', '🥣', '🍌', '☕'],
  drinks: [stillLife, 'mint', '🫖', '🍋', '🥛'],
  sleep: [stillLife, 'lilac', '⏰', '📖', '🌙'],
  motivation: [outdoors, 'butter', '🎯', '🌳', '🌷'],
  'fresh-start': [outdoors, 'sky', '🌱', '🌷', '🌼'],
  walking: [strolling, 'sky', 'nell', '🐕'],
  holidays: [seaside, '🏝️', '⛵'],
  celebrations: [stillLife, 'rose', '🎂', '🎁', '🎈'],
  'winter-warmers': [stillLife, 'lilac', '🍲', '🧣', '🧤'],
  picnic: [outdoors, 'mint', '🧺', '🌳', '🍓'],
  quiz: [stillLife, 'sky', '💡', '🧩', '✏️'],
  'live-events': [atTable, 'lilac', 'joy', '💻', '☕'],
  'group-night': [together, 'peach', ['winston', 'tilda', 'harjit']],
  'kind-words': [together, 'rose', ['dilys', 'sam', 'mei'], '💬', '💛', '🌼'],
});

/**
 * In the two seaside tables the main thing comes first and the one behind the waves second, here
 * the dolphin.
 */
const posts = scenes('post', {
  'dog-walk': [strolling, 'butter', 'lou', '🐩'],
  'bike-ride': [outdoors, 'sky', '🚲', '🌲', '🌳'],
  allotment: [strolling, 'mint', 'yusuf', '🥬'],
  'hill-top': [outdoors, 'peach', '⛰️', '🌲', '🥾'],
  seaside: [seaside, '⛵', '🐬'],
  'new-jeans': [stillLife, 'rose', '👖', '🛍️', '👟'],
  'new-dress': [stillLife, 'butter', '👗', '👠', '💐'],
  medal: [stillLife, 'sky', '🏅', '👟', '🎉'],
  'fruit-bowl': [stillLife, 'mint', '🍉', '🍇', '🍊'],
  'tea-break': [atTable, 'peach', 'tilda', '🫖', '🍓'],
  flowers: [stillLife, 'lilac', '💐', '💌', '⭐'],
  'cat-helps': [stillLife, 'butter', '🐈', '🧶', '🥕'],
});

/**
 * The middle name is the one in front, and all of these name three emojis, so none falls back on
 * confetti.
 */
const groups = scenes('group', {
  'batch-cooks': [together, 'peach', ['cal', 'priya', 'gordon'], '🥕', '🍲', '🧅'],
  'meat-free-monday': [together, 'mint', ['elif', 'bea', 'harjit'], '🥦', '🥑', '🍅'],
  'first-steps': [together, 'butter', ['fay', 'femi', 'lou'], '🌳', '👟', '☀️'],
  'early-swimmers': [together, 'sky', ['nell', 'ollie', 'mei'], '🌊', '🥽', '🛟'],
  'night-shift': [together, 'lilac', ['kit', 'joy', 'stan'], '⭐', '🌙', '☕'],
  'over-sixty': [together, 'rose', ['winston', 'dilys', 'pearl'], '🌷', '🫖', '🧶'],
  'new-members': [together, 'sky', ['aisha', 'rhys', 'tilda'], '🎈', '👋', '🌱'],
  'at-target': [together, 'butter', ['carol', 'yusuf', 'sam'], '⭐', '🏆', '🎯'],
});

/**
 * Twice as wide as high, so anything drawn across it, such as hills, needs a width of 960.
 */
const cover = (ground, ...layers) => ({
  size: [960, 480],
  layers: [`<rect width="960" height="480" fill="${grounds[ground][1]}"/>`, ...layers],
});
/**
 * Fills the cover with three rows of seven things, cycling through however many the entry names.
 */
const pattern = ([ground, ...things]) =>
  cover(
    ground,
    Array.from({ length: 21 }, (_, index) => {
      // Index 9, for example, gives row 1, column 2.
      const [row, column] = [Math.floor(index / 7), index % 7];
      // Odd rows move half a step right, so that same thing stands at x = 400, y = 300. The list
      // starts two further on in each row; with three or more things, one in the second row
      // therefore differs from the two above it. The turn looks random but is the same on every
      // run, from -25 to 24 degrees: index 9 gives 333 % 50 - 25 = 8.
      return thing(
        things[(column + row * 2) % things.length],
        column * 160 + (row % 2) * 80,
        140 + row * 160,
        112,
        { turn: ((index * 37) % 50) - 25 },
      );
    }),
  );
/**
 * `land` arrives as finished markup and is painted after the sky, so it hides whatever hangs too
 * low. Things stand 185 apart from 110, so a fifth is at 850 and a sixth would pass the right
 * edge. Even ones are large, odd ones smaller and 40 lower, which brings them forward.
 */
const landscape = ([ground, land, above, ...things]) =>
  cover(
    ground,
    thing(above, 640, 160, 130),
    thing('☁️', 320, 160, 120),
    thing('☁️', 850, 220, 90),
    land,
    things.map((emoji, index) =>
      thing(emoji, 110 + index * 185, 410 + (index % 2) * 40, index % 2 ? 125 : 190),
    ),
  );

/**
 * The hills take an optional pair of colours, used here for autumn and winter.
 */
const covers = scenes('cover', {
  meadow: [landscape, 'sky', hills(330, 960), '☀️', '🌳', '🌷', '🏡', '🐑', '🌳'],
  harbour: [landscape, 'butter', waves(330), '☀️', '⛵', '🐟', '⛵', '🛟', '🐳'],
  autumn: [landscape, 'peach', hills(330, 960, ['#f3cf94', '#e9b66f']), '🍂', '🌲', '🍄', '🌳', '🦔', '🌲'],
  winter: [landscape, 'lilac', hills(330, 960, ['#eef3fb', '#ffffff']), '❄️', '🌲', '🛷', '⛄', '🦌', '🌲'],
  berries: [pattern, 'rose', '🍓', '🫐', '🍒'],
  citrus: [pattern, 'butter', '🍋', '🍊', '🍐'],
  vegetables: [pattern, 'mint', '🥕', '🥦', '🍅', '🍆'],
  flowers: [pattern, 'lilac', '🌷', '🌼', '🌸'],
  'on-the-move': [pattern, 'sky', '👟', '🚲', '🎾', '🏸'],
  teatime: [pattern, 'peach', '🫖', '☕', '🍓'],
  stars: [pattern, 'sky', '⭐', '🎈', '🏅'],
  garden: [pattern, 'mint', '🌻', '🐝', '🪴', '🦋'],
});

/**
 * The heights run from 60 to 209 by remainder, not by chance, so a redraw gives the same bars:
 * index 3 gives 60 + 159 % 150 = 69. Each bar is centred on y = 300, and the row spans 20 to 576
 * of the 600.
 */
const soundBars = Array.from({ length: 19 }, (_, index) => {
  const height = 60 + ((index * 53) % 150);
  return `<rect x="${20 + index * 30}" y="${300 - height / 2}" width="16" height="${height}" rx="8" fill="#fff"/>`;
});
/**
 * The bars come before the people so that they stay behind them, and the table at 505 covers the
 * busts' ends at 510. Grounds start at the fifth, so the first three are rose, lilac and peach.
 */
const podcasts = named(
  'podcast',
  {
    welcome: ['joy', 'rhys', '🎧'],
    'first-week': ['joy', 'kit', '🌱'],
    'sunday-planning': ['priya', 'rhys', '🗓️'],
    'moving-more': ['joy', 'ollie', '👟'],
    'after-a-gain': ['carol', 'rhys', '🌈'],
    'eating-out': ['joy', 'harjit', '🍽️'],
  },
  ([host, guest, subject], index) => ({
    size: [600, 600],
    layers: [
      backdrop(groundAt(index + 4), 600, 600),
      soundBars,
      thing(subject, 300, 215, 175),
      shoulders(host, 150, 510, 1.3),
      shoulders(guest, 450, 510, 1.3),
      table(505),
      thing('🎙️', 300, 575, 175),
    ],
  }),
);

/**
 * Drawn round (0, 0), from -38 to 38, so it can be moved to wherever it is held. The bar reaches 6
 * units into each weight, which leaves no gap.
 */
const dumbbell = `<rect x="-26" y="-5" width="52" height="10" fill="${cloth.grey}"/>
  ${[-38, 20].map((x) => `<rect x="${x}" y="-16" width="18" height="32" rx="7" fill="${cloth.plum}"/>`).join('')}`;

/** Who shows each exercise, and the pose as `swing` goes from -1 to 1. */
const exercises = {
  'warm-up': ['joy', (swing) => ({ arms: both([80 + swing * 55, 90 + swing * 70]), legs: both([9, 5]) })],
  'side-steps': [
    'femi',
    (swing) => ({
      arms: [
        [55 + swing * 30, 120],
        [55 - swing * 30, 120],
      ],
      legs: [both(13 + swing * 11), both(13 - swing * 11)],
    }),
  ],
  dance: [
    'fay',
    (swing) => ({
      arms: [
        [90 + swing * 45, 70 + swing * 95],
        [90 - swing * 45, 70 - swing * 95],
      ],
      legs: [
        [16 + swing * 12, -4],
        [16 - swing * 12, -4],
      ],
      lean: swing * 8,
    }),
  ],
  strength: ['priya', (swing) => ({ arms: both([110 + swing * 28, 168]), legs: both([10, 5]) }), dumbbell],
  squats: [
    'rhys',
    (swing) => ({
      arms: both([62 + swing * 26, 62 + swing * 30]),
      legs: both([32 + swing * 24, -6 - swing * 8]),
    }),
  ],
  balance: [
    'mei',
    (swing) => ({
      arms: both([88, 92]),
      legs: [
        [0, 0],
        [36 + swing * 20, -40 - swing * 25],
      ],
      lean: -swing * 4,
    }),
  ],
  boxing: [
    'stan',
    (swing) => ({
      arms: [
        [65 + swing * 25, 130 - swing * 40],
        [65 - swing * 25, 130 + swing * 40],
      ],
      legs: both([16, 4]),
      lean: -swing * 5,
    }),
  ],
  'cool-down': [
    'carol',
    (swing) => ({
      arms: [
        [90 + swing * 48, 70 + swing * 110],
        [90 - swing * 48, 70 - swing * 110],
      ],
      legs: both([11, 7]),
      lean: swing * 14,
    }),
  ],
};

/**
 * Builds one frame, for the clips as well as the still. An unknown name throws at the first line.
 */
export function exercise(name, swing) {
  // `pose` is a function of the swing: for strength at 0.9 the first arm angle is 110 + 0.9 * 28 =
  // 135.2. `holds` is undefined wherever an exercise has no third item. The ground follows the
  // exercise's position in the table, and the mat is painted before the person, whose feet at 415
  // fall between its edges at 392 and 434.
  const [person, pose, holds] = exercises[name];
  return {
    size: [800, 450],
    layers: [
      backdrop(groundAt(Object.keys(exercises).indexOf(name)), 800, 450),
      floorboards(365),
      thing('🖼️', 135, 190, 115),
      thing('🪴', 690, 395, 165),
      thing('🛋️', 115, 400, 190),
      `<path d="M265 392h270l36 42H229Z" fill="${cloth.teal}" opacity=".55"/>`,
      whole(person, 400, 415, 0.86, { girth: 0.45, pose: pose(swing), holds }),
    ],
  };
}

/**
 * Drawn round its own centre, so it turns in place before it is moved. The darker shape ends 5
 * units lower than the light one and reads as thickness. The 21 dents make three rows of seven,
 * from -42 to 42 across.
 */
const crispbread = (x, y, turn) => `<g transform="translate(${x} ${y}) rotate(${turn})" filter="url(#shadow)">
  <rect x="-54" y="-27" width="108" height="58" rx="7" fill="#b07a3e"/><rect x="-54" y="-29" width="108" height="55" rx="7" fill="#dcae6e" stroke="#b98446" stroke-width="1.5"/>
  ${Array.from({ length: 21 }, (_, dent) => `<circle cx="${-42 + (dent % 7) * 14}" cy="${-16 + Math.floor(dent / 7) * 15}" r="2.8" fill="#b07a3e"/>`).join('')}</g>`;

/**
 * Each name becomes a file name, so names must be unique across this list and the lesson's, or the
 * later picture overwrites the earlier. The exercise stills are taken at swing 0.9, close to the
 * end of the movement, where the limbs are spread widest.
 */
export const pictures = [
  ...dishes,
  ...portraits,
  ...thenAndNow,
  ...articles,
  ...posts,
  ...groups,
  ...covers,
  ...podcasts,
  ...named('video', exercises, (_, __, name) => exercise(name, 0.9)),
  {
    name: 'plan-18-crispbreads',
    size: [240, 240],
    layers: [
      `<rect width="240" height="240" fill="#fee1cb"/><circle cx="120" cy="120" r="104" fill="#fbfaf8" filter="url(#shadow)"/>
      <circle cx="120" cy="120" r="75" fill="none" stroke="#e9e5e0" stroke-width="2"/>`,
      crispbread(112, 94, -20),
      crispbread(120, 120, -7),
      crispbread(126, 147, 7),
    ],
  },
];
