const { readFileSync } = require('node:fs');
const { join } = require('node:path');

// A build is for one market and one environment: its addresses and settings come from builds/<name>.json.
// HALVORA_SERVICES is where the services answer, for a phone that can't reach "localhost".
module.exports = ({ config }) => {
  const name = process.env.HALVORA_BUILD ?? 'development';
  const host = process.env.HALVORA_SERVICES ?? 'http://localhost:4010';
  const build = readFileSync(join(__dirname, 'builds', `${name}.json`), 'utf8').replaceAll('{host}', host);
  return { ...config, extra: { ...config.extra, build: JSON.parse(build) } };
};
