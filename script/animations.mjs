// Makes the animations in assets/animations (Lottie) from the drawings in assets/icons.
import { readFileSync, writeFileSync } from 'node:fs';
import svgpath from 'svgpath';

const RED = '#D3072A';
const WHITE = '#FFFFFF';
const GREEN = '#33A230';
const BLUE = '#4D66E0';
const ORANGE = '#EC6500';
const PURPLE = '#A01B84';
const YELLOW = '#F0C631';

const round = (value) => Math.round(value * 10) / 10;
const still = (k) => ({ a: 0, k });
const EASE = { i: { x: [0.3], y: [1] }, o: { x: [0.4], y: [0] } };
const LINEAR = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
/** Frames: [time, value] pairs. */
const moving = (frames, ease = EASE) => ({
  a: 1,
  k: frames.map(([t, s], index) => ({ t, s: [s].flat(), ...(index < frames.length - 1 && ease) })),
});

const fill = (color) => {
  const channels = [1, 3, 5].map(
    (at) => Math.round((Number.parseInt(color.slice(at, at + 2), 16) / 255) * 1000) / 1000,
  );
  return still([...channels, 1]);
};
const filled = (color) => ({ ty: 'fl', c: fill(color), o: still(100), r: 1 });
const drawn = (color, width) => ({ ty: 'st', c: fill(color), o: still(100), w: still(width), lc: 2, lj: 2 });
const disc = (size) => ({ ty: 'el', p: still([0, 0]), s: still([size, size]) });

/** A drawing's outlines around its own middle, as Lottie's points with their handles. */
const outlines = (icon) => {
  const svg = readFileSync(new URL(`../assets/icons/${icon}.svg`, import.meta.url), 'utf8');
  const found = [];
  let line;
  const to = (x, y, from = [0, 0], into = [0, 0]) => {
    line.o[line.o.length - 1] = from.map(round);
    line.v.push([round(x), round(y)]);
    line.i.push(into.map(round));
    line.o.push([0, 0]);
  };
  svgpath(svg.match(/ d="([^"]+)"/)[1])
    .translate(-128, -128)
    .abs()
    .unshort()
    .unarc()
    .iterate(([kind, ...p], _index, x, y) => {
      if (kind === 'M') {
        line = { c: true, v: [p.map(round)], i: [[0, 0]], o: [[0, 0]] };
        found.push(line);
      } else if (kind === 'L') to(p[0], p[1]);
      else if (kind === 'H') to(p[0], y);
      else if (kind === 'V') to(x, p[0]);
      else if (kind === 'C') to(p[4], p[5], [p[0] - x, p[1] - y], [p[2] - p[4], p[3] - p[5]]);
      else if (kind === 'Q') {
        const pull = (from, at) => ((p[at] - from) * 2) / 3;
        to(p[2], p[3], [pull(x, 0), pull(y, 1)], [pull(p[2], 0), pull(p[3], 1)]);
      }
    });
  return found.map((k) => ({ ty: 'sh', ks: still(k) }));
};

const layer = (
  shapes,
  { position, scale = still([100, 100]), rotation = still(0), opacity = still(100) },
) => ({
  ty: 4,
  sr: 1,
  st: 0,
  ks: { a: still([0, 0]), p: position, s: scale, r: rotation, o: opacity },
  shapes,
});

const save = (name, [w, h], frames, layers) => {
  const numbered = layers.map((each, index) => ({ ind: index + 1, ip: 0, op: frames, ...each }));
  const animation = {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: frames,
    w,
    h,
    nm: name,
    ddd: 0,
    assets: [],
    layers: numbered,
  };
  const json = JSON.stringify(animation);
  writeFileSync(new URL(`../assets/animations/${name}.json`, import.meta.url), json);
  console.log(`${name}: ${(json.length / 1000).toFixed(1)} kB`);
};

const MIDDLE = still([128, 128]);
const popIn = (start, size = 100) =>
  moving([
    [start, [0, 0]],
    [start + 10, [size * 1.12, size * 1.12]],
    [start + 16, [size, size]],
  ]);

/** A coloured disc springs up, its symbol after it. */
const badge = (name, icon, color) =>
  save(name, [256, 256], 45, [
    layer([...outlines(icon), filled(WHITE)], {
      position: MIDDLE,
      scale: popIn(8, 62),
      rotation: moving([
        [18, 0],
        [24, -10],
        [30, 8],
        [36, 0],
      ]),
    }),
    layer([disc(228), filled(color)], { position: MIDDLE, scale: popIn(0) }),
  ]);

badge('bonavitA', 'calcium', BLUE);
badge('bonavitB', 'bonavit-fibre', ORANGE);
badge('zets', 'zets-allowance', PURPLE);
badge('activity', 'activity', RED);

// The club's mark is drawn in one line, fills, and beats twice.
const mark = outlines('HVlogo-gradient');
const beat = moving([
  [38, [78, 78]],
  [43, [90, 90]],
  [48, [78, 78]],
  [53, [88, 88]],
  [60, [80, 80]],
]);
save('restartJourneyHeart', [256, 256], 66, [
  layer([...mark, filled(RED)], {
    position: MIDDLE,
    scale: beat,
    opacity: moving([
      [26, 0],
      [38, 100],
    ]),
  }),
  layer(
    [
      ...mark,
      {
        ty: 'tm',
        s: still(0),
        e: moving([
          [0, 0],
          [32, 100],
        ]),
        o: still(0),
        m: 1,
      },
      drawn(RED, 7),
    ],
    {
      position: MIDDLE,
      scale: beat,
    },
  ),
]);

// The button's text stands over the lower quarter.
save('syncButton', [128, 128], 40, [
  layer([...outlines('sync'), filled(RED)], {
    position: still([64, 50]),
    scale: still([36, 36]),
    rotation: moving(
      [
        [0, 0],
        [40, 360],
      ],
      LINEAR,
    ),
  }),
]);

// Confetti bursts from behind the mark and falls, over the whole screen.
const PIECES = 24;
const confetti = Array.from({ length: PIECES }, (_, index) => {
  const angle = (index / PIECES) * 2 * Math.PI + (index % 3) * 0.2;
  const reach = 90 + ((index * 67) % 170);
  const fall = 120 + ((index * 97) % 240);
  const x = 195 + Math.cos(angle) * reach;
  const y = 400 + Math.sin(angle) * reach * 1.25;
  const shape = index % 2 ? disc(14) : { ty: 'rc', p: still([0, 0]), s: still([12, 22]), r: still(3) };
  return layer([shape, filled([RED, YELLOW, GREEN, BLUE, ORANGE, PURPLE][index % 6])], {
    position: moving([
      [10, [195, 400]],
      [32, [x, y].map(round)],
      [60, [round(x), round(y + fall)]],
    ]),
    rotation:
      index % 2
        ? still(0)
        : moving(
            [
              [10, 0],
              [60, index * 40],
            ],
            LINEAR,
          ),
  });
});
save('reachTargetWeight', [390, 844], 60, [
  layer([...mark, filled(RED)], { position: still([195, 400]), scale: popIn(0, 62) }),
  ...confetti,
]);

// Specks twinkle in a ring, which leaves the middle to a title.
const SPECKS = 18;
save(
  'stepEnd',
  [360, 360],
  90,
  Array.from({ length: SPECKS }, (_, index) => {
    const angle = (index / SPECKS) * 2 * Math.PI;
    const reach = 150 + (index % 3) * 10;
    const [from, to] = index % 2 ? [45, 115] : [115, 45];
    const shape = index % 3 ? disc(13) : { ty: 'rc', p: still([0, 0]), s: still([9, 20]), r: still(3) };
    return layer([shape, filled([RED, YELLOW, GREEN, BLUE, ORANGE, PURPLE][index % 6])], {
      position: still([180 + Math.cos(angle) * reach, 180 + Math.sin(angle) * reach].map(round)),
      rotation: still(index * 20 + 90),
      scale: moving([
        [0, [from, from]],
        [30 + (index % 4) * 10, [to, to]],
        [90, [from, from]],
      ]),
    });
  }),
);
