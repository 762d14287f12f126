// Fails when a committed file is not what its script makes. The scripts run on a copy, so nothing is changed.
import { execFileSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { root } from './install.mjs';

/** Each script with the files and folders that it makes. Fonts and media need tools from outside npm. */
const generators = {
  'script/icons.mjs': ['assets/fonts/icomoon.ttf', 'src/ui/icons/glyphs.ts', 'assets/system/'],
  'script/illustrations.mjs': ['src/illustrations/'],
  'script/animations.mjs': ['assets/animations/'],
};
const sources = [
  'script',
  'assets/icons',
  'assets/illustrations',
  'biome.json',
  'biome.rooms.json',
  '.gitignore',
];

const filesOf = (folder, output) =>
  output.endsWith('/')
    ? readdirSync(join(folder, output), { recursive: true })
        .map((file) => output + file)
        .filter((file) => statSync(join(folder, file)).isFile())
    : [output];

const copy = mkdtempSync(join(tmpdir(), 'generated-'));
// A picture's bytes depend on the processor that scaled it, so it only has to be there.
const isCurrent = (file) =>
  existsSync(join(root, file)) &&
  (file.endsWith('.png') || readFileSync(join(root, file)).equals(readFileSync(join(copy, file))));

try {
  for (const source of sources) cpSync(join(root, source), join(copy, source), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction');
  for (const [script, outputs] of Object.entries(generators)) {
    for (const output of outputs) mkdirSync(join(copy, dirname(`${output}.`)), { recursive: true });
    execFileSync(process.execPath, [script], { cwd: copy, stdio: ['ignore', 'ignore', 'inherit'] });
    for (const file of outputs.flatMap((output) => filesOf(copy, output))) {
      if (isCurrent(file)) continue;
      console.error(`${file} is stale: node ${script}`);
      process.exitCode = 1;
    }
  }
} finally {
  rmSync(copy, { recursive: true, force: true });
}
