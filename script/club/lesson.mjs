// The first lesson's pictures. Headings, questions and tips lie over them, so each leaves room for its words.
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { lettering } from '../drawing/lettering.mjs';
import { pathData } from '../drawing/path.mjs';
import { backdrop, bust, cloth, grounds, table, thing } from '../drawing/scenes.mjs';

/**
 * Half of this, 390, is written out as the centre in the questions, the meals and the spread (110
 * + 2 * 140), so a new width means moving those numbers too.
 */
const WIDTH = 780;

/**
 * Turns a table into picture records: `draw` gets the whole entry and returns its size and layers,
 * and the key completes the name, so `welcome` under `header` becomes `lesson-header-welcome`.
 */
const named = (prefix, entries, draw) =>
  Object.entries(entries).map(([name, entry]) => ({ name: `lesson-${prefix}-${name}`, ...draw(entry) }));
/**
 * A flat ground in the second of the ground's colours, for pictures that have no table.
 */
const wash = (ground, height) => `<rect width="${WIDTH}" height="${height}" fill="${grounds[ground][1]}"/>`;

/** Five things on a table, the largest in the middle and in front. */
const spread = (things, bottom, size) =>
  [0, 4, 1, 3, 2].map((place) =>
    thing(things[place], 110 + place * 140, bottom, size * (1 - Math.abs(place - 2) * 0.17)),
  );

/**
 * Each entry gives ground, height, bottom line, size, then five things, because the spread looks
 * up places 0 to 4. In `welcome` the size of 130 goes to the middle thing; its neighbours get
 * 107.9 and the outer two 85.8.
 */
const headers = named(
  'header',
  {
    welcome: ['peach', 640, 490, 130, '🥕', '🍓', '🫖', '🍋', '🥦'],
    zerofood: ['mint', 800, 660, 270, '🥚', '🥦', '🍝', '🍎', '🥔'],
    bonavits: ['sky', 688, 570, 220, '🥜', '🧀', '🥛', '🍞', '🥣'],
    kivos: ['lilac', 688, 570, 220, '🍪', '🍷', '🍰', '🍫', '🍦'],
    'your-day': ['butter', 688, 570, 220, '🍳', '🥗', '🗓️', '🍲', '☕'],
  },
  ([ground, height, bottom, size, ...things]) => ({
    size: [WIDTH, height],
    layers: [backdrop(ground, WIDTH, height), table(bottom - 40), spread(things, bottom, size)],
  }),
);

/**
 * The things end at 240 of 344, which leaves 104 units clear beneath them.
 */
const bands = named(
  'band',
  {
    calcium: ['sky', '🥛', '🧀', '🥛', '🧀', '🥛'],
    fibre: ['butter', '🌾', '🍞', '🥣', '🍞', '🌾'],
    'healthy-fats': ['peach', '🌰', '🥜', '🥑', '🥜', '🌰'],
    pacefood: ['mint', '🍓', '🥕', '🥦', '🍅', '🥬'],
  },
  ([ground, ...things]) => ({ size: [WIDTH, 344], layers: [wash(ground, 344), spread(things, 240, 190)] }),
);

/**
 * The table's markup is 400 high and would end at 1090, so the height is swapped for 710 to reach
 * 1400. The swap looks for the exact text `height="400"`; if the table is ever drawn otherwise, it
 * silently changes nothing. The main thing comes last because it overlaps both neighbours.
 */
const questions = named(
  'quiz',
  {
    pasta: ['butter', '🍅', '🍝', '🌿'],
    potatoes: ['mint', '🧈', '🥔', '🧂'],
    juice: ['peach', '🍊', '🧃', '🍎'],
    milk: ['sky', '☕', '🥛', '🧀'],
    bread: ['butter', '⚖️', '🍞', '🌾'],
    chocolate: ['lilac', '🍪', '🍫', '🍓'],
    celebration: ['rose', '🎁', '🎂', '🎈'],
  },
  ([ground, left, main, right]) => ({
    size: [WIDTH, 1400],
    layers: [
      backdrop(ground, WIDTH, 1400),
      table(690).replace('height="400"', 'height="710"'),
      thing(left, 150, 740, 200),
      thing(right, 630, 740, 200),
      thing(main, 390, 760, 380),
    ],
  }),
);

/**
 * Embeds a finished picture as a data URI. The file must be on disk before this module loads: the
 * awaits below run during import, so a missing one fails the whole import.
 */
const dish = async (name) => {
  const file = fileURLToPath(new URL(`../../services/media/pictures/${name}.webp`, import.meta.url));
  // The 900 pixels match the 900 units at which the meals draw it.
  return `data:image/png;base64,${(await sharp(file).resize(900).png().toBuffer()).toString('base64')}`;
};
/**
 * The 900 by 600 image is centred on (390, 560), the same point as the circles. Clipping at radius
 * 296 over a white disc of 304 leaves a rim of 8 units.
 */
const meals = named(
  'meal',
  {
    'big-breakfast': ['peach', await dish('cooked-breakfast')],
    'veggie-breakfast': ['mint', await dish('veggie-breakfast')],
    tofu: ['sky', await dish('scrambled-tofu')],
    'bean-soup': ['butter', await dish('black-bean-soup')],
    'pepper-soup': ['mint', await dish('yellow-pepper-soup')],
    'chicken-pasta': ['rose', await dish('chicken-pasta')],
    rigatoni: ['lilac', await dish('mushroom-rigatoni')],
  },
  ([ground, picture]) => ({
    size: [WIDTH, 1280],
    layers: [
      wash(ground, 1280),
      `<clipPath id="dish"><circle cx="390" cy="560" r="296"/></clipPath>
      <circle cx="390" cy="560" r="304" fill="#fff" filter="url(#shadow)"/>
      <image href="${picture}" x="-60" y="260" width="900" height="600" clip-path="url(#dish)"/>`,
    ],
  }),
);

/**
 * No ground is drawn, so the emoji, as wide as the canvas, stands on transparency.
 */
const icons = named('icon', { planner: '🗓️', search: '🔍', recipes: '🍲', community: '💬' }, (emoji) => ({
  size: [112, 112],
  layers: [thing(emoji, 56, 112, 112, { shadow: false })],
}));

/**
 * A ground, then four foods. A talk in the recordings needs its key here, or `talk` throws on the
 * missing entry.
 */
const talks = {
  'lesson-zerofood': ['mint', '🥦', '🍝', '🍎', '🥚'],
  'lesson-bonavits': ['sky', '🥛', '🧀', '🍞', '🥣'],
  'lesson-kivos': ['lilac', '🍷', '🍫', '🍰', '🍪'],
};

/** Joy at her kitchen table, with the foods she speaks of swaying as `swing` goes from -1 to 1. */
export function talk(name, swing) {
  // Foods 0 and 1 form the upper row, 2 and 3 the lower, in columns at 520 and 685. Numbers 0 and
  // 3 turn against 1 and 2, so diagonal pairs sway together. The table follows the bust to cover
  // its lower edge.
  const [ground, ...foods] = talks[name];
  return {
    size: [800, 450],
    layers: [
      backdrop(ground, 800, 450),
      bust('👩🏾‍🦱', 'yellow', 190 + swing * 4, 365, 1.45),
      table(360),
      foods.map((food, index) =>
        thing(food, 520 + (index % 2) * 165, index < 2 ? 215 : 410, 155, {
          turn: swing * (index % 3 ? 7 : -7),
        }),
      ),
    ],
  };
}

/**
 * The talks' stills are taken at swing 0, where every food stands upright.
 */
export const lessonPictures = [
  ...headers,
  ...bands,
  ...questions,
  ...meals,
  ...icons,
  ...Object.keys(talks).map((name) => ({ name: `video-${name}`, ...talk(name, 0) })),
];

/**
 * The text becomes outlines, so the SVG needs no font where it is shown; 160 is the middle of the
 * 320-wide drawing.
 */
const words = (style, text, y, size, colour) =>
  `<path fill="${colour}" d="${pathData(lettering([[style, text]], { x: 160, y, size }))}"/>`;
const drawing = (height, ...parts) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 ${height}">${parts.join('')}</svg>\n`;
/**
 * With its stroke the circle reaches 97.5 from the centre, just inside the height of 200.
 */
const bonavitTitle = (kind, colour) =>
  drawing(
    200,
    `<circle cx="160" cy="100" r="96" fill="#fff" stroke="${colour}" stroke-width="3"/>`,
    words('serif', 'Choose your', 60, 20, '#333333'),
    words('script', 'Bonavit', 112, 50, colour),
    words('heavy', kind, 152, 24, colour),
  );

/** Lettering, which the lesson's pages take as SVG. */
export const lessonDrawings = {
  'lesson-starts-right-here': drawing(64, words('script', 'starts right here', 44, 46, cloth.red)),
  'lesson-bonavit-a': bonavitTitle('Calcium', cloth.blue),
  'lesson-bonavit-b': bonavitTitle('Fibre', cloth.orange),
  'lesson-bonavit-c': bonavitTitle('Healthy fats', '#a87900'),
};
