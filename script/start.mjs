import { spawn, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const servicesPort = Number(process.env.PORT ?? 4010);
const appPort = Number(process.env.APP_PORT ?? 8081);
const isFresh = process.argv.includes('--fresh');

const env = { ...process.env, EXPO_OFFLINE: '1' };
// Expo takes an empty CI for a value and gives up.
if (!env.CI) delete env.CI;
env.HALVORA_SERVICES ??= `http://localhost:${servicesPort}`;

function installWhatIsMissing() {
  const installed = `${root}node_modules/.package-lock.json`;
  const isCurrent =
    existsSync(installed) && statSync(installed).mtimeMs >= statSync(`${root}package-lock.json`).mtimeMs;
  if (isCurrent) return;
  console.log('Installing what the app needs (about half a minute) ...');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: root,
    env,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => server.close(() => resolve(true)))
      .listen(port);
  });

async function needPort(port, what, variable) {
  if (await isFree(port)) return;
  console.error(
    `Port ${port}, meant for ${what}, is taken, perhaps by an earlier start that still runs.\n` +
      `End that program, or choose another port: ${variable}=${port + 10} npm start`,
  );
  process.exit(1);
}

const children = [];
let isEnding = false;

function end(code) {
  if (isEnding) return;
  isEnding = true;
  process.exitCode = code;
  for (const child of children) child.kill('SIGTERM');
}

function run(what, args) {
  const child = spawn(process.execPath, args, { cwd: root, env, stdio: ['ignore', 'inherit', 'inherit'] });
  children.push(child);
  child.on('exit', (code) => {
    if (!isEnding) console.error(`${what} ended unexpectedly, so everything stops.`);
    end(code || 1);
  });
}

async function answer(url) {
  while (!isEnding) {
    const response = await fetch(url).catch(() => undefined);
    if (response?.ok) return response.text();
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

const phoneAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((address) => address.family === 'IPv4' && !address.internal)?.address ?? "<this machine's address>";

installWhatIsMissing();
await needPort(servicesPort, "the club's services", 'PORT');
await needPort(appPort, 'the app', 'APP_PORT');

process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

run('The services', ['--import', 'tsx', 'services/main.ts', ...(isFresh ? ['--fresh'] : [])]);
run('Expo', ['node_modules/expo/bin/cli', 'start', '--port', String(appPort)]);

const app = `http://localhost:${appPort}`;
await answer(`http://localhost:${servicesPort}/account-site/monitor`);
const page = await answer(app);
// Building the scripts now spares the first visitor the wait.
const script = page?.match(/<script src="([^"]+)"/)?.[1];
if (script) await fetch(new URL(script.replaceAll('&amp;', '&'), app)).catch(() => undefined);

if (!isEnding) {
  console.log(`
  Halvora is ready: open  ${app}

  Sign in as              group.member@example.org   (attends a club group)
  or as                   online.member@example.org
  password                Halvora2026

  A phone reaches the services by this machine's address:
    HALVORA_SERVICES=http://${phoneAddress()}:${servicesPort} npm start
  npm start -- --fresh    begins with new data.  Ctrl-C ends everything.
`);
}
