// The hand in which the stand-ins' pictures are drawn: soft grounds, drawn bodies, rendered heads and things.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

/** Each ground is a pale tone and the deeper one of its disc. */
export const grounds = {
  butter: ['#fff8e3', '#fdefc3'],
  peach: ['#fff0ea', '#ffe1d6'],
  mint: ['#f2f8ea', '#e1efd5'],
  sky: ['#ecf6f6', '#d9ecec'],
  rose: ['#feeff0', '#fddde1'],
  lilac: ['#f4f0fb', '#e5dcf5'],
  stone: ['#efece8', '#e2ddd6'],
};

export const cloth = {
  red: '#dc2238',
  green: '#2e9e2a',
  orange: '#ee6410',
  blue: '#4361dc',
  teal: '#12968f',
  plum: '#98228a',
  yellow: '#f2bb30',
  pink: '#e2649c',
  navy: '#2b3768',
  grey: '#8a8d96',
};

const skins = { '🏻': '#f3cdb4', '🏼': '#e6b898', '🏽': '#b07e66', '🏾': '#7d5246', '🏿': '#4b312e' };
const skinOf = (head) => skins[[...head].find((part) => part in skins)];

/** A rendered thing standing on `bottom`, its middle at `x`. `render` puts its picture in. */
export const thing = (emoji, x, bottom, size, { turn = 0, shadow = true } = {}) =>
  `<image href="emoji:${emoji}" x="${x - size / 2}" y="${bottom - size}" width="${size}" height="${size}"
    transform="rotate(${turn} ${x} ${bottom - size / 2})"${shadow ? ' filter="url(#shadow)"' : ''}/>`;

const shaded = (path, colour) => `<path d="${path}" fill="${colour}"/><path d="${path}" fill="url(#light)"/>`;

const neck = (head) => `<rect x="-19" y="-40" width="38" height="56" rx="19" fill="${skinOf(head)}"/>
  <rect x="-19" y="-40" width="38" height="34" fill="#000" opacity=".1"/>`;

const placed = (x, y, scale, drawing) => `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

/** Head and shoulders, cut off at `bottom`. */
export const bust = (head, top, x, bottom, scale = 1) =>
  // The headscarf comes with its own shoulders.
  head.startsWith('🧕')
    ? thing(head, x, bottom + 22 * scale, 250 * scale, { shadow: false })
    : placed(
        x,
        bottom - 50 * scale,
        scale,
        `${shaded('M-88 52C-80 12-48 0 0 0S80 12 88 52Z', cloth[top])}
    <ellipse cy="5" rx="24" ry="15" fill="#fff" opacity=".35"/>${neck(head)}
    ${thing(head, 0, -2, 160, { shadow: false })}`,
      );

/** Angles are in degrees from hanging down, outwards: [upper, lower] for each of the two limbs. */
const standing = {
  arms: [
    [14, 6],
    [14, 6],
  ],
  legs: [
    [3, 0],
    [3, 0],
  ],
  lean: 0,
};

function limb([x, y], side, angles, length) {
  const points = [[x, y]];
  for (const angle of angles) {
    const [lastX, lastY] = points.at(-1);
    const radians = (angle * Math.PI) / 180;
    points.push([lastX + side * Math.sin(radians) * length, lastY + Math.cos(radians) * length]);
  }
  return points;
}

const line = (points, colour, width) =>
  `<polyline points="${points.join(' ')}" fill="none" stroke="${colour}" stroke-width="${width}"
    stroke-linecap="round" stroke-linejoin="round"/>`;

/** A whole person with the lower foot on `floor`; `girth` goes from 0, slim, to 1. */
export function figure(head, top, x, floor, scale, { girth = 0.3, pose = standing, holds } = {}) {
  const { arms, legs, lean } = { ...standing, ...pose };
  const [shoulder, waist, hip] = [50 + girth * 14, 43 + girth * 42, 48 + girth * 24];
  const sides = [-1, 1];
  const legPoints = sides.map((side, index) => limb([side * hip * 0.5, 130], side, legs[index], 64));
  const drawnLegs = legPoints.map((points, index) => {
    const [footX, footY] = points[2];
    const shoe = footX + sides[index] * 7;
    return `${line(points.slice(0, 2), cloth.navy, hip * 0.96)}${line(points.slice(1), cloth.navy, hip * 0.82)}
      <rect x="${shoe - 29}" y="${footY + 4}" width="58" height="28" rx="14" fill="#fff"/>
      <rect x="${shoe - 29}" y="${footY + 25}" width="58" height="8" rx="4" fill="${cloth[top]}"/>`;
  });
  const drawnArms = sides.map((side, index) => {
    const points = limb([side * (shoulder - 6), 26], side, arms[index], 56);
    const [[fromX, fromY], [elbowX, elbowY], [handX, handY]] = points;
    const cuff = [fromX + (elbowX - fromX) * 0.55, fromY + (elbowY - fromY) * 0.55];
    return `${line(points, skinOf(head), 25 + girth * 9)}${line([points[0], cuff], cloth[top], 35 + girth * 9)}
      <circle cx="${handX}" cy="${handY}" r="${16 + girth * 3}" fill="${skinOf(head)}"/>
      ${holds ? placed(handX, handY, 1, holds) : ''}`;
  });
  const torso = `M0 0C${shoulder} 0 ${shoulder} 10 ${shoulder} 36C${waist} 64 ${waist} 100 ${hip + 3} 132
    Q${hip} 146 0 148Q${-hip} 146 ${-hip - 3} 132C${-waist} 100 ${-waist} 64 ${-shoulder} 36C${-shoulder} 10 ${-shoulder} 0 0 0Z`;
  const height = Math.max(...legPoints.map((points) => points[2][1])) + 33;
  return `<ellipse cx="${x}" cy="${floor}" rx="${105 * scale}" ry="${11 * scale}" fill="#000" opacity=".08"/>
    ${placed(
      x,
      floor - height * scale,
      scale,
      `${drawnLegs.join('')}<g transform="rotate(${lean} 0 130)">${shaded(torso, cloth[top])}${drawnArms.join('')}
      ${neck(head)}${thing(head, 0, 4, 150, { shadow: false })}</g>`,
    )}`;
}

export const backdrop = (
  ground,
  width,
  height,
) => `<rect width="${width}" height="${height}" fill="${grounds[ground][0]}"/>
  <circle cx="${width / 2}" cy="${height * 0.6}" r="${height * 0.56}" fill="${grounds[ground][1]}"/>`;

export const table = (y) => `<rect y="${y}" width="2000" height="400" fill="#e0b483"/>
  <rect y="${y}" width="2000" height="12" fill="#efcfa6"/>`;

export const floorboards = (y) => `<rect y="${y}" width="2000" height="400" fill="#f0dcc0"/>
  <rect y="${y - 10}" width="2000" height="10" fill="#fff" opacity=".8"/>`;

export const hills = (y, width, [far, near] = ['#cde7b4', '#b4dc98']) =>
  `<ellipse cx="${width * 0.85}" cy="${y + 150}" rx="${width * 0.6}" ry="175" fill="${far}"/>
  <ellipse cx="${width * 0.3}" cy="${y + 200}" rx="${width * 0.95}" ry="200" fill="${near}"/>`;

export const waves = (y, colours = ['#a9dcec', '#7cc8e4', '#58b4dc']) =>
  colours
    .map(
      (colour, row) =>
        `<path d="M${-row * 45 - 10} ${y + row * 44}q30-18 60 0${'t60 0'.repeat(20)}v400H-200Z" fill="${colour}"/>`,
    )
    .join('');

/** Spread by the golden angle, so that it is even and the same each time. */
export const confetti = (width, height, colours = Object.values(cloth).slice(0, 8)) =>
  Array.from({ length: 44 }, (_, index) => {
    const [x, y] = [((index * 0.618) % 1) * width, 12 + ((index * 0.414 + index ** 2 * 0.013) % 1) * height];
    return `<rect x="${x}" y="${y}" width="${index % 3 ? 12 : 6}" height="6" rx="3"
      fill="${colours[index % colours.length]}" transform="rotate(${index * 47} ${x} ${y})"/>`;
  }).join('');

const definitions = `<defs>
  <filter id="shadow" x="-30%" y="-30%" width="160%" height="170%" color-interpolation-filters="sRGB">
    <feDropShadow dy="5" stdDeviation="5" flood-color="#5a3a20" flood-opacity=".2"/></filter>
  <linearGradient id="light" x2=".5" y2="1"><stop stop-color="#fff" stop-opacity=".14"/>
    <stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".14"/></linearGradient></defs>`;

/** The set files these two skin tones under each other's names. */
const misfiled = { '🏼': '🏽', '🏽': '🏼' };

/** `folder` holds the rendered things, each named by its code points. */
export function renderer(folder) {
  const pictures = new Map();
  async function load(emoji) {
    const name = [...emoji].map((part) => (misfiled[part] ?? part).codePointAt(0).toString(16)).join('-');
    const file = [name, `${name}-fe0f`]
      .map((candidate) => join(folder, `${candidate}.webp`))
      .find(existsSync);
    if (!file) throw new Error(`There is no picture of ${emoji} in ${folder}`);
    const png = await sharp(file).resize(512).png({ compressionLevel: 1 }).toBuffer();
    pictures.set(emoji, `data:image/png;base64,${png.toString('base64')}`);
  }
  return async ({ size: [width, height], layers }) => {
    const drawing = layers.flat().join('');
    const named = /emoji:([^"]+)/g;
    for (const [, emoji] of drawing.matchAll(named)) if (!pictures.has(emoji)) await load(emoji);
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${definitions}
      ${drawing.replace(named, (_, emoji) => pictures.get(emoji))}</svg>`;
    return sharp(Buffer.from(svg), { unlimited: true });
  };
}
