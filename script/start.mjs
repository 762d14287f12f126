/*
 * Starts the club's services and Expo's development server as child processes, waits until both
 * answer, and prints how to open the app and sign in. Ports are checked before anything is
 * started. `children` and `isEnding` are shared by all that follows: a signal or the exit of
 * either child leads to `end`, which stops the rest and also ends the waiting in `answer`.
 */
import { execFileSync, spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { env, installWhatIsMissing, root } from './install.mjs';

const servicesPort = Number(process.env.PORT ?? 4010);
const appPort = Number(process.env.APP_PORT ?? 8081);
const isFresh = process.argv.includes('--fresh');

// Must be set before the children start, since they inherit `env`. A value given from outside
// wins.
env.HALVORA_SERVICES ??= `http://localhost:${servicesPort}`;

const isFree = (port) =>
  new Promise((resolve) => {
    // Tries to listen, and closes again before resolving, so that the port is free for its real
    // user.
    const server = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => server.close(() => resolve(true)))
      .listen(port);
  });

async function needPorts(...needs) {
  const free = await Promise.all(needs.map(({ port }) => isFree(port)));
  const taken = needs.filter((_, index) => !free[index]);
  if (taken.length === 0) return;
  for (const { port, what } of taken) console.error(`Port ${port}, meant for ${what}, is taken.`);
  // With 8081 taken, this suggests APP_PORT=8091.
  const others = taken.map(({ port, variable }) => `${variable}=${port + 10}`).join(' ');
  console.error(
    `Perhaps an earlier start still runs: end that program, or choose other ports: ${others} npm start`,
  );
  process.exit(1);
}

const children = [];
let isEnding = false;

/**
 * Only the first call counts: the children it kills exit in turn and call it again, and must not
 * change the exit code.
 */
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
    // A child killed by a signal has the code null, and even 0 is unexpected here, so both become
    // 1.
    end(code || 1);
  });
}

/**
 * Asks again 300 ms after a refused connection or a failing status, with no time limit. Gives
 * undefined once everything is ending.
 */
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
await needPorts(
  { port: servicesPort, what: "the club's services", variable: 'PORT' },
  { port: appPort, what: 'the app', variable: 'APP_PORT' },
);

process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

run('The services', ['--import', 'tsx', 'services/main.ts', ...(isFresh ? ['--fresh'] : [])]);
run('Expo', ['node_modules/expo/bin/cli', 'start', '--port', String(appPort)]);

/**
 * Runs in a Node process of its own with tsx, as the module is TypeScript. `--print` writes the
 * JSON text that is parsed below.
 */
const listing =
  "const club = require('./services/club/signIns.ts'); JSON.stringify([club.seedPassword, club.signInList()])";
const [password, signIns] = JSON.parse(
  execFileSync(process.execPath, ['--import', 'tsx', '--print', listing], { cwd: root, env }),
);

const app = `http://localhost:${appPort}`;
await answer(`http://localhost:${servicesPort}/account-site/monitor`);
const page = await answer(app);
// Building the scripts now spares the first visitor the wait.
const script = page?.match(/<script src="([^"]+)"/)?.[1];
/**
 * The address comes out of HTML, so its `&amp;` must become `&` again. Without a script or an
 * answer, `build` is not ok and the message below says so.
 */
const build = script && (await fetch(new URL(script.replaceAll('&amp;', '&'), app)).catch(() => undefined));

if (!isEnding) {
  console.log(`
  ${build?.ok ? 'Halvora is ready: open ' : 'The app does not build yet (see above). It opens at'} ${app}

  Sign in with the password ${password} as
${signIns.replace(/^/gm, '    ')}

  A phone reaches the services by this machine's address, which its app is compiled with:
    HALVORA_SERVICES=http://${phoneAddress()}:${servicesPort} npx expo run:android   (or run:ios)
  npm start -- --fresh    begins with new data.  Ctrl-C ends everything.
`);
}
