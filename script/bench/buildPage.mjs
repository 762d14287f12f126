/*
 * Runs Expo's export command as a child process to build what the benchmarks measure. buildPage
 * writes a small project under dist/bench, takes the web, experiments and extra settings from the
 * app's own configuration, and hands the folder to exportApp. Without a project folder, exportApp
 * builds the app itself from the root. Both block until the build ends and return the output
 * folder.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, relative } from 'node:path';
import { env, root } from '../install.mjs';

const require = createRequire(import.meta.url);

/**
 * exportApp sets this after spreading env, so it wins over a HALVORA_SERVICES already in there.
 */
export const BUILT_FOR = 'http://localhost:4010';

export function exportApp(platform, output, project = root) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [join(root, 'node_modules/expo/bin/cli'), 'export', '--platform', platform, '--output-dir', output],
    { cwd: project, env: { ...env, HALVORA_SERVICES: BUILT_FOR }, encoding: 'utf8' },
  );
  // The status is null when the process couldn't start or was killed by a signal, so comparing
  // with 0 catches those cases too.
  if (status !== 0) throw new Error(`${output} could not be built:\n${stdout}\n${stderr}`);
  return output;
}

/**
 * Exports a page other than the app, made by the same tools from the same packages: a small project of its
 * own that borrows this one's node_modules.
 */
export function buildPage(name, entry) {
  const folder = join(root, 'dist', 'bench', name);
  const output = join(folder, 'dist');
  // Clears what an earlier run wrote; force keeps a first run, with no folder yet, from throwing.
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const { expo } = JSON.parse(readFileSync(join(root, 'app.json'), 'utf8'));
  const { extra } = require(join(root, 'app.config.js'))({ config: {} });
  const { web, experiments } = expo;
  const write = (file, content) => writeFileSync(join(folder, file), content);
  write('app.json', JSON.stringify({ expo: { name, slug: name, web, experiments, extra } }));
  write('package.json', JSON.stringify({ name, version: '1.0.0', private: true, main: 'index.js' }));
  // From dist/bench/empty the relative path is ../../.., so an import of @/app/store finds the
  // app's src/app/store.
  const paths = { '@/*': [`${relative(folder, root)}/src/*`] };
  write('tsconfig.json', JSON.stringify({ compilerOptions: { paths } }));
  write('index.js', entry.replaceAll('{root}', relative(folder, root)));
  // Here root is pasted straight before node_modules, so it must end in a slash. watchFolders lets
  // Metro read files that lie outside the small project.
  write(
    'metro.config.js',
    `const { getDefaultConfig } = require('${root}node_modules/expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = ['${root}'];
config.resolver.nodeModulesPaths = ['${root}node_modules'];
config.resolver.assetExts.push('wasm');
module.exports = config;
`,
  );
  write('babel.config.js', `module.exports = { presets: ['${root}node_modules/babel-preset-expo'] };\n`);
  return exportApp('web', output, folder);
}
