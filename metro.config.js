const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm');
// The stand-in services and their saved state live beside the app and must never reach its bundle.
config.resolver.blockList = [/\/(services|e2e|\.data|dist)\/.*/].concat(config.resolver.blockList ?? []);

module.exports = config;
