const { join } = require('node:path');
const { readBuild } = require('./builds/readBuild');
const { withLateSharedScript } = require('./script/bundling/withLateSharedScript');

// Expo's own fetch never ends on an iPhone when the connection breaks in the middle of an answer.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const build = readBuild();

// The crash reporter's variant marks each bundle, so that a report finds its source map.
const config = build.CONFIG.crashReporter
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : require('expo/metro-config').getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm');
// The stand-in services and their saved state live beside the app and must never reach its bundle.
const own = (folder) =>
  new RegExp(`^${join(__dirname, folder).replace(/[\\.*+?^${}()|[\]]/g, '\\$&')}[/\\\\]`);
config.resolver.blockList = ['services', 'e2e', '.data', 'dist']
  .map(own)
  .concat(config.resolver.blockList ?? []);

// A module runs when it is first used: start-up pays only for what the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The build's settings are written into one module, and Metro's cache wouldn't notice that they have changed.
// So that module is never kept; starting the whole cache anew would cost minutes.
const holdsSettings = ({ output }) =>
  output.some(({ data }) => data.code.includes(build.CONFIG.oidc.authority));
config.cacheStores = config.cacheStores.map((store) => ({
  get: (key) => store.get(key),
  set: (key, module) => (holdsSettings(module) ? undefined : store.set(key, module)),
  clear: () => store.clear(),
}));

module.exports = withLateSharedScript(config);
