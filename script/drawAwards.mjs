// Draws the award badges and the weight-loss stars of assets/awards.
import sharp from 'sharp';
import { root } from './install.mjs';

/**
 * The drawings use a square of 100 units, so one unit is 4.2 pixels.
 */
const PIXELS = 420;

/** Light and dark; each is deep enough to carry white writing. */
const tones = {
  pink: ['#EA5C97', '#B82360'],
  blue: ['#6F85EE', '#1039C1'],
  orange: ['#F78B2E', '#D13800'],
  green: ['#4DB84A', '#0D7912'],
  red: ['#F0435F', '#B70624'],
  purple: ['#BE4BA6', '#7A1564'],
  turquoise: ['#24B8B0', '#0A7E76'],
  yellow: ['#F0BE1E', '#C98000'],
};

/**
 * The key is the file name; an entry without an icon gets the drawn figure below instead.
 */
const badges = {
  logo: ['red', 'HVlogo-white'],
  basics: ['blue', 'graduation-hat'],
  fabulous: ['pink', 'applaud'],
  slimmerOfTheWeek: ['purple', 'trophy'],
  slimmerOfTheMonth: ['orange', 'hall-of-fame'],
  target: ['green', 'target-flag'],
  navigator: ['turquoise', 'navigation'],
  dekla: ['purple'],
};

/**
 * Drawn as strokes, so no font is needed.
 */
const TEN_PER_CENT = `<g fill="none" stroke="#fff" stroke-width="3.6" stroke-linecap="round" stroke-linejoin="round">
  <path d="M28 43l5-4v21"/><rect x="39.5" y="39" width="13" height="21" rx="6.5"/>
  <g stroke-width="2.2"><circle cx="61.5" cy="45" r="2.8"/><circle cx="70.5" cy="55" r="2.8"/><path d="M71 42L61 58"/></g></g>`;

/**
 * Points alternate between the two radii, clockwise from the top. For the star, index 0 gives (50,
 * 7) and index 1 lies 36 degrees on, at the inner radius.
 */
const corners = (count, outer, inner, middle) =>
  Array.from({ length: count * 2 }, (_, index) => {
    const [radius, angle] = [index % 2 ? inner : outer, (Math.PI * index) / count];
    return [50 + radius * Math.sin(angle), middle - radius * Math.cos(angle)];
  }).join(' ');

/**
 * The gradient is fixed to the drawing, not to each shape, so a fill and its stroke blend without
 * a seam. The result is still an open pipeline, to which an icon can be added.
 */
const picture = (tone, shapes) =>
  sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${PIXELS}" height="${PIXELS}" viewBox="0 0 100 100">
      <linearGradient id="tone" gradientUnits="userSpaceOnUse" x1="20" y1="5" x2="75" y2="90">
        <stop stop-color="${tones[tone][0]}"/><stop offset="1" stop-color="${tones[tone][1]}"/>
      </linearGradient>${shapes}</svg>`),
  );

/**
 * The stroke has the fill's colours and round joins, which rounds the corners and widens the shape
 * by half of `width` on each side.
 */
const rounded = (points, width) =>
  `<polygon points="${points}" fill="url(#tone)" stroke="url(#tone)" stroke-width="${width}" stroke-linejoin="round"/>`;

/**
 * The centre is at 53 because a five-pointed star reaches 46 up but about 37 down; this evens out
 * the space above and below.
 */
const star = `${rounded(corners(5, 46, 27, 53), 10)}
  <polygon points="${corners(5, 46, 28.5, 53)}" fill="none" stroke="#fff" stroke-opacity=".35" stroke-linejoin="round"/>`;

const rosette = `${rounded(corners(20, 44, 40, 50), 4)}
  <circle cx="50" cy="50" r="33" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="2"/>`;

/**
 * Rendered at high density so that scaling to 168 pixels stays crisp. `linear(0, 255)` multiplies
 * each colour by 0 and adds 255: all turns white, and the transparency keeps the shape.
 */
const whiteIcon = (name) =>
  sharp(`${root}assets/icons/${name}.svg`, { density: 600 })
    .resize(PIXELS * 0.4, PIXELS * 0.4, { fit: 'inside' })
    .linear(0, 255)
    .png()
    .toBuffer();

const save = (drawing, name) => drawing.webp({ quality: 90 }).toFile(`${root}assets/awards/${name}.webp`);

for (const tone of Object.keys(tones)) await save(picture(tone, star), `${tone}Star`);
for (const [name, [tone, icon]] of Object.entries(badges)) {
  // The icon is laid over the centre, where the rosette leaves its ring clear.
  const badge = picture(tone, rosette + (icon ? '' : TEN_PER_CENT));
  await save(icon ? badge.composite([{ input: await whiteIcon(icon) }]) : badge, name);
}
