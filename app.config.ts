import { existsSync, readdirSync } from 'node:fs';
import { type ExpoConfig } from 'expo/config';
import { ios as reasons } from './app/locales/en/permissions.json';

// Firebase's native side needs the files that its console hands out; without them it stays out.
const firebaseFiles = { ios: 'GoogleService-Info.plist', android: 'google-services.json' };
const hasFirebase = Object.values(firebaseFiles).every(file => existsSync(file));

const appId = 'com.quorvane.trivelon';
const isTesting = process.env.EXPO_PUBLIC_IS_TESTING_OR_DEV_VERSION === 'true';

/** The oldest iOS that Expo's own part of the app runs on. */
const IOS_VERSION = '16.4';
const pushPlugins: [string, object][] = process.env.EXPO_PUBLIC_ONESIGNAL_API_KEY
  ? [
      [
        'onesignal-expo-plugin',
        {
          mode: isTesting ? 'development' : 'production',
          iPhoneDeploymentTarget: IOS_VERSION,
          disableLocation: true,
        },
      ],
    ]
  : [];

/** Firebase's own code is in Swift, which its libraries only find in frameworks. */
const frameworks = {
  useFrameworks: 'static',
  forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBRemoteConfig'],
};

/** Both stores refuse an upload whose number they have had. */
const buildNumber = process.env.BUILD_NUMBER?.trim() || '1';

const privacyPolicyUrl =
  process.env.EXPO_PUBLIC_PRIVACY_URL?.trim() || 'https://trivelon.example/privacy';

/** What `platform/health` reads. Google refuses whatever else is asked for. */
const HEALTH_PERMISSIONS = ['READ_STEPS', 'READ_EXERCISE', 'READ_TOTAL_CALORIES_BURNED'].map(
  name => `android.permission.health.${name}`,
);

/** What Apple calls the languages whose folders have other names. */
const APPLE_NAMES: Record<string, string> = {
  es_mx: 'es-MX',
  no: 'nb',
  pt: 'pt-PT',
  pt_br: 'pt-BR',
};

const reasonsIn = (language: string) => `app/locales/${language}/permissions.json`;

/** An iPhone's reasons for its questions, in every language that the app speaks. */
const locales = Object.fromEntries(
  readdirSync('app/locales')
    .filter(name => existsSync(reasonsIn(name)))
    .map(language => [APPLE_NAMES[language] ?? language, reasonsIn(language)]),
);

const config: ExpoConfig = {
  name: 'Dovu',
  slug: 'trivelon',
  scheme: 'trivelon',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  locales,
  icon: './app/assets/app/icon.png',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: appId,
    supportsTablet: false,
    usesAppleSignIn: true,
    buildNumber,
    appleTeamId: process.env.APPLE_TEAM_ID,
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      ...reasons,
      // iOS says whether it can open a link only for the schemes that stand here.
      LSApplicationQueriesSchemes: ['trivelon'],
      // The yoga player turns; all else stays upright.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          // To say that there is no room left, and to show how much there is.
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryDiskSpace',
          NSPrivacyAccessedAPITypeReasons: ['E174.1', '85F4.1'],
        },
      ],
    },
    ...(hasFirebase && { googleServicesFile: firebaseFiles.ios }),
  },
  android: {
    package: appId,
    versionCode: Number(buildNumber),
    permissions: HEALTH_PERMISSIONS,
    // Packages ask for these, and Google for reasons. To save pictures, older Androids need
    // WRITE_EXTERNAL_STORAGE.
    blockedPermissions: [
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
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
    [
      'expo-build-properties',
      { ios: { ...frameworks, enableSceneSupport: true }, android: { minSdkVersion: 26 } },
    ],
    ['expo-camera', { recordAudioAndroid: false }],
    [
      'expo-media-library',
      {
        // iOS would ask for more photos by itself, over the camera.
        preventAutomaticLimitedAccessAlert: true,
        // Android's own chooser hands photos over without the right to read them all.
        granularPermissions: [],
      },
    ],
    // Without `supportsRTL`, which would set the direction by the phone's language at each start.
    'expo-localization',
    ['expo-notifications', { icon: './app/assets/app/notification-icon.png', color: '#1C9A78' }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    // The player hears how the phone is held, which needs no permission; steps would.
    ['expo-sensors', { motionPermission: false }],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    'expo-speech-recognition',
    'expo-tracking-transparency',
    'expo-web-browser',
    ['@kingstinct/react-native-healthkit', { background: false }],
    'react-native-health-connect',
    ['./plugins/withHealthConnectRationale.ts', { url: privacyPolicyUrl }],
    './plugins/backupRules.ts',
    './plugins/withoutOneSignalLocation.ts',
    './plugins/withExpoNotificationsDelegate.ts',
    ...pushPlugins,
    ...(hasFirebase ? ['@react-native-firebase/app'] : []),
  ],
  experiments: { reactCompiler: true },
};

export default config;
