const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAndroidStyles } = require('expo/config-plugins');

// Expo's template follows the phone's night mode, which the app's colours don't, and starts with a placeholder
// picture across the whole screen.
const withLightStart = (config) =>
  withAndroidStyles(config, (mod) => {
    const styleOf = (name) => mod.modResults.resources.style.find(({ $ }) => $.name === name);
    const app = styleOf('AppTheme');
    app.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    const darkIcons = { $: { name: 'android:windowLightStatusBar' }, _: 'true' };
    app.item = [...app.item.filter(({ $ }) => $.name !== darkIcons.$.name), darkIcons];
    styleOf('Theme.App.SplashScreen').item = [
      { $: { name: 'android:windowBackground' }, _: '@android:color/white' },
    ];
    return mod;
  });

// A build is for one market and one environment: its addresses and settings come from builds/<name>.json.
// HALVORA_SERVICES is where the services answer, for a phone that can't reach "localhost".
module.exports = ({ config }) => {
  const name = process.env.HALVORA_BUILD ?? 'development';
  const host = process.env.HALVORA_SERVICES ?? 'http://localhost:4010';
  const build = readFileSync(join(__dirname, 'builds', `${name}.json`), 'utf8').replaceAll('{host}', host);
  return {
    ...config,
    plugins: [...(config.plugins ?? []), withLightStart],
    extra: { ...config.extra, build: JSON.parse(build) },
  };
};
