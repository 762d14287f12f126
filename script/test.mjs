import { spawn } from 'node:child_process';
import { readdirSync, rmSync } from 'node:fs';
import { env, installWhatIsMissing, root } from './install.mjs';

// Where the exported builds expect the services; the stories put each club's own address in its place.
const services = 'http://localhost:4010';

const bin = (path) => `node_modules/${path}`;
const node = (...args) => [process.execPath, ...args];

// The services run in Node, and so do their tests.
const serviceTests = readdirSync(`${root}services`, { recursive: true })
  .filter((file) => file.endsWith('.test.ts'))
  .map((file) => `services/${file}`);

/** Steps of one row run side by side; a row starts when the one before has passed. */
const rows = [
  {
    types: node(bin('typescript/bin/tsc'), '--noEmit'),
    'types for the phones': node(bin('typescript/bin/tsc'), '--noEmit', '-p', 'tsconfig.phones.json'),
    lint: node(bin('@biomejs/biome/bin/biome'), 'check', '--error-on-warnings'),
    rooms: node('script/rooms.mjs', '--check'),
    'generated files': node('script/generated.mjs'),
  },
  {
    'unit tests': node(bin('jest/bin/jest.js'), '--maxWorkers=60%'),
    'service tests': node('--import', 'tsx', '--test', ...serviceTests),
    'browser build': node(bin('expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', 'dist/web'),
    'native projects': node('script/nativeProjects.mjs'),
    'tour of the Android and iOS builds': node('--import', 'tsx', 'e2e/phones/main.ts', '--compile'),
  },
  // Alone: a bundler beside them takes every core, and a starved story misses its moment.
  {
    stories: node(bin('@playwright/test/cli.js'), 'test', '-c', 'e2e'),
  },
];

const results = [];

function run(name, [command, ...args]) {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...env, HALVORA_SERVICES: services, FORCE_COLOR: '0' },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    const output = [];
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(0);
      const text = Buffer.concat(output).toString();
      results.push(code === 0);
      if (code !== 0) console.log(`\n----- ${name}\n${text.trimEnd()}\n-----`);
      else for (const reach of text.match(/^\w+ reached .*/gm) ?? []) console.log(reach);
      console.log(`${code === 0 ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`);
      resolve(code === 0);
    });
  });
}

installWhatIsMissing();
rmSync(`${root}dist`, { recursive: true, force: true });

for (const row of rows) {
  const steps = Object.entries(row).map(([name, command]) => run(name, command));
  if ((await Promise.all(steps)).includes(false)) break;
}

const failed = results.filter((passed) => !passed).length;
console.log(`\n${results.length - failed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
