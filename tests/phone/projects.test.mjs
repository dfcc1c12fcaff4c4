/*
 * Generates the native Android and iOS projects with Expo's prebuild command and checks the
 * resulting files. This happens once, in a temporary folder, before the tests, which then just
 * read from it. Paths are relative to the working directory, so the tests have to run from the
 * root of the project.
 */
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';

const folder = mkdtempSync(join(tmpdir(), 'dovu-projects-'));
const read = file => readFileSync(join(folder, file), 'utf8');

beforeAll(() => {
  // Copied and not linked, because prebuild can rewrite `package.json`, and a link would pass that
  // change on to the real file.
  for (const file of ['app.config.ts', 'package.json']) cpSync(file, join(folder, file));
  // Links are enough for folders that are just read, and save copying all dependencies.
  for (const name of ['app', 'plugins', 'node_modules'])
    symlinkSync(resolve(name), join(folder, name));
  // The build number turns up again below as Android's version code and iOS's bundle version.
  const env = { ...process.env, BUILD_NUMBER: '42', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const expo = resolve('node_modules/expo/bin/cli');
  // Runs the command line tool with the same Node as the tests. A failed prebuild throws here, so
  // the tests don't run on a half-finished project.
  execFileSync(process.execPath, [expo, 'prebuild', '--no-install'], {
    cwd: folder,
    env,
    stdio: 'pipe',
  });
}, 600_000);
// Removes the links themselves and leaves the folders they point to alone.
afterAll(() => rmSync(folder, { recursive: true }));

test('the Android project has the required permissions and backup rules', () => {
  const main = 'android/app/src/main';
  const manifest = read(`${main}/AndroidManifest.xml`);
  // Leaves out entries that are marked for removal, then strips everything up to 'permission.', so
  // 'android.permission.health.READ_STEPS' becomes 'health.READ_STEPS'.
  const permissions = [...manifest.matchAll(/<uses-permission android:name="([\w.]+)"(.*?)\/>/g)]
    .filter(([, , rest]) => !rest.includes('tools:node="remove"'))
    .map(([, name]) => name.replace(/^.*permission\./, ''));
  // An exact list, so a permission that a plugin adds has to be accepted here on purpose. Capitals
  // sort before small letters, which puts the health permissions last.
  expect(permissions.sort()).toEqual([
    'AD_ID',
    'CAMERA',
    'INTERNET',
    'READ_EXTERNAL_STORAGE',
    'RECORD_AUDIO',
    'SCHEDULE_EXACT_ALARM',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
    'health.READ_EXERCISE',
    'health.READ_STEPS',
    'health.READ_TOTAL_CALORIES_BURNED',
  ]);
  // These come from dependencies, and app stores reject them: `plugins` has to remove them.
  for (const name of [
    'ACTIVITY_RECOGNITION',
    'SYSTEM_ALERT_WINDOW',
    'READ_MEDIA_IMAGES',
    'READ_MEDIA_VISUAL_USER_SELECTED',
  ]) {
    // It isn't enough that the permission is absent. Android merges the manifests of libraries
    // during the build, and just this marker keeps theirs out.
    expect(manifest).toMatch(new RegExp(`permission\\.${name}" tools:node="remove"`));
  }
  expect(manifest).toContain('fullBackupContent="@xml/backup_rules"');
  expect(manifest).toContain('dataExtractionRules="@xml/data_extraction_rules"');
  // The part before the closing tag has the rules for cloud backups, the part after it those for
  // moving to a new device.
  const [cloudBackup, deviceTransfer] = read(`${main}/res/xml/data_extraction_rules.xml`).split(
    '</cloud-backup>',
  );
  // Turns each rule into a short text such as 'include meal/'.
  const listRules = rules =>
    [...rules.matchAll(/<(include|exclude) .*path="(.*?)"/g)].map(match =>
      match.slice(1).join(' '),
    );
  const diaryRule = 'include persistStore/';
  expect(listRules(cloudBackup)).toEqual([diaryRule]);
  // Pictures move to a new device but stay out of the cloud backup.
  expect(listRules(deviceTransfer)).toEqual([diaryRule, 'include meal/', 'include weight/']);
  expect(read('android/app/build.gradle')).toContain('versionCode 42');
  // The translated permission texts are only for iOS. Here, they would fail the build.
  expect(read(`${main}/res/values-b+de/strings.xml`)).toBe('<resources/>');
  expect(read('android/gradle.properties')).toContain('android.minSdkVersion=26');
  const activity = read(`${main}/java/com/quorvane/trivelon/MainActivity.kt`);
  // Health Connect's link to the privacy policy must open it instead of the app.
  expect(activity).toMatch(
    /super\.onCreate\(null\)\n.*\n +if \(openPrivacyPolicy\(intent\)\) finish\(\)/,
  );
});

test('the iOS project has scenes, permission descriptions and the notification delegate', () => {
  const info = read('ios/Dovu/Info.plist');
  expect(info).toContain('EXExpoAppSceneDelegate');
  expect(info).toMatch(/<key>CFBundleVersion<\/key>\s*<string>42</);
  expect(info).toMatch(/<key>ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/);
  expect(info).toMatch(/<key>PHPhotoLibraryPreventAutomaticLimitedAccessAlert<\/key>\s*<true\/>/);
  expect(info).toContain('UIInterfaceOrientationLandscapeLeft');
  // The app sets the layout direction by its own language.
  expect(info).not.toContain('ExpoLocalization');

  // Captures the name and the reason, so `NSCameraUsageDescription` gives 'Camera'. The expected
  // list follows the order in the file.
  const uses = [...info.matchAll(/<key>NS(\w+)UsageDescription<\/key>\s*<string>(.*?)</g)];
  expect(uses.map(([, use]) => use)).toEqual([
    'Camera',
    'HealthShare',
    'HealthUpdate',
    'Microphone',
    'PhotoLibraryAdd',
    'PhotoLibrary',
    'SpeechRecognition',
    'UserTracking',
  ]);
  // The dependencies' default descriptions give no reason, so Apple rejects them.
  for (const [, , reason] of uses) expect(reason).not.toContain('PRODUCT_NAME');
  // Each language needs as many descriptions as the main file, so a missing translation changes
  // the count.
  for (const language of ['de', 'nb', 'pt-BR', 'es-MX']) {
    const reasons = read(`ios/Dovu/Supporting/${language}.lproj/InfoPlist.strings`);
    expect(reasons.match(/UsageDescription = /g)).toHaveLength(uses.length);
  }

  expect(read('ios/Dovu/PrivacyInfo.xcprivacy')).toContain('NSPrivacyAccessedAPICategoryDiskSpace');
  // Matches a whole line, so a setting that is commented out would fail.
  expect(read('ios/Podfile')).toMatch(/^ENV\['ONESIGNAL_DISABLE_LOCATION'\] = 'true'$/m);
  const delegate = read('ios/Dovu/AppDelegate.swift');
  const reactNativeIndex = delegate.indexOf('let delegate = ReactNativeDelegate()');
  const delegateIndex = delegate.indexOf('.delegate = NotificationCenterManager.shared');
  expect(delegateIndex).toBeGreaterThan(0);
  // The notification delegate has to be set before React Native starts, or a press that launches
  // the app could be missed. If the React Native line weren't found, its index of -1 would fail
  // this check too.
  expect(delegateIndex).toBeLessThan(reactNativeIndex);
});
