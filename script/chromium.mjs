import { execFileSync } from 'node:child_process';

/** The browser for stories and measurements: the one named by CHROMIUM, else the one on the PATH. */
export const chromiumPath = process.env.CHROMIUM ?? execFileSync('which', ['chromium']).toString().trim();
