import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const onPath = (name) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find(existsSync);

/** The browser for stories and measurements. The headless shell does the same with half the work. */
export const chromiumPath = process.env.CHROMIUM ?? onPath('chromium-headless-shell') ?? onPath('chromium');

if (!chromiumPath) throw new Error('No Chromium on the PATH: install it, or name one with CHROMIUM.');
