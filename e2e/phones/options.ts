import { parseArgs } from 'node:util';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    platform: { type: 'string' },
    /** Of the random walk. */
    seed: { type: 'string', default: '1' },
    steps: { type: 'string', default: '150' },
    /** A bundle that is there already, such as an older version's. */
    bundle: { type: 'string' },
    /** Also lets the phones' compiler read the bundle. */
    compile: { type: 'boolean', default: false },
  },
});

export const options = { ...values, roads: positionals };
