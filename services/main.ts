import { join } from 'node:path';
import { serve } from '@hono/node-server';
import { serveHub } from './activity/imports/serveHub';
import { createApp } from './app';
import { openStore } from './state';

const usualPort = 4010;
const port = Number(process.env.PORT ?? usualPort);
// Two clubs that run side by side must not write into one file.
const usualFile = join(__dirname, '..', '.data', port === usualPort ? 'state.json' : `state-${port}.json`);
const store = openStore({
  // An empty STATE_FILE keeps the state in memory: each run of the stories has its own club.
  file: process.env.STATE_FILE ?? usualFile,
  fresh: process.argv.includes('--fresh'),
});

const server = serve({ fetch: createApp(store).fetch, port }, () => {
  console.log(`The club's services answer at http://localhost:${port}`);
});

server.on('upgrade', serveHub(store));

server.on('error', (error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE';
  console.error(
    taken ? `Port ${port} is taken. End what runs there, or set PORT to another one.` : error.message,
  );
  process.exit(1);
});

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    store.flush();
    process.exit(0);
  });
}
