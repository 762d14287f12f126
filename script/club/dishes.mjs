// Dishes seen from above, laid like those of the first set: a bowl or plate on a round mat, with its cutlery.
import { cloth, grounds } from '../drawing/scenes.mjs';

/**
 * SVG applies the rotation first and then the move, so a shape drawn around 0,0 turns about its
 * own middle and lands at x,y.
 */
const at = (x, y, turn, shape) => `<g transform="translate(${x} ${y}) rotate(${turn})">${shape}</g>`;

/** Pieces over a disc, by the golden angle: even, and the same each time. Several kinds take turns. */
const heap = (count, radius, kinds, [x, y] = [0, 0]) =>
  Array.from({ length: count }, (_, index) => {
    // The square root gives each piece the same share of the area; a plain index would crowd the
    // middle. With 4 pieces and a radius of 100 they lie about 35, 61, 79 and 94 from the centre.
    // Adding count to the angle, in radians, starts heaps of different sizes in different
    // directions.
    const [far, angle] = [radius * Math.sqrt((index + 0.5) / count), index * 2.39996 + count];
    const kind = kinds[index % kinds.length];
    // The turn depends on the index alone: 0, 37, 148 and 333 degrees for the first four, so
    // neighbours don't lie parallel.
    return at(x + far * Math.cos(angle), y + far * Math.sin(angle), index * index * 37, kind);
  }).join('');

/**
 * Draws one rounded rectangle around 0,0 twice: in its colour with a thin outline, then with the
 * gradient over it. The tag in box is left open so that each copy can add its own fill. The
 * drawing that holds it must define the ids light and shadow, used here and below.
 */
const lump = (width, height, round, colour) => {
  const box = `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${round}"`;
  return `${box} fill="${colour}" stroke="#5a3a20" stroke-opacity=".14"/>${box} fill="url(#light)"/>`;
};
const stroke = (path, colour, width) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;

const leaf = `<path d="M-14 0Q0-15 14 0Q0 15-14 0Z" fill="#3fa03a"/>${stroke('M-10 0H10', '#8ed07c', 1.2)}`;
const herb = lump(6, 4, 2, cloth.green);
const pepper = stroke('M-12 3Q0-7 12 3', '#d9262c', 5.5);
const chicken = lump(27, 22, 10, '#f0d3a2');
const tube = `${lump(33, 14, 3, '#f2c766')}${stroke('M-14-3H12M-14 3H12', '#d9a643', 1)}
  <ellipse cx="15" rx="2.5" ry="5" fill="#b98530"/>`;
const mushroom = `${lump(9, 17, 3, '#ecdcc3')}<path d="M-14 1C-15-17 15-17 14 1Q0-3-14 1Z" fill="#e6d2b4" stroke="#8a5f3c" stroke-width="2.5"/>`;
/**
 * The three seed pockets are one ellipse, set 8 above the middle and turned about it by 0, 120 and
 * 240 degrees.
 */
const tomato = `<circle r="19" fill="#e02b35"/><circle r="15.5" fill="#ee4b44"/>
  ${[0, 120, 240].map((turn) => at(0, 0, turn, '<ellipse cy="-8" rx="4" ry="6" fill="#fbb88b"/>')).join('')}`;
const egg = `<ellipse rx="35" ry="32" fill="#fff" filter="url(#shadow)"/>${lump(29, 29, 15, '#fcb515')}`;
const cream = stroke('M-62 6C-50-52 62-50 60 4C58 46-24 50-24 12C-24-12 20-14 22 6', '#fdf1e2', 7);
/**
 * Fills the left half of a bowl. The outline appears twice, as the ground colour and as a clip
 * that cuts off grains reaching over the edge. Its radius of 116 is that of the filling in bowl,
 * so change them together.
 */
const rice = `<path d="M-8-116A116 116 0 0 0-14 115Q-2 0-8-116Z" fill="#ebe3d6"/>
  <clipPath id="rice"><path d="M-8-116A116 116 0 0 0-14 115Q-2 0-8-116Z"/></clipPath>
  <g clip-path="url(#rice)">${heap(620, 116, ['<ellipse rx="5" ry="2" fill="#fff"/>'])}</g>`;

const steel = 'fill="#c9ced8" stroke="#b3b9c5"';
/**
 * Cutlery is drawn in the coordinates of the whole 480 by 320 picture, spoon and knife on the
 * right and fork on the left, so it must not go through at like the food.
 */
const spoon = `<path d="M422 122C404 112 409 70 424 70S444 112 426 122L429 247a5 5 0 0 1-10 0Z" ${steel}/>`;
const fork = `<path d="M48 70h4v30h4V70h4v30h4V70h4v38l-7 12 2 127a5 5 0 0 1-10 0l2-127-7-12Z" ${steel}/>`;
const knife = `<path d="M419 70q17 40 10 98v79a5 5 0 0 1-10 0Z" ${steel}/>`;

/**
 * Centred on 0,0 like the plate; the filling ends at 116, so a heap's radius plus half a piece
 * should stay below that.
 */
const bowl = (glaze, filling) => `<circle r="134" fill="${glaze}" filter="url(#shadow)"/>
  <circle r="123" fill="#000" opacity=".14"/><circle r="116" fill="${filling}"/>
  <circle r="114" fill="none" stroke="#000" stroke-opacity=".08" stroke-width="4"/>
  <g opacity=".55">${stroke('M-124-33A128 128 0 0 1-13-127', '#fff', 4)}</g>`;
const plate = `<circle r="146" fill="#fbfaf8" filter="url(#shadow)"/>
  <circle r="112" fill="none" stroke="#e9e5e0" stroke-width="3"/>`;

/**
 * Each entry holds a key of grounds, then the cutlery, then the food from the bottom up, as later
 * shapes cover earlier ones. The curry's three heaps have 7, 8 and 9 pieces at heights -48.4, 0
 * and 48.4, with the middle one moved further right, to 58, along the bowl's curve.
 */
const served = {
  'black-bean-soup': [
    'butter',
    spoon,
    bowl(cloth.orange, '#5b3226'),
    heap(84, 102, [lump(14, 9, 5, '#2a1c22'), lump(14, 9, 5, '#38232a'), lump(8, 8, 2, '#d9402c')]),
    lump(44, 40, 20, '#fdf6ec'),
    heap(14, 40, [herb]),
  ],
  'yellow-pepper-soup': [
    'mint',
    spoon,
    bowl(cloth.green, '#f7c02c'),
    heap(13, 84, [stroke('M-12 3Q0-7 12 3', '#e8960f', 6), herb]),
    heap(3, 14, [leaf]),
  ],
  'pumpkin-soup': [
    'lilac',
    spoon,
    bowl(cloth.navy, '#f08a1d'),
    cream,
    heap(15, 44, [lump(13, 7, 4, '#6b7d34')]),
  ],
  'mushroom-rigatoni': [
    'peach',
    fork,
    bowl('#fff', '#b5482a'),
    heap(46, 95, [tube]),
    heap(13, 88, [mushroom]),
    heap(16, 80, [herb]),
  ],
  'chicken-pasta': [
    'rose',
    fork,
    bowl(cloth.teal, '#dc4426'),
    heap(42, 95, [tube]),
    heap(19, 92, [chicken, pepper]),
    heap(14, 76, [herb]),
  ],
  'green-curry': [
    'sky',
    spoon,
    bowl(cloth.navy, '#b5c96a'),
    rice,
    ...[-44, 0, 44].map((y, row) =>
      heap(7 + row, 40, [chicken, lump(30, 7, 4, '#3c8f35')], [row === 1 ? 58 : 42, y * 1.1]),
    ),
    heap(4, 40, [leaf, '<circle r="5" fill="none" stroke="#d9262c" stroke-width="3"/>'], [52, 0]),
  ],
  'scrambled-tofu': [
    'sky',
    fork + knife,
    plate,
    heap(120, 76, [lump(20, 16, 6, '#f6d560'), lump(16, 14, 5, '#f9e38d')]),
    heap(15, 72, [leaf, pepper]),
  ],
  'veggie-breakfast': [
    'mint',
    fork + knife,
    plate,
    heap(56, 36, [lump(13, 8, 4, '#ee7a3e')], [-56, 30]),
    heap(7, 30, [mushroom], [-36, -56]),
    at(42, -50, 0, egg),
    at(62, 16, 40, egg),
    at(4, 72, 0, tomato),
    at(46, 76, 50, tomato),
  ],
};

/**
 * Turns each entry into layers from back to front: background, mat, cutlery, food. The food is
 * moved as one group to the middle, 240,160. The mat's radius of 205 exceeds half the height, so
 * it is cut off above and below but leaves 35 free on either side.
 */
export const dishes = Object.entries(served).map(([name, [ground, cutlery, ...food]]) => ({
  name,
  size: [480, 320],
  layers: [
    `<rect width="480" height="320" fill="${grounds[ground][0]}"/>`,
    `<circle cx="240" cy="160" r="205" fill="${grounds[ground][1]}"/>`,
    cutlery,
    at(240, 160, 0, food.join('')),
  ],
}));
