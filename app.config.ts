import { existsSync } from 'node:fs';
import { type ExpoConfig } from 'expo/config';

// Firebase's native side needs the files that its console hands out; without them it stays out.
const firebaseFiles = { ios: 'GoogleService-Info.plist', android: 'google-services.json' };
const hasFirebase = Object.values(firebaseFiles).every(file => existsSync(file));

const config: ExpoConfig = {
  name: 'Dovu',
  slug: 'trivelon',
  scheme: 'trivelon',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: 'com.quorvane.trivelon',
    supportsTablet: false,
    usesAppleSignIn: true,
    ...(hasFirebase && { googleServicesFile: firebaseFiles.ios }),
  },
  android: {
    package: 'com.quorvane.trivelon',
    ...(hasFirebase && { googleServicesFile: firebaseFiles.android }),
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;
