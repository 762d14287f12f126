// Makes the example day's upright pictures from the dishes' own, with room for a name above and tips below.
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const file = (name) => fileURLToPath(new URL(`../services/media/pictures/${name}.webp`, import.meta.url));

const dishes = {
  'big-breakfast': 'cooked-breakfast',
  'bean-soup': 'black-bean-soup',
  'chicken-pasta': 'chicken-pasta',
  'veggie-breakfast': 'veggie-breakfast',
  'pepper-soup': 'yellow-pepper-soup',
  rigatoni: 'mushroom-rigatoni',
  tofu: 'scrambled-tofu',
};

const svg = (height, shapes) => Buffer.from(`<svg width="480" height="${height}">${shapes}</svg>`);

const softEdges = svg(
  320,
  `<linearGradient id="a" x2="0" y2="1"><stop stop-opacity="0"/><stop offset=".03"/><stop offset=".96"/><stop offset="1" stop-opacity="0"/></linearGradient>
  <rect width="480" height="320" fill="url(#a)"/>`,
);

for (const [name, dish] of Object.entries(dishes)) {
  const pixels = await sharp(file(dish)).removeAlpha().raw().toBuffer();
  const colourAt = (x) => `rgb(${pixels.subarray(x * 3, x * 3 + 3).join()})`;
  // The table and the round mat go on beyond the picture's edges.
  const table = svg(
    780,
    `<rect width="480" height="780" fill="${colourAt(2)}"/><circle cx="240" cy="380" r="205" fill="${colourAt(160)}"/>`,
  );
  const plate = await sharp(file(dish))
    .ensureAlpha()
    .composite([{ input: softEdges, blend: 'dest-in' }])
    .png()
    .toBuffer();
  await sharp(table)
    .composite([{ input: plate, top: 220, left: 0 }])
    .webp({ quality: 85 })
    .toFile(file(`day-${name}`));
}
