const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withPodfile,
} = require('expo/config-plugins');
const { readBuild } = require('./builds/readBuild');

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

// Android says that nothing can dial a number, unless the app has told that it will ask.
const withDialling = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    manifest.queries ??= [{}];
    const [queries] = manifest.queries;
    const dial = {
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'tel' } }],
    };
    const others = (queries.intent ?? []).filter(({ data }) => data?.[0].$['android:scheme'] !== 'tel');
    queries.intent = [...others, dial];
    return mod;
  });

const withEntry = (entries, name, values) => [
  ...(entries ?? []).filter(({ $ }) => $['android:name'] !== name),
  { $: { 'android:name': name, ...values } },
];

// The store takes the permission for a need, and would hide the app from tablets without a camera at their back.
const withoutNeedOfCamera = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    for (const feature of ['android.hardware.camera', 'android.hardware.camera.autofocus']) {
      const features = withEntry(manifest['uses-feature'], feature, { 'android:required': 'false' });
      manifest['uses-feature'] = features;
    }
    return mod;
  });

// From Android 16 on, wide windows are else neither kept upright nor turned for the chart.
const withOrientationLocks = (config) =>
  withAndroidManifest(config, (mod) => {
    const [application] = mod.modResults.manifest.application;
    application.property = withEntry(
      application.property,
      'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
      { 'android:value': 'true' },
    );
    return mod;
  });

// Else Android opens a new window when a tablet's keyboard is attached, say, and what was being typed is lost.
const withOneWindow = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const own = $['android:configChanges']?.split('|') ?? [];
    const changes = new Set([...own, 'navigation', 'touchscreen', 'colorMode']);
    $['android:configChanges'] = [...changes].join('|');
    return mod;
  });

// The messaging library is linked with or without its settings, and links statically only as a pod.
const withMessagingAsPod = (config) =>
  withPodfile(config, (mod) => {
    const flag = '$RNFirebaseDisableSPM = true\n';
    if (!mod.modResults.contents.includes(flag)) mod.modResults.contents = flag + mod.modResults.contents;
    return mod;
  });

// Gradle doesn't tell the settings' reader that it makes a release, so it has to refuse by itself.
const releaseGuard = `
gradle.taskGraph.whenReady { graph ->
    if (graph.allTasks.any { it.name == 'createBundleReleaseJsAndAssets' } && !System.getenv('HALVORA_BUILD')) {
        throw new GradleException('A release needs HALVORA_BUILD, the name of its settings in builds/.')
    }
}
`;
const withNamedRelease = (config) =>
  withAppBuildGradle(config, (mod) => {
    if (!mod.modResults.contents.includes(releaseGuard)) mod.modResults.contents += releaseGuard;
    return mod;
  });

/** A tracker's sign-in comes back to the app by a scheme that the tracker has given out. */
const schemesOf = ({ googleAPI }) =>
  [googleAPI?.redirectUrl, googleAPI?.android_redirectUrl]
    .filter(Boolean)
    .map((address) => address.split(':')[0]);

module.exports = ({ config }) => {
  const build = readBuild();
  const { push, CONFIG } = build;
  return {
    ...config,
    scheme: [...new Set([config.scheme, ...schemesOf(CONFIG)])],
    ios: { ...config.ios, googleServicesFile: push?.iosFile },
    android: { ...config.android, googleServicesFile: push?.androidFile },
    plugins: [
      ...(config.plugins ?? []),
      withLightStart,
      withDialling,
      withoutNeedOfCamera,
      withOrientationLocks,
      withOneWindow,
      withMessagingAsPod,
      withNamedRelease,
      ...(push ? ['@react-native-firebase/app'] : []),
      // Sends the source maps of each release build, as SENTRY_ORG, SENTRY_PROJECT and SENTRY_AUTH_TOKEN say.
      ...(CONFIG.crashReporter ? ['@sentry/react-native/expo'] : []),
    ],
    extra: { ...config.extra, build },
  };
};
