import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import { dice } from './brush.mjs';
import { bounds, fit, flatten, transform } from './path.mjs';

const files = {
  script: 'kaushan-script',
  heavy: 'source-serif-900',
  serif: 'source-serif-400',
  light: 'roboto-300',
  sans: 'roboto-400',
  bold: 'roboto-700',
};

const loaded = {};
const font = (style) => {
  const file = new URL(`../../assets/illustrations/fonts/${files[style]}.woff`, import.meta.url);
  loaded[style] ??= opentype.parse(new Uint8Array(readFileSync(file)).buffer);
  return loaded[style];
};

// Letters are set one by one: the font library's own setting stumbles over some fonts' ligature tables.
const set = (style, words, x, size, tracking = 0) => {
  const face = font(style);
  const unit = size / face.unitsPerEm;
  const commands = [];
  let before;
  for (const letter of words) {
    const glyph = face.charToGlyph(letter);
    if (before) x += face.getKerningValue(before, glyph) * unit + tracking * size;
    commands.push(...glyph.getPath(x, 0, size).commands);
    x += glyph.advanceWidth * unit;
    before = glyph;
  }
  return { commands, x };
};

const line = (runs, size, tracking) => {
  const commands = [];
  let at = 0;
  for (const [style, words] of runs) {
    const run = set(style, words, at, size, tracking);
    commands.push(...run.commands);
    at = run.x;
  }
  return commands;
};

const winding = (outlines, [x, y]) => {
  let turns = 0;
  for (const outline of outlines) {
    for (let i = 0; i < outline.length; i++) {
      const [ax, ay] = outline[i];
      const [bx, by] = outline[(i + 1) % outline.length];
      if (ay <= y === by <= y) continue;
      if (ax + ((y - ay) / (by - ay)) * (bx - ax) > x) turns += by > ay ? 1 : -1;
    }
  }
  return turns;
};

// Leaves bare specks along the strokes of painted letters, where the ink is thick enough to hold them.
const dryBrush = (commands, seed) => {
  const random = dice(seed);
  const outlines = flatten(commands, 5);
  const [left, top, right, bottom] = bounds(commands);
  const height = bottom - top;
  const unit = height / 60;
  const placed = [];
  const holes = [];
  for (let tries = 0; tries < ((right - left) / height) * 110; tries++) {
    const at = [left + random() * (right - left), top + random() * height];
    const ink = winding(outlines, at);
    if (Math.abs(ink) !== 1 || placed.some(([x, y]) => Math.hypot(x - at[0], y - at[1]) < 8 * unit)) continue;
    const inside = (angle, reach) =>
      winding(outlines, [at[0] + Math.cos(angle) * reach, at[1] + Math.sin(angle) * reach]) === ink;
    const free = (angle) => {
      let reach = 0;
      while (reach < 12 * unit && inside(angle, reach + unit) && inside(angle + Math.PI, reach + unit))
        reach += unit;
      return reach;
    };
    const angles = Array.from({ length: 12 }, (_, i) => (i / 12) * Math.PI);
    const along = angles.reduce((best, angle) => (free(angle) > free(best) ? angle : best));
    const across = free(along + Math.PI / 2);
    if (free(along) < 4 * unit || across < 1.5 * unit) continue;
    const half = Math.min(free(along) * 0.7, (2.5 + random() * 4.5) * unit);
    const wide = Math.min(across * 0.2, (0.25 + random() * 0.4) * unit) * (ink > 0 ? 1 : -1);
    const [dx, dy] = [Math.cos(along), Math.sin(along)];
    const point = (forth, side) => [at[0] + dx * forth - dy * side, at[1] + dy * forth + dx * side];
    const [a, b, c, d] = [
      point(-half, 0),
      point(half * 0.2, -wide * 2),
      point(half, 0),
      point(-half * 0.2, wide * 2),
    ];
    holes.push(
      { type: 'M', x: a[0], y: a[1] },
      { type: 'Q', x1: d[0], y1: d[1], x: c[0], y: c[1] },
      { type: 'Q', x1: b[0], y1: b[1], x: a[0], y: a[1] },
      { type: 'Z' },
    );
    placed.push(at);
  }
  return [...commands, ...holes];
};

// Small lettering keeps its ink: specks would only blur it.
const painted = ([[style, words]], commands) => {
  const [, top, , bottom] = bounds(commands);
  return style === 'script' && bottom - top > 28
    ? dryBrush(commands, words.length + words.charCodeAt(0))
    : commands;
};

/** Lettering of a given size on a base line at `x`, `y`; `anchor` 0 starts there, 0.5 centres, 1 ends. */
export const lettering = (runs, { x, y, size, anchor = 0.5 }) => {
  const commands = line(runs, size, 0);
  const [left, , right] = bounds(commands);
  const shift = x - left - (right - left) * anchor;
  return painted(
    runs,
    transform(commands, (px, py) => [px + shift, py + y]),
  );
};

/** Lettering that fills a box: letters are first spaced, then stretched a little; what is left stays free. */
export const letteringIn = (runs, box, { airy = 0.05, give = 1.14 }) => {
  const wanted = (box[2] - box[0]) / (box[3] - box[1]);
  const ratio = (tracking) => {
    const [left, top, right, bottom] = bounds(line(runs, 100, tracking));
    return (right - left) / (bottom - top);
  };
  const limits = runs[0][0] === 'script' ? [-0.02, 0.03] : [-0.04, airy];
  const [low, high] = limits.map(ratio);
  const share = Math.min(1, Math.max(0, (wanted - low) / (high - low)));
  const tracking = limits[0] + (limits[1] - limits[0]) * share;
  const stretch = wanted / ratio(tracking);
  let [left, top, right, bottom] = box;
  if (stretch > give) {
    const spare = ((right - left) * (1 - give / stretch)) / 2;
    [left, right] = [left + spare, right - spare];
  } else if (stretch < 1 / give) {
    const spare = ((bottom - top) * (1 - stretch * give)) / 2;
    [top, bottom] = [top + spare, bottom - spare];
  }
  return painted(runs, fit(line(runs, 100, tracking), [left, top, right, bottom]));
};

/** Some letters of a painted word that as a whole fills the box. */
export const letteringPart = (part, word, box) => {
  const whole = set('script', word, 0, 100).commands;
  const start = word.indexOf(part);
  const commands = set(
    'script',
    part,
    start ? set('script', word.slice(0, start), 0, 100).x : 0,
    100,
  ).commands;
  const [left, top, right, bottom] = bounds(whole);
  const [x, y] = [(box[2] - box[0]) / (right - left), (box[3] - box[1]) / (bottom - top)];
  const placed = transform(commands, (px, py) => [box[0] + (px - left) * x, box[1] + (py - top) * y]);
  return painted([['script', part]], placed);
};
