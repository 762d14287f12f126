const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const LOCAL_SERVICES = 'http://localhost:4010';

const fileOf = (name) => join(__dirname, `${name}.json`);

/** Every text of a record, with the path that leads to it. */
const textsOf = (value, path = []) => {
  if (typeof value === 'string') return [[path.join('.'), value]];
  return Object.entries(value ?? {}).flatMap(([key, inner]) => textsOf(inner, [...path, key]));
};

/** The club's own services and sites, and the trackers, all of which the development build names. */
const NEEDED = /^CONFIG\.((api|web)\.\w+\.host|oidc\.authority|\w+Url|(fitbit|googleAPI)\.\w+)$/;
const ADDRESS = /(\.host|\.(api|site)Host|\.authority|\.issuer|\.dsn|\.url|Url|Endpoint)$/;
/** These lead back into the app, by a scheme of its own. */
const OWN_SCHEME = /(marketSchemaUrl|[rR]edirectUrl)$/;

const isSecure = (text) => URL.canParse(text) && text.startsWith('https://');

/** What keeps a build from being given to members. */
function faultsOf(build) {
  const texts = new Map(textsOf(build));
  const missing = textsOf(JSON.parse(readFileSync(fileOf('development'), 'utf8')))
    .filter(([path]) => NEEDED.test(path) && !texts.has(path))
    .map(([path]) => `${path} is missing`);
  const insecure = [...texts]
    .filter(([path, text]) => (ADDRESS.test(path) && !OWN_SCHEME.test(path)) || /^(http|ws):/i.test(text))
    .filter(([, text]) => !isSecure(text))
    .map(([path, text]) => `${path} must be an https address, not "${text}"`);
  return [...missing, ...insecure];
}

/**
 * A build is for one market and one environment: HALVORA_BUILD names its file in this folder.
 * HALVORA_SERVICES stands for "{host}" in it, for a phone that can't reach "localhost".
 */
function readBuild(env = process.env) {
  // Xcode's word for an archive, and the mark of Expo's build service.
  if (!env.HALVORA_BUILD && (env.ACTION === 'install' || env.EAS_BUILD)) {
    throw new Error(
      'Set HALVORA_BUILD: without it this app would look for its services on the phone itself.',
    );
  }
  const name = env.HALVORA_BUILD || 'development';
  if (!existsSync(fileOf(name))) {
    throw new Error(`There is no builds/${name}.json. Start it from builds/production.example.json.`);
  }
  const text = readFileSync(fileOf(name), 'utf8');
  const build = JSON.parse(text.replaceAll('{host}', env.HALVORA_SERVICES ?? LOCAL_SERVICES));
  const faults = build.ENVIRONMENT === 'development' ? [] : faultsOf(build);
  if (faults.length > 0) throw new Error([`builds/${name}.json can't be built:`, ...faults].join('\n  '));
  return build;
}

module.exports = { readBuild };
