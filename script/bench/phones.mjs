/*
 * Exports the app for both phone platforms and prints the size of each bundle, plain and
 * compressed with gzip.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { root } from '../install.mjs';
import { exportApp } from './buildPage.mjs';
import { MB, print } from './figures.mjs';

export function phones() {
  for (const platform of ['ios', 'android']) {
    const folder = exportApp(platform, join(root, 'dist/bench', platform));
    // The export's metadata names the bundle's path within the output folder, so it needn't be
    // guessed.
    const { bundle } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8')).fileMetadata[platform];
    const bytes = readFileSync(join(folder, bundle));
    print(
      `The ${platform} bundle, as bytecode`,
      MB(bytes.length),
      `compressed: ${MB(gzipSync(bytes).length)}`,
    );
  }
}
