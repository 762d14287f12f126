import { fork } from 'node:child_process';
import { once } from 'node:events';
import { options } from './options';
import { models } from './phone/models';

const platforms = Object.keys(models).filter((name) => name === (options.platform ?? name));
if (platforms.length === 0) throw new Error(`The platform is one of: ${Object.keys(models).join(', ')}`);

// Side by side, each phone in a process of its own.
const endings = await Promise.all(
  platforms.map((platform) =>
    once(
      fork(new URL('tour.ts', import.meta.url), [...process.argv.slice(2), '--platform', platform]),
      'exit',
    ),
  ),
);
process.exit(endings.every(([code]) => code === 0) ? 0 : 1);
