// The one order of rooms. Writes it out as the linter's rules; `--check` only tells what is amiss.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { posix } from 'node:path';
import { root } from './install.mjs';

/** A room imports only from those before it. */
const rooms = [
  ...['config', 'messages', 'illustrations', 'platform', 'navigation', 'store', 'gateway', 'ui', 'forms'],
  ...['auth', 'analytics'],
  ...['search', 'diary', 'interactions', 'tiles', 'awards', 'goals'].map((name) => `common/${name}`),
  ...['weighin', 'progress', 'recipes', 'content', 'food', 'activity', 'wearables', 'planner', 'account'],
  ...['community', 'profiles', 'learning', 'registration', 'profile-building', 'filters', 'home', 'app'],
];

/**
 * `root` ends in a slash, so paths are simply appended to it.
 */
const RULES_FILE = `${root}biome.rooms.json`;

const rawHooks = {
  importNames: ['useDispatch', 'useSelector', 'useStore'],
  message: "Take the typed hooks of '@/store/hooks'.",
};

const namelessViews = {
  importNames: ['ActivityIndicator', 'Modal'],
  message: "Take the one of '@/platform/display', which a screen reader can name in a browser, too.",
};

const rulesOf = (room, index) => {
  const earlier = rooms.slice(0, index).map((name) => `!@/${name}/**`);
  const message = `"${room}" imports only from the rooms before it (script/rooms.mjs), and from itself by a relative path.`;
  // The rooms 'store' and 'platform' are exempt from the ban that points to their own
  // replacements. Spreading `false` adds nothing.
  const options = {
    paths: {
      ...(room !== 'store' && { 'react-redux': rawHooks }),
      ...(room !== 'platform' && { 'react-native': namelessViews }),
    },
    patterns: [{ group: ['@/**', ...earlier], message }],
  };
  return {
    includes: [`src/${room}/**`, '!**/*.test.*'],
    linter: { rules: { style: { noRestrictedImports: { level: 'error', options } } } },
  };
};

/**
 * `--check` compares this text character for character, so its line breaks count too.
 */
const rules = `{ "overrides": [\n${rooms.map((room, index) => JSON.stringify(rulesOf(room, index))).join(',\n')}\n] }\n`;

/**
 * The slash keeps a room from matching a folder whose name merely begins alike.
 */
const roomOf = (path) => rooms.find((room) => path.startsWith(`${room}/`));

/** The linter sees only an import's text, so it can't tell where a relative one leads. */
function strays(file) {
  const room = roomOf(file);
  if (!room) return [`src/${file} stands in no room`];
  // Finds static and dynamic imports, in single quotes, that begin with '../'.
  const paths = [
    ...readFileSync(`${root}src/${file}`, 'utf8').matchAll(/(?:from |import\(?\s*)'(\.\.\/[^']+)'/g),
  ];
  // In ui/list/Row.tsx, '../../store/hooks' resolves to 'store/hooks', which is not in 'ui' and is
  // reported. Targets outside src are left alone.
  return paths
    .map(([, path]) => posix.join(posix.dirname(file), path))
    .filter((target) => !target.startsWith('../') && roomOf(target) !== room)
    .map((target) => `src/${file} leaves its room by a relative path: write '@/${target}'`);
}

if (process.argv.includes('--check')) {
  // Tests are read here as well, though the linter's overrides leave them out.
  const faults = readdirSync(`${root}src`, { recursive: true })
    .map((file) => file.replaceAll('\\', '/'))
    .filter((file) => /\.tsx?$/.test(file))
    .flatMap(strays);
  if (readFileSync(RULES_FILE, 'utf8') !== rules) faults.push('biome.rooms.json is stale: npm run rooms');
  for (const fault of faults) console.error(fault);
  process.exitCode = faults.length === 0 ? 0 : 1;
} else {
  writeFileSync(RULES_FILE, rules);
}
