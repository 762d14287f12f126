// Contact sheets of every screen, step and dialog that the stories come by: at 390 × 844, at 320 × 568, and with
// large text. Needs a browser build; arguments choose stories. Nothing fails here: the sheets are for eyes.
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import sharp from 'sharp';
import { env, root } from './install.mjs';

const folder = `${root}dist/sheets`;
const shots = `${folder}/shots`;
const sights = ['390', '320', 'large-text'];
const [GAP, CAPTION, VIEWS_ACROSS, VIEWS_DOWN] = [10, 24, 2, 2];
const cell = { width: 390 + 320 + 390 + 5 * GAP, height: 844 + CAPTION + GAP };

rmSync(folder, { recursive: true, force: true });
mkdirSync(shots, { recursive: true });
const stories = ['node_modules/@playwright/test/cli.js', 'test', '-c', 'e2e', ...process.argv.slice(2)];
// A run for each size: the app measures its window once, at the start.
for (const HALVORA_SMALL of ['', 'yes']) {
  spawnSync(process.execPath, stories, {
    cwd: root,
    env: { ...env, HALVORA_SHOTS: shots, HALVORA_SMALL },
    stdio: 'inherit',
  });
}

async function picturesOf(view, place) {
  const top = Math.floor(place / VIEWS_ACROSS) * cell.height;
  let left = (place % VIEWS_ACROSS) * cell.width + GAP;
  const caption = `<svg width="900" height="${CAPTION}"><text y="18" font-size="17" font-family="sans-serif" fill="white">${view}</text></svg>`;
  const pictures = [{ input: Buffer.from(caption), top, left }];
  for (const sight of sights) {
    const width = sight === '320' ? 320 : 390;
    const file = `${shots}/${view}.${sight}.png`;
    if (existsSync(file))
      pictures.push({ input: await sharp(file).resize({ width }).toBuffer(), top: top + CAPTION, left });
    left += width + GAP;
  }
  return pictures;
}

const views = [...new Set(readdirSync(shots).map((file) => file.replace(/\..*/, '')))];
const perSheet = VIEWS_ACROSS * VIEWS_DOWN;
for (let first = 0; first < views.length; first += perSheet) {
  const pictures = await Promise.all(views.slice(first, first + perSheet).map(picturesOf));
  const size = { width: cell.width * VIEWS_ACROSS, height: cell.height * VIEWS_DOWN };
  await sharp({ create: { ...size, channels: 3, background: '#555' } })
    .composite(pictures.flat())
    .toFile(`${folder}/${views[first]}.png`);
}
console.log(`${views.length} views on ${Math.ceil(views.length / perSheet)} sheets in dist/sheets`);
