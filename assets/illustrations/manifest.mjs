// Every illustration: its file, its root and its layers in drawing order. Boxes are [left, top, right, bottom] in
// units of the whole picture; a group or path with `at` is placed by a translation.

const layer = (tag) => (attributes, ...children) => ({ tag, attributes, children });
/**
 * The tag is bound first, and what comes back takes the attributes and then any number of
 * children: group(none, a, b) gives { tag: 'G', attributes: none, children: [a, b] }. The
 * attributes can't be left out, since the first child would be taken for them, so a group that
 * sets nothing is written group({}, ...).
 */
const group = layer('G');
/**
 * Its children aren't layers but sources of outlines: text, a line, a brush mark, ready `data`, or
 * a `part` of a word. Sources in one path share its fill and opacity, so words of another colour
 * need a path of their own. With {} as attributes the path takes its colour from the groups around
 * it, or from the root.
 */
const path = layer('Path');
/**
 * For Ellipse, Circle and Rect, whose geometry stands in the attributes. They still carry an empty
 * list of children, so every layer has the same three fields and can be walked in the same way.
 */
const shape = (tag, attributes) => ({ tag, attributes, children: [] });

/**
 * Brings both ways of giving lettering to one form, a list of [style, words] pairs: ('heavy',
 * 'step') becomes [['heavy', 'step']]. A list passes through as it is and `words` is then ignored,
 * which is why such calls give ''. Nothing is put between the pairs, so a space must belong to one
 * of them, as in '5-15 ' before 'carefully'.
 */
const runs = (style, words) => (Array.isArray(style) ? style : [[style, words]]);
// To fill its box, lettering may be spaced (`airy`, in ems) and stretched (`give`, a factor).
const text = (style, words, box, look) => ({ text: runs(style, words), box, ...look });
/**
 * Placed by a point and a size of lettering instead of a box, so lines of different length keep
 * the same size: the allowance lines of SimpleSteps all have size 17.5 and stand 22 apart.
 * `anchor` stays undefined but for 'steps to', which gives 1 with x at 259.
 */
const line = (style, words, x, y, size, anchor) => ({ text: runs(style, words), x, y, size, anchor });
/**
 * A brushed underline that fills its box: [80, 48, 176, 58] is 96 wide and 10 high. The seed is a
 * fixed number in the data and not drawn at random here, so an entry is the same each time it is
 * loaded; another seed can be given to a single stroke, as Step1 does with 7.
 */
const stroke = (box, seed = 3) => ({ brush: 'stroke', box, seed });
/**
 * `look` is spread last and holds what differs from a plain ring, such as `turn`, `thin` and
 * `thick`. It is the third argument, so a call that gives it must give a seed as well: ring(box,
 * 8, { turn: 2 }). A `seed` inside `look` would win over the argument.
 */
const ring = (box, seed = 5, look = {}) => ({ brush: 'ring', box, seed, ...look });
/**
 * The filled ground beneath a ring. It has to come before its ring in the layers, or it would
 * cover the ring's inner edge: in ThreeSimpleStepsStep1 the disc [1, 1, 219, 219] lies under the
 * ring [0, 0, 220, 219].
 */
const disc = (box) => ({ brush: 'disc', box });
/**
 * Only the box is in units of the picture; the points have a scale of their own. The box from x
 * 137 to 165 goes with points from x 12 to 34, and the box from x 42 to 94, which is 52 wide, with
 * points that span 86. There is no default seed as in the other brushes, so each call gives one in
 * `look`.
 */
const arrow = (box, points, look) => ({ brush: 'arrow', box, points, ...look });

/**
 * Keeps lettering solid where the strokes of joined letters overlap in the same direction, which
 * even-odd would cut out as holes. It is SVG's default too, but must be written out inside a group
 * that has `none`, because the fill rule is inherited and would be even-odd there.
 */
const nonzero = { fillRule: 'nonzero' };
/**
 * Rings need this rule: a point between the outer and the inner outline is crossed once and
 * filled, while the middle is crossed twice and left open, whichever way the two outlines run.
 */
const evenodd = { fillRule: 'evenodd' };
/**
 * For outer groups: whatever lies inside inherits no fill and the even-odd rule until it sets its
 * own. In Step1 the underline has {} as attributes, takes #008040 from the inner group and keeps
 * even-odd from here. A path with no colour of its own or from a nearer group would not be seen.
 */
const none = { fill: 'none', fillRule: 'evenodd' };
/**
 * The two reds are not interchangeable: Step2 sets its numeral and underline in this one and its
 * script in the brighter one. A change here recolours pictures in both folders, while colours used
 * by a few pictures, such as #F93D5D, are written in place and have to be changed one by one.
 */
const red = '#D3072A';
const brightRed = '#F70830';
/**
 * For the neutral words beside the coloured ones. UnlimitedLogo and Discover get their dark
 * lettering from black at an opacity of 0.8 instead, so they don't follow a change of this value.
 */
const dark = '#333';

/**
 * The look of the second ring where two are laid over each other to seem painted twice. Its `thin`
 * and `thick` are below the 0.13 and 0.16 of the ring beneath it in SimpleSteps, so that the lower
 * one still shows beside it. Calls give it with seed 9, unlike the lower rings' 5 or 12, so the
 * two marks differ.
 */
const topRing = { turn: 2, thin: 0.09, thick: 0.14 };

/**
 * Gives the folder and the name without an extension: intro('Step1') is 'plan-introduction/Step1'.
 * The result should stay unique in the list, as it is what tells one entry from another.
 */
const intro = (name) => `plan-introduction/${name}`;
/**
 * The same for the other folder. `tour` adds it by itself, so its calls take the bare name;
 * passing learning('Planning') there would put the folder in twice.
 */
const learning = (name) => `learning-tour-video/${name}`;
/**
 * Keeps width and height as given, units included, and takes only their numbers for the view box:
 * size('158px', '90px') gives the view box '0 0 158 90'. It suits pictures drawn at their own
 * scale from 0, 0. A width of '100%' would give a view box 100 wide, so such roots are written
 * out, as are those with a margin, like NoWeighing with 262 by 175 around '0 0 242 155'.
 */
const size = (width, height) => ({ width, height, viewBox: `0 0 ${parseFloat(width)} ${parseFloat(height)}` });

/**
 * The word has a fixed width of 69 and the numeral takes the rest after a gap of 4: heading('1',
 * 70, 164) puts 'step' at x 70 to 139 and '1' at 143 to 164. So `right` has to be more than left +
 * 73. Both end at y 43, above the underline, and the numeral starts 12 higher. There is no fill
 * here; the group around it must give one.
 */
const heading = (numeral, left, right) =>
  path(nonzero, text('heavy', 'step', [left, 12, left + 69, 43]), text('heavy', numeral, [left + 73, 0, right, 43]));

// A step's word and numeral, centred on x, for the rings.
const stepWord = (x, y, scale = 1) => text('heavy', 'step', [x - 46 * scale, y - 22 * scale, x + 17 * scale, y + 7 * scale]);
/**
 * Apart from the word because SimpleSteps draws the numerals later, in paths of their own. Both
 * need the same x, y and scale to fit together: at 106, 587 the word spans x 60 to 123 and the
 * numeral 127 to 152, which is 46 to either side of x, and both end at y 594. The scale works from
 * that point, so a larger pair stays centred.
 */
const stepNumeral = (numeral, x, y, scale = 1) =>
  text('heavy', numeral, [x + 21 * scale, y - 33 * scale, x + 46 * scale, y + 7 * scale]);

/**
 * For tour pictures whose view box starts at 0, 0 and has the size of the picture. The layers
 * after the height are gathered into the list in drawing order. It has no place for `properties`,
 * `memo` or other root attributes, so an entry that needs one of them is written out in full.
 */
const tour = (name, width, height, ...layers) => ({ file: learning(name), root: size(width, height), layers });
/**
 * The three translations cancel out: [1, 1], [-1, 0] and [0, -1] add up to [0, 0], so the paths
 * stand where their boxes say. Changing one of them alone would shift the whole picture. The inner
 * group's fill and rule replace those that `none` sets outside, so the paths need neither.
 */
const tourGroups = (...paths) =>
  group(
    { stroke: 'none', strokeWidth: '1', ...none },
    group({ at: [1, 1], fill: brightRed, ...nonzero }, group({ at: [-1, 0] }, group({ at: [0, -1] }, ...paths))),
  );

/**
 * The white line shared by the camera's body and the path of its other parts in
 * ActivityVideoPopup. It sets no fill: the root's fill of 'none' is inherited, so the red circle
 * shows through the outlines.
 */
const camera = { stroke: '#fff', strokeWidth: 3.333 };
/**
 * Used twice, and both must have the same geometry: once as the mask and once as the square that
 * is cut by it. A stroke lies half on each side of its edge, so of the 6.667 only the inner 3.333
 * is left by the mask, the same as the camera's line. Without the mask the square would look 3.333
 * larger on every side.
 */
const stand = { x: 31.667, y: 52.5, width: 6.667, height: 6.667, rx: 1.667 };

/**
 * The first layer lies at the back. Boxes stay in units of the whole picture even inside a moved
 * group, but numbers of shapes count from that group: in SimpleSteps the ellipse at 100, 97.549
 * under [6, 523] is centred at 106, 620.549. A { reference } must match an { own } id of the same
 * entry; two entries both use 'a'. A { property } is named in the entry's `properties`, as
 * 'colour' is. A `part` carries the box of its whole word, so the parts of one word must keep the
 * same box.
 */
export const illustrations = [
  {
    file: intro('Step1'),
    root: size(239, 187),
    layers: [
      group(
        none,
        group({ fill: '#008040' }, heading('1', 70, 164), path({}, stroke([80, 48, 176, 58], 7))),
        path(
          { fill: '#00A352', ...nonzero },
          text('serif', 'Unlimited', [57, 94, 175, 112]),
          text('script', 'Zerofood', [0, 125, 239, 186]),
        ),
      ),
    ],
  },
  {
    file: intro('Step2'),
    root: size(231, 223),
    layers: [
      group(
        none,
        group({ fill: red }, path({}, stroke([70, 48, 168, 60])), heading('2', 64, 163)),
        path(
          { fill: brightRed, ...nonzero },
          text('script', 'Bona', [1, 72, 190, 147]),
          text('script', 'vits', [41, 149, 207, 222]),
        ),
      ),
    ],
  },
  {
    file: intro('Step3'),
    root: size(144, 161),
    layers: [
      group(
        none,
        path({ fill: '#7004DD', ...nonzero }, text('script', 'Zets', [0, 69, 144, 160])),
        group({ fill: '#4D0099' }, path({}, stroke([23, 46, 121, 58])), heading('3', 17, 118)),
      ),
    ],
  },
  {
    file: intro('PlayButton'),
    properties: 'colour',
    root: size(48, 48),
    layers: [
      group(
        none,
        shape('Ellipse', { fill: { property: 'colour' }, cx: 24, cy: 23.579, rx: 24, ry: 23.579 }),
        path({ fill: '#FFF' }, {
          data: 'M20.9 15.35l12.33 7.82a1 1 0 0 1 .01 1.68l-12.25 7.9a1 1 0 0 1-1.54-.84l-.08-15.71a1 1 0 0 1 1.53-.85z',
        }),
      ),
    ],
  },
  {
    file: intro('NoWeighing'),
    root: { width: 262, height: 175, viewBox: '0 0 242 155' },
    layers: [
      path(
        { fill: '#00A352', ...nonzero },
        text('heavy', 'there’s', [62, 0, 170, 25]),
        text('script', 'no', [11, 39, 69, 70]),
        text('heavy', 'weighing', [76, 39, 225, 71]),
        text('script', 'no', [16, 80, 74, 111]),
        text('heavy', 'counting', [83, 82, 228, 114]),
        text('script', 'no', [1, 123, 59, 154]),
        text('heavy', 'measuring', [69, 122, 242, 154]),
      ),
    ],
  },
  {
    file: intro('SpeedZerofoods'),
    memo: true,
    root: size(173, 114),
    layers: [
      path(
        { fill: '#008040', ...nonzero },
        text('script', 'Speed', [6, 0, 170, 82]),
        text('heavy', 'Zerofoods', [1, 81, 172, 105]),
      ),
    ],
  },
  {
    file: intro('BXaHeader'),
    root: size(215, 130),
    layers: [
      group(
        { fill: 'none', ...nonzero },
        path({ fill: '#476BEC' }, text('heavy', 'Bona', [35, 28, 195, 61]), text('heavy', 'vit', [56, 65, 165, 95])),
        path({ fill: '#5C82FF' }, text('script', '2', [0, 20, 32, 69]), text('script', '‘', [164, 62, 171, 78]), text('script', 'a', [174, 67, 205, 96])),
        path({ fill: '#5C82FF' }, text('script', '’', [207, 56, 215, 75])),
        path({ fill: dark }, text('serif', 'Pick', [86, 1, 133, 19]), text('serif', 'choices each day', [16, 107, 204, 130])),
      ),
    ],
  },
  {
    file: intro('BXbHeader'),
    root: size(230, 130),
    layers: [
      group(
        { fill: 'none', ...nonzero },
        path({ fill: dark }, text('serif', 'choice each day', [19, 107, 196, 130])),
        path({ fill: '#F06000' }, text('heavy', 'Bona', [24, 28, 184, 61]), text('heavy', 'vit', [50, 65, 159, 95])),
        path({ fill: '#FF822E' }, text('script', 'b', [189, 43, 217, 100])),
        path({ fill: dark }, text('serif', 'Pick', [81, 1, 128, 19])),
        path(
          { fill: '#FF822E' },
          text('script', '1', [0, 20, 14, 68], { give: 1.7 }),
          text('script', '‘', [176, 56, 184, 75]),
          text('script', '’', [222, 59, 230, 78]),
        ),
      ),
    ],
  },
  {
    file: intro('HeavenlyFoodDay'),
    root: { width: '100%', height: 200, viewBox: '0 0 233 185' },
    layers: [
      group(
        { fill: red, ...nonzero },
        path(
          {},
          text('serif', 'Zerofood day...', [0, 153, 232, 185]),
          text('script', 'Hal', [24, 40, 209, 104]),
          text('script', 'vora', [70, 104, 215, 147]),
          line('serif', 'A heavenly', 116, 26, 29),
        ),
      ),
    ],
  },
  {
    file: intro('SimpleSteps'),
    root: { width: '289', height: '723', viewBox: '0 0 289 723' },
    layers: [
      group(
        none,
        group(
          {},
          group(
            {},
            group(
              { at: [6, 523] },
              shape('Ellipse', { fill: '#FFF', cx: 100, cy: 97.549, rx: 88.177, ry: 87.745 }),
              path({ fill: '#FA707E', ...evenodd }, ring([6, 523, 206, 723], 12, { turn: 3.4, thin: 0.13, thick: 0.16 })),
              path({ fill: '#F93D5D', ...evenodd }, ring([9, 527, 204, 719], 9, topRing)),
            ),
            path(
              { at: [37, 560], fill: red, ...nonzero },
              stepWord(106, 587),
              line([['light', '5-15 '], ['bold', 'carefully']], '', 106, 618, 17.5),
              line([['bold', 'counted'], ['light', ' Zets (or']], '', 106, 640, 17.5),
              line('light', 'your personal', 106, 662, 17.5),
              line('light', 'allowance)', 106, 684, 17.5),
            ),
            group(
              {},
              path({ at: [1, 100], fill: '#FFF', ...evenodd }, disc([1, 100, 201, 300])),
              group({ fill: red, opacity: '.955' }, path({ at: [0, 99], ...evenodd }, ring([0, 99, 201, 300]))),
              path({ at: [1, 100], fill: red, opacity: '.229', ...evenodd }, ring([1, 101, 202, 301], 8, { turn: 2 })),
            ),
            path(
              { at: [30, 140], fill: red, ...nonzero },
              stepWord(101, 166),
              text('heavy', 'unlimited', [43, 180, 159, 202]),
              line('serif', 'Zerofood', 101, 250, 31),
            ),
            path({ at: [42, 207], fill: red, ...evenodd }, stroke([42, 207, 162, 218])),
            group(
              { at: [88.154243, 308.270977] },
              shape('Ellipse', {
                fill: '#FFF',
                cx: 98.311,
                cy: 100.982,
                rx: 91.97,
                ry: 89.062,
                transform: 'rotate(-3 98.311 100.982)',
              }),
              group({ fill: '#F06000', opacity: '.955' }, path(evenodd, ring([88.2, 308.3, 288, 508]))),
              path({ fill: '#F93D5D', ...evenodd }, ring([91, 313, 286, 505], 9, topRing)),
            ),
            path(
              { at: [120, 380], fill: '#D13800', ...nonzero },
              line('light', 'two Bonavit ‘a’', 188, 406, 18),
              line('light', 'choices and one', 188, 428, 18),
              line('light', 'Bonavit ‘b’', 188, 450, 18),
              line('light', 'choice', 188, 472, 18),
            ),
            path({ at: [140, 345], fill: '#F06000', ...nonzero }, stepWord(188, 373)),
            path({ at: [28, 40], fill: dark, ...nonzero }, line('serif', 'Halvora success', 143.5, 76, 30.4)),
            group(
              nonzero,
              path({ at: [150, 0], fill: dark }, line('serif', 'steps to', 259, 34, 29, 1)),
              path({ fill: red }, text('script', '3 simple', [28, 0, 147, 45])),
            ),
            group(
              { at: [15, 452] },
              group(
                {},
                path({ at: [0, 0], turn: 199, mirror: true, fill: red, ...evenodd }, arrow([42, 452, 94, 505], [[90, 0], [10, 4], [4, 66]], { seed: 12 })),
              ),
            ),
            path({ at: [127, 553], fill: red, ...nonzero }, stepNumeral('3', 106, 587)),
            path({ at: [209, 339], fill: '#F06000', ...nonzero }, stepNumeral('2', 188, 373)),
            path({ at: [122, 132], fill: red, ...nonzero }, stepNumeral('1', 101, 166)),
            group(
              { at: [212, 236] },
              group({}, path({ at: [0, 0], turn: 178, fill: red, ...evenodd }, arrow([212, 236, 274, 309], [[0, 0], [58, 0], [46, 70]], { seed: 4 }))),
            ),
          ),
        ),
      ),
    ],
  },
  {
    file: intro('VittaraHero'),
    memo: true,
    root: { width: '100%', height: 106, viewBox: '0 0 206 106' },
    layers: [
      group(
        { fill: brightRed, ...nonzero },
        path({}, text('heavy', 'Vittara', [0, 0.7, 206, 24.5], { airy: 0.4 }), text('script', 'Hero', [38, 30, 165, 105])),
      ),
    ],
  },
  {
    file: intro('ActivityVideoPopup'),
    root: { width: 232, height: 107, fill: 'none' },
    layers: [
      path({ fill: dark }, text('serif', 'Add an', [100.1, 3.3, 160.1, 17.2]), text('serif', 'to your', [100.3, 62.4, 159.5, 77.7])),
      path({ fill: red }, text('script', 'activity video', [99.4, 26.2, 229.4, 60.6]), text('script', 'planner', [100, 80, 178, 106])),
      shape('Circle', { fill: red, cx: 40, cy: 40, r: 40 }),
      shape('Rect', { ...camera, x: 23.333, y: 32.5, width: 23.333, height: 20, rx: 1.667 }),
      path(camera, {
        data: 'M25 32.5v-2.5a4.167 4.167 0 0 1 8.333 0v2.5zM36.667 32.5v-2.5a4.167 4.167 0 0 1 8.333 0v2.5zM46.667 39.2l7.6-4.3a1.6 1.6 0 0 1 2.4 1.4v12.4a1.6 1.6 0 0 1-2.4 1.4l-7.6-4.3z',
      }),
      { tag: 'Mask', attributes: { id: { own: 'a' }, fill: '#fff' }, children: [shape('Rect', stand)] },
      shape('Rect', { ...stand, fill: '#fff', stroke: '#fff', strokeWidth: 6.667, mask: { reference: 'a' } }),
    ],
  },
  {
    file: learning('PhewScript'),
    root: { width: 81, height: 35, viewBox: '8 -12 120 60' },
    layers: [
      group(
        { fill: red, ...nonzero },
        path({}, { part: 'Phe', of: 'Phew!', box: [0.5, 0.8, 90.8, 34.3] }),
        path({}, { part: 'w!', of: 'Phew!', box: [0.5, 0.8, 90.8, 34.3] }),
      ),
    ],
  },
  {
    file: learning('DisclaimerScript'),
    root: { width: 150, height: 30, viewBox: '13 -10 120 50' },
    layers: [
      group(
        { fill: red, ...nonzero },
        ...['Disc', 'l', 'a', 'ime', 'r'].map((part) => path({}, { part, of: 'Disclaimer', box: [0.5, 0.8, 149.3, 34.1] })),
      ),
    ],
  },
  {
    file: learning('ThreeSimpleStepsStep1'),
    properties: 'first',
    root: { width: '100%', height: '100%', fill: 'none', preserveAspectRatio: 'xMinYMin slice', viewBox: '0 0 220 220' },
    layers: [
      path({ fill: '#fff', ...evenodd, clipRule: 'evenodd' }, disc([1, 1, 219, 219])),
      path({ fill: red, opacity: 0.955, ...evenodd, clipRule: 'evenodd' }, ring([0, 0, 220, 219])),
      path({ fill: red, opacity: 0.229, ...evenodd, clipRule: 'evenodd' }, ring([0, 2, 219, 219], 8, { turn: 2 })),
      path(
        { fill: red },
        stepWord(110, 72, 1.05),
        stepNumeral('1', 110, 72, 1.05),
        text('heavy', 'unlimited', [46, 89, 170, 112]),
        stroke([46, 118, 174, 129]),
        text('serif', 'Zerofood', [41, 138, 174, 164]),
      ),
    ],
  },
  {
    file: learning('ThreeSimpleStepsStep2'),
    properties: 'last',
    root: { width: '100%', height: '100%', viewBox: '0 0 220 291', fill: 'none' },
    layers: [
      path({ fill: red }, arrow([137, 0, 165, 66], [[20, 0], [34, 30], [12, 64]], { seed: 6 })),
      path({ fill: '#FFFEFE' }, disc([5, 81, 210, 280])),
      path({ fill: '#F06000', opacity: 0.955, ...evenodd, clipRule: 'evenodd' }, ring([0, 69, 220, 290])),
      path({ fill: '#F93D5D', ...evenodd, clipRule: 'evenodd' }, ring([0, 71, 219, 286], 9, topRing)),
      path(
        { fill: red },
        stepWord(108, 150, 1.05),
        stepNumeral('2', 108, 150, 1.05),
        line([['sans', 'three '], ['bold', 'measured']], '', 108, 184, 19.5),
        line('sans', 'Bonavit', 108, 210, 19.5),
        line('sans', 'choices', 108, 236, 19.5),
      ),
    ],
  },
  {
    file: learning('ThreeSimpleStepsStep3'),
    properties: 'last',
    root: { width: '100%', height: '100%', viewBox: '0 0 220 285', fill: 'none' },
    layers: [
      path({ fill: '#fff' }, disc([13, 75, 207, 268])),
      path({ fill: '#FA707E', opacity: 0.955, ...evenodd, clipRule: 'evenodd' }, ring([3, 64, 220, 284], 12, { turn: 3.4, thin: 0.13, thick: 0.17 })),
      path({ fill: '#F93D5D', ...evenodd, clipRule: 'evenodd' }, ring([0, 68, 217, 285], 9, topRing)),
      path(
        { fill: red },
        stepWord(108, 132, 1.05),
        stepNumeral('3', 108, 132, 1.05),
        line([['sans', '5-15 '], ['bold', 'carefully']], '', 108, 168, 19),
        line([['bold', 'counted'], ['sans', ' Kivos (or']], '', 108, 194, 19),
        line('sans', 'your personal', 108, 220, 19),
        line('sans', 'allowance)', 108, 246, 19),
        arrow([46, 2, 74, 64], [[30, 0], [6, 26], [18, 62]], { seed: 6 }),
      ),
    ],
  },
  {
    file: learning('UnlimitedLogo'),
    properties: 'first',
    root: { width: '100%', height: 98, fill: 'none', viewBox: '0 0 196 98' },
    layers: [
      path({ fill: 'black', fillOpacity: 0.8 }, text('serif', 'Unlimited', [45, 37, 150, 54])),
      path({ fill: red }, text('heavy', 'Zerofood', [1, 60, 195, 91])),
      path({ fill: red }, text('script', 'Step 1', [68, 0, 129, 32])),
    ],
  },
  {
    file: learning('TakeTheQuickTour'),
    root: { width: '100%', height: 86, viewBox: '0 0 183 86' },
    layers: [
      group(
        { fill: brightRed, ...nonzero },
        path({}, text('heavy', 'Take the', [45, 0, 138, 19]), text('script', 'quick tour', [0, 27, 183, 86])),
      ),
    ],
  },
  tour(
    'ItsAllAboutYou',
    151,
    105,
    group(
      { fill: brightRed, ...nonzero },
      path({}, text('heavy', 'It’s all about', [0, 0, 151, 19]), text('script', 'you', [20, 32, 116, 105])),
    ),
  ),
  tour(
    'SpotTheDot',
    '158px',
    '90px',
    group(
      { stroke: 'none', strokeWidth: '1', ...none },
      group(
        { at: [1, 1], fill: brightRed, ...nonzero },
        group(
          { at: [-1, -1] },
          path({ id: 'Spotthedot!' }, text('script', 'Spot the', [0, 0, 158, 52]), text('script', 'dot!', [60, 48, 134, 90])),
        ),
      ),
    ),
  ),
  tour(
    'WelcomeHomePage',
    '181px',
    '105px',
    tourGroups(
      path(
        { id: 'Welcometoyour' },
        text('heavy', 'Welcome to', [20, 0, 148, 18]),
        text('heavy', 'your', [60, 28, 108, 47]),
      ),
      path({ id: 'homepage' }, text('script', 'homepage', [0, 42, 181, 104])),
    ),
  ),
  {
    file: learning('Discover'),
    root: { width: 292, height: 120, fill: 'none' },
    layers: [
      group(
        { clipPath: { reference: 'a' } },
        path({ fill: '#fff' }, { data: 'M0 0h292v213H0z' }),
        path({ fill: red }, text('heavy', '2,000+ recipes!', [23, 76, 268, 110])),
        path(
          { fill: '#000', fillOpacity: 0.8 },
          line('sans', 'If you love food, you’ll', 146, 158, 22),
          line('sans', 'love this section!', 146, 194, 22),
        ),
        path({ fill: red }, text('script', 'Discover', [47, 12, 245, 65])),
      ),
      {
        tag: 'Defs',
        attributes: {},
        children: [
          {
            tag: 'ClipPath',
            attributes: { id: { own: 'a' } },
            children: [path({ fill: '#fff' }, { data: 'M0 0h292v213H0z' })],
          },
        ],
      },
    ],
  },
  tour(
    'Planning',
    '165px',
    '85px',
    tourGroups(
      path({ id: 'planning' }, text('script', 'planning', [0, 22, 165, 84])),
      path({ id: 'It’sallinthe' }, text('heavy', 'It’s all in the', [9, 0, 157, 19])),
    ),
  ),
  tour(
    'MeetFellow',
    '198px',
    '70px',
    group(
      { id: 'app-online', stroke: 'none', strokeWidth: '1', ...none },
      group(
        { id: '7.0-community-app', at: [1, 1], fill: brightRed, ...nonzero },
        group(
          { id: 'Group-4', at: [-1, 0] },
          group(
            { id: 'Group-5', at: [0, -1] },
            path({ id: 'Meet' }, text('script', 'Meet', [53, 1, 148, 40])),
            path({ id: 'fellowslimmers' }, text('heavy', 'fellow slimmers', [1, 50, 198, 69])),
          ),
        ),
      ),
    ),
  ),
  tour(
    'Support',
    '250px',
    '84px',
    tourGroups(
      path({ id: 'Support' }, text('script', 'Support', [51, 0, 205, 58])),
      path({ id: 'andinspiration' }, text('heavy', 'and inspiration', [30, 60, 221, 84])),
    ),
  ),
  tour(
    'QuickTourMore',
    140,
    57,
    group(
      { fill: brightRed, ...nonzero },
      path({}, text('heavy', 'And there’s', [0, 0, 140, 20]), text('script', 'more...', [15, 30, 128, 57])),
    ),
  ),
  tour(
    'Congratulations',
    '220px',
    '134px',
    tourGroups(
      path(
        { id: 'Congratulations!You’veearnedyour' },
        text('heavy', 'Congratulations!', [5, 0, 213, 24]),
        text('heavy', 'You’ve earned', [23, 31, 195, 50]),
        text('heavy', 'your', [80, 65, 138, 84]),
      ),
      path({ id: 'explorer' }, text('script', 'explorer', [0, 78, 136, 134])),
      path({ id: 'award' }, text('heavy', 'award', [144, 94, 220, 113])),
    ),
  ),
];
