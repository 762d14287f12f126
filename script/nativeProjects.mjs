import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { env, root } from './install.mjs';

// Writes the native projects beside the sources, as this folder may hold somebody's own, and looks whether the
// settings of app.json have arrived in both.
const folder = join(root, 'dist/native');
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
for (const part of ['app.json', 'app.config.js', 'package.json', 'builds', 'assets', 'index.ts']) {
  cpSync(join(root, part), join(folder, part), { recursive: true });
}
symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
execFileSync(process.execPath, [join(root, 'node_modules/expo/bin/cli'), 'prebuild', '--no-install'], {
  cwd: folder,
  env,
  stdio: 'inherit',
});

const { expo } = JSON.parse(readFileSync(join(folder, 'app.json'), 'utf8'));
const mustHold = [
  ['ios/Halvora/Info.plist', 'NSCameraUsageDescription'],
  ['ios/Halvora.xcodeproj/project.pbxproj', expo.ios.bundleIdentifier],
  ['android/app/src/main/AndroidManifest.xml', 'android.permission.CAMERA'],
  ['android/app/build.gradle', expo.android.package],
];
for (const [file, text] of mustHold) {
  const path = join(folder, file);
  if (!existsSync(path) || !readFileSync(path, 'utf8').includes(text)) {
    throw new Error(`${file} lacks "${text}"`);
  }
}
