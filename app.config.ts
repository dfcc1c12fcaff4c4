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
  icon: './app/assets/app/icon.png',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: 'com.quorvane.trivelon',
    supportsTablet: false,
    usesAppleSignIn: true,
    ...(hasFirebase && { googleServicesFile: firebaseFiles.ios }),
  },
  android: {
    package: 'com.quorvane.trivelon',
    adaptiveIcon: {
      foregroundImage: './app/assets/app/adaptive-icon.png',
      backgroundImage: './app/assets/app/adaptive-background.png',
    },
    ...(hasFirebase && { googleServicesFile: firebaseFiles.android }),
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/app/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './app/assets/app/splash.png', imageWidth: 200, backgroundColor: '#ECF4F8' },
    ],
  ],
  experiments: { reactCompiler: true },
};

export default config;
