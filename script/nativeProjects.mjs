/*
 * Generates the native iOS and Android projects once for each build name, in a folder of its own
 * under dist/native, and then searches the generated files for expected texts. `builds` names the
 * builds and what each must hold. `prebuild` copies the inputs into the folder and runs Expo's
 * prebuild there, and the closing loop checks the result. The first missing file or text throws,
 * so the script ends with a failure and later builds are not generated.
 */
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { env, root } from './install.mjs';

// Writes the native projects beside the sources, as this folder may hold somebody's own, and looks whether the
// settings of app.json and of the build have arrived in both.
const { expo } = JSON.parse(readFileSync(join(root, 'app.json'), 'utf8'));
const PLIST = 'ios/Halvora/Info.plist';
const XCODE = 'ios/Halvora.xcodeproj/project.pbxproj';
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const GRADLE = 'android/app/build.gradle';
const RESOURCES = 'android/app/src/main/res';

/** A file, and what it must hold. */
const everyBuild = [
  [PLIST, 'NSCameraUsageDescription', 'NSHealthShareUsageDescription', '<string>audio</string>'],
  [PLIST, `<key>CFBundleVersion</key>\n    <string>${expo.ios.buildNumber}</string>`],
  ['ios/Halvora/Halvora.entitlements', 'com.apple.developer.healthkit', 'aps-environment'],
  ['ios/Halvora/Images.xcassets/recipe.imageset/Contents.json'],
  ['ios/Podfile', '$RNFirebaseDisableSPM = true'],
  ['ios/Podfile.properties.json', '"ios.useFrameworks": "static"'],
  [XCODE, expo.ios.bundleIdentifier],
  [MANIFEST, 'android.permission.CAMERA', 'default_notification_channel_id', 'default_notification_icon'],
  [MANIFEST, '<data android:scheme="tel"/>'],
  [MANIFEST, '<uses-feature android:name="android.hardware.camera" android:required="false"/>'],
  [MANIFEST, 'PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"'],
  [MANIFEST, '|navigation|touchscreen|colorMode"'],
  [MANIFEST, 'FOREGROUND_SERVICE_MEDIA_PLAYBACK', 'android:supportsPictureInPicture="true"'],
  [`${RESOURCES}/mipmap-anydpi-v26/post.xml`],
  [GRADLE, `versionCode ${expo.android.versionCode}`, expo.android.package, 'A release needs HALVORA_BUILD'],
];
/**
 * A key is both the folder's name and the value of HALVORA_BUILD. An entry with a path alone asks
 * only that the file exists.
 */
const builds = {
  development: everyBuild,
  'production.example': [
    ...everyBuild,
    ['ios/Halvora/AppDelegate.swift', 'FirebaseApp.configure()'],
    [XCODE, 'GoogleService-Info.plist', 'sentry-xcode.sh'],
    [GRADLE, 'com.google.gms.google-services', 'sentry.gradle'],
    ['android/app/google-services.json'],
  ],
};

function prebuild(build) {
  const folder = join(root, 'dist/native', build);
  mkdirSync(folder, { recursive: true });
  // Expo sees only these parts and the linked node_modules, so anything else that the app's
  // configuration reads must join this list.
  for (const part of ['app.json', 'app.config.js', 'package.json', 'builds', 'assets', 'index.ts']) {
    cpSync(join(root, part), join(folder, part), { recursive: true });
  }
  // The real ones come from the messaging service and are not kept here.
  writeFileSync(join(folder, 'builds/google-services.json'), '{}');
  writeFileSync(join(folder, 'builds/GoogleService-Info.plist'), '<plist version="1.0"><dict/></plist>');
  // The link type matters only on Windows, where a junction needs no special rights.
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
  execFileSync(process.execPath, [join(root, 'node_modules/expo/bin/cli'), 'prebuild', '--no-install'], {
    cwd: folder,
    env: { ...env, HALVORA_BUILD: build },
    stdio: 'inherit',
  });
  return folder;
}

// A link left from an earlier run would make `symlinkSync` throw, and old files could pass the
// checks.
rmSync(join(root, 'dist/native'), { recursive: true, force: true });
for (const [build, mustHold] of Object.entries(builds)) {
  const folder = prebuild(build);
  for (const [file, ...texts] of mustHold) {
    const path = join(folder, file);
    if (!existsSync(path)) throw new Error(`${build}: ${file} is missing`);
    // Texts are compared literally, line breaks and indentation included.
    const lacking = texts.find((text) => !readFileSync(path, 'utf8').includes(text));
    if (lacking) throw new Error(`${build}: ${file} lacks "${lacking}"`);
  }
}
