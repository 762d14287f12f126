import { execFile } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync, utimesSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import type { Platform } from './phone/models';

const require = createRequire(import.meta.url);
const root = fileURLToPath(new URL('../..', import.meta.url));
const run = (file: string, args: string[]) =>
  promisify(execFile)(file, args, { cwd: root, maxBuffer: 2 ** 26 });

/** The app's configuration, which a phone gets beside the bundle: with a push service, as members' builds have. */
export function readManifest(): object {
  const manifest = require(join(root, 'app.config.js'))({ config: require(join(root, 'app.json')).expo });
  manifest.extra.build.push = {};
  return manifest;
}

function lastChange(): number {
  const inside = (folder: string) =>
    readdirSync(join(root, folder), { recursive: true }).map((file) => join(folder, String(file)));
  const settings = readdirSync(root).filter((file) => /\.(js|json|ts)$/.test(file));
  const files = [...settings, 'src', ...inside('src'), ...inside('assets')];
  return Math.max(...files.map((file) => statSync(join(root, file)).mtimeMs));
}

/** The release bundle as plain JavaScript; exported only if the app has changed since the last time. */
export async function exportBundle(platform: Platform): Promise<string> {
  const folder = join(root, 'dist', platform);
  const metadata = join(folder, 'metadata.json');
  const bundle = () => join(folder, JSON.parse(readFileSync(metadata, 'utf8')).fileMetadata[platform].bundle);
  if (!existsSync(metadata) || statSync(metadata).mtimeMs < lastChange() || !bundle().endsWith('.js')) {
    const started = new Date();
    const options = ['--platform', platform, '--no-bytecode', '--no-minify', '--output-dir', folder];
    await run(process.execPath, [require.resolve('expo/bin/cli'), 'export', ...options]);
    // What was edited meanwhile may not be in it.
    utimesSync(metadata, started, started);
  }
  return bundle();
}

/** Fails on what the phones' own compiler refuses. Without its optimiser this takes seconds. */
export async function compileForHermes(bundle: string) {
  const binary = { darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' }[process.platform as string];
  const folder = dirname(require.resolve('hermes-compiler/package.json'));
  const compiler = join(folder, 'hermesc', binary ?? 'linux64-bin/hermesc');
  await run(compiler, ['-emit-binary', '-O0', '-w', '-out', `${bundle}.hbc`, bundle]);
}
