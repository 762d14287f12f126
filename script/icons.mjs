// Makes the icon font and its table of codes from the drawings in assets/icons.
// A new icon: add its drawing (filled paths, no strokes), its name in iconNames.ts, and run this.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';

const DRAWINGS = new URL('../assets/icons/', import.meta.url);
const FONT = new URL('../assets/fonts/icomoon.ttf', import.meta.url);
const TABLE = new URL('../src/ui/icons/glyphs.ts', import.meta.url);
const FAMILY = 'icomoon';
const EM = 1024;
const DESCENT = EM / 16;

let nextCode = 0xe900;
const glyphs = [];
const addGlyph = (outline) => {
  const code = nextCode++;
  glyphs.push(`<glyph unicode="&#${code};" horiz-adv-x="${EM}" d="${outline}"/>`);
  return code;
};

const readDrawing = (file) => {
  const svg = readFileSync(new URL(file, DRAWINGS), 'utf8');
  const [left, top, width, height] = svg
    .match(/viewBox="([^"]+)"/)[1]
    .split(/[ ,]+/)
    .map(Number);
  const scale = EM / Math.max(width, height);
  return [...svg.matchAll(/<path([^>]*?)\/?>/g)].map(([, attributes]) => ({
    color: attributes.match(/fill="(#\w+)"/)?.[1],
    outline: svgpath(attributes.match(/\bd="([^"]+)"/)[1])
      .translate(-left - width / 2, -top - height / 2)
      .scale(scale, -scale)
      .translate(EM / 2, EM / 2 - DESCENT)
      .abs()
      .round(0)
      .toString(),
  }));
};

const codes = [];
const colors = [];
for (const file of readdirSync(DRAWINGS)
  .filter((name) => name.endsWith('.svg'))
  .sort()) {
  const name = file.slice(0, -'.svg'.length);
  const parts = readDrawing(file);
  const plain = parts.filter(({ color }) => !color);
  const colored = parts.filter(({ color }) => color);
  codes.push(`  '${name}': ${addGlyph(plain.map(({ outline }) => outline).join(''))},`);
  if (colored.length > 0) {
    const list = colored.map(({ color, outline }) => `{ code: ${addGlyph(outline)}, color: '${color}' }`);
    colors.push(`  '${name}': [${list.join(', ')}],`);
  }
}

const font = svg2ttf(
  `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${FAMILY}" horiz-adv-x="${EM}">
<font-face font-family="${FAMILY}" units-per-em="${EM}" ascent="${EM - DESCENT}" descent="${-DESCENT}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${glyphs.join('\n')}
</font></defs></svg>`,
  { ts: 0, description: 'Icons of the member app', url: ' ' },
);
writeFileSync(FONT, font.buffer);

writeFileSync(
  TABLE,
  `// Made by script/icons.mjs.
export const ICON_FONT = '${FAMILY}';

export const glyphCodes = {
${codes.join('\n').replace(/'(\w+)':/g, '$1:')}
};

/** Parts of a glyph that keep their own colour, drawn over it. */
export const glyphColors: { [name: string]: { code: number; color: string }[] | undefined } = {
${colors.join('\n').replace(/'(\w+)':/g, '$1:')}
};
`,
);
console.log(`${codes.length} icons, ${(font.buffer.length / 1000).toFixed(0)} kB`);

// What the phones draw by themselves: the shortcuts on the app's icon, and the mark beside a push message.
const systemPictures = [
  { file: 'recipe', drawing: 'recipes', color: '#000000', side: 105, margin: 0 },
  { file: 'post', drawing: 'edit', color: '#000000', side: 105, margin: 0 },
  { file: 'recipeAdaptive', drawing: 'recipes', color: '#D3072A', side: 176, margin: 128 },
  { file: 'postAdaptive', drawing: 'edit', color: '#D3072A', side: 176, margin: 128 },
  { file: 'notification', drawing: 'HVlogo-white', color: '#FFFFFF', side: 88, margin: 4 },
];
for (const { file, drawing, color, side, margin } of systemPictures) {
  const svg = readFileSync(new URL(`${drawing}.svg`, DRAWINGS), 'utf8').replace(
    '<svg ',
    `<svg fill="${color}" `,
  );
  const background = 'transparent';
  const picture = await sharp(Buffer.from(svg))
    .resize(side, side, { fit: 'contain', background })
    .extend({ top: margin, right: margin, bottom: margin, left: margin, background })
    .png()
    .toBuffer();
  writeFileSync(new URL(`../assets/system/${file}.png`, import.meta.url), picture);
}
