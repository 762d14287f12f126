// Draws the app's illustrations from assets/illustrations/manifest.mjs into src/illustrations.
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { illustrations } from '../assets/illustrations/manifest.mjs';
import { brushArrow, brushRing, brushStroke, curve, disc } from './drawing/brush.mjs';
import { lettering, letteringIn, letteringPart } from './drawing/lettering.mjs';
import { fit, pathData, transform } from './drawing/path.mjs';

const project = join(dirname(fileURLToPath(import.meta.url)), '..');
const target = join(project, 'src/illustrations');

const underline = curve([0, 4], [40, -4], [97, 3]);
const brushes = {
  stroke: ({ seed }) => brushStroke(underline, { width: (t) => 9 * (1 - t * 0.6), seed }),
  ring: brushRing,
  disc,
  arrow: ({ points, ...look }) => brushArrow(points, look),
};

const draw = (mark) => {
  if (mark.brush) return fit(brushes[mark.brush](mark), mark.box);
  if (mark.part) return letteringPart(mark.part, mark.of, mark.box);
  return mark.box ? letteringIn(mark.text, mark.box, mark) : lettering(mark.text, mark);
};

// Undoes a turn (and a mirroring) about the box's centre, so that the attribute brings the drawing back upright.
const turnedBack = (commands, [x, y], degrees, mirror) => {
  const angle = (-degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const side = mirror ? -1 : 1;
  return transform(commands, (px, py) => {
    const [dx, dy] = [px - x, py - y];
    return [x + side * (dx * cos - dy * sin), y + dx * sin + dy * cos];
  });
};

const value = (given) => {
  if (typeof given === 'number') return `{${given}}`;
  if (typeof given === 'string') return JSON.stringify(given);
  if (given.property) return `{${given.property}}`;
  return given.own ? '{id}' : `{\`url(#\${id})\`}`;
};

const attributeText = (attributes) =>
  Object.entries(attributes)
    .map(([name, given]) => ` ${name}=${value(given)}`)
    .join('');

const element = ({ tag, attributes, children }, offset = [0, 0]) => {
  const { at = [0, 0], turn, mirror, ...rest } = attributes;
  const origin = [offset[0] + at[0], offset[1] + at[1]];
  const moves = at.some(Boolean) ? [`translate(${at.join(' ')})`] : [];
  if (tag !== 'Path') {
    const placed = moves.length ? { transform: moves[0] } : {};
    const inner = children.map((child) => element(child, origin)).join('');
    return `<${tag}${attributeText({ ...placed, ...rest })}>${inner}</${tag}>`;
  }
  if (children[0].data) return `<Path${attributeText({ ...rest, d: children[0].data })} />`;
  let commands = transform(children.flatMap(draw), (x, y) => [x - origin[0], y - origin[1]]);
  if (turn) {
    const [left, top, right, bottom] = children[0].box;
    const centre = [(left + right) / 2 - origin[0], (top + bottom) / 2 - origin[1]];
    commands = turnedBack(commands, centre, turn, mirror);
    moves.push(`translate(${centre.join(' ')})`, `rotate(${turn})`);
    if (mirror) moves.push('scale(-1 1)');
    moves.push(`translate(${centre.map((part) => -part).join(' ')})`);
  }
  const placed = moves.length ? { transform: moves.join(' ') } : {};
  return `<Path${attributeText({ ...placed, ...rest, d: pathData(commands) })} />`;
};

const component = ({ file, root, layers, properties, memo }) => {
  const name = file.split('/').at(-1);
  const body = layers.map((layer) => element(layer)).join('');
  const passed = properties === 'first' || properties === 'last';
  const spread = ' {...properties}';
  const attributes = `${properties === 'first' ? spread : ''}${attributeText(root)}${properties === 'last' ? spread : ''}`;
  const picture = `<Svg${attributes}>${body}</Svg>`;
  const tags = ['Svg', ...new Set([...body.matchAll(/<([A-Z]\w*)/g)].map((match) => match[1]))].sort();
  const taken = passed
    ? 'properties: SvgProps'
    : properties
      ? `{ ${properties} }: { ${properties}: string }`
      : '';
  const ownId = body.includes('{id}');
  const react = [memo && 'memo', ownId && 'useId'].filter(Boolean);
  return [
    '// Drawn by `npm run illustrations`.',
    react.length ? `import { ${react} } from 'react';` : '',
    `import { ${tags}${passed ? ', type SvgProps' : ''} } from 'react-native-svg';`,
    '',
    `${memo ? '' : 'export default '}function ${name}(${taken}) {`,
    ownId ? 'const id = useId();' : '',
    `return ${picture};`,
    '}',
    memo ? `\nexport default memo(${name});` : '',
  ].join('\n');
};

for (const illustration of illustrations) {
  const file = join(target, `${illustration.file}.tsx`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, component(illustration));
}
execFileSync(join(project, 'node_modules/.bin/biome'), ['check', '--write', target], {
  stdio: 'inherit',
  cwd: project,
});
