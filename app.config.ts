import { existsSync } from 'node:fs';
import { type ExpoConfig } from 'expo/config';

// Firebase's native side needs the files that its console hands out; without them it stays out.
const firebaseFiles = { ios: 'GoogleService-Info.plist', android: 'google-services.json' };
const hasFirebase = Object.values(firebaseFiles).every(file => existsSync(file));

const appId = 'com.quorvane.trivelon';
const isTesting = process.env.EXPO_PUBLIC_IS_TESTING_OR_DEV_VERSION === 'true';
const pushPlugins: [string, object][] = process.env.EXPO_PUBLIC_ONESIGNAL_API_KEY
  ? [['onesignal-expo-plugin', { mode: isTesting ? 'development' : 'production' }]]
  : [];

/** Firebase's own code is in Swift, which its libraries only find in frameworks. */
const frameworks = {
  useFrameworks: 'static',
  forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBRemoteConfig'],
};

const CAMERA_USE = 'Photograph your meals and scan barcodes to log them.';
const PHOTOS_USE = 'Choose photos of your meals to log them.';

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
    bundleIdentifier: appId,
    supportsTablet: false,
    usesAppleSignIn: true,
    // iOS says whether it can open a link only for the schemes that stand here.
    infoPlist: { LSApplicationQueriesSchemes: ['trivelon'] },
    ...(hasFirebase && { googleServicesFile: firebaseFiles.ios }),
  },
  android: {
    package: appId,
    // Google's sign-in page answers to this address; iOS adds it by itself.
    scheme: appId,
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
    'expo-apple-authentication',
    ['expo-build-properties', { ios: frameworks }],
    ['expo-camera', { cameraPermission: CAMERA_USE, recordAudioAndroid: false }],
    ['expo-image-picker', { photosPermission: PHOTOS_USE, cameraPermission: CAMERA_USE }],
    // Android's own chooser hands photos over without the right to read them all.
    ['expo-media-library', { photosPermission: PHOTOS_USE, granularPermissions: [] }],
    ['expo-localization', { supportsRTL: true }],
    ['expo-notifications', { icon: './app/assets/app/notification-icon.png', color: '#1C9A78' }],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-speech-recognition',
      {
        microphonePermission: 'You can say what you ate instead of typing it.',
        speechRecognitionPermission: 'What you say is turned into the words of your meal.',
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This tells us which advertisement brought you to the app.' },
    ],
    'expo-web-browser',
    ...pushPlugins,
    ...(hasFirebase ? ['@react-native-firebase/app'] : []),
  ],
  experiments: { reactCompiler: true },
};

export default config;
