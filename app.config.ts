import { existsSync, readdirSync } from 'node:fs';
import { type ExpoConfig } from 'expo/config';
import { ios as permissionTexts } from './app/locales/en/permissions.json';

// Without the files from its console, Firebase is left out of the build.
const firebaseFiles = { ios: 'GoogleService-Info.plist', android: 'google-services.json' };
const hasFirebase = Object.values(firebaseFiles).every(file => existsSync(file));

const appId = 'com.quorvane.trivelon';
const isTesting = process.env.EXPO_PUBLIC_IS_TESTING_OR_DEV_VERSION === 'true';

/** The minimum iOS version that Expo supports. */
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

/** Firebase's Swift code can only be linked as frameworks. */
const frameworks = {
  useFrameworks: 'static',
  forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBRemoteConfig'],
};

/** Both stores reject a build number that has already been uploaded. */
const buildNumber = process.env.BUILD_NUMBER?.trim() || '1';

const privacyPolicyUrl =
  process.env.EXPO_PUBLIC_PRIVACY_URL?.trim() || 'https://trivelon.example/privacy';

/** The data that `platform/health` reads. Google rejects apps that request more. */
const HEALTH_PERMISSIONS = ['READ_STEPS', 'READ_EXERCISE', 'READ_TOTAL_CALORIES_BURNED'].map(
  name => `android.permission.health.${name}`,
);

/** Apple's codes of the languages whose folders are named differently. */
const APPLE_LANGUAGE_CODES: Record<string, string> = {
  es_mx: 'es-MX',
  no: 'nb',
  pt: 'pt-PT',
  pt_br: 'pt-BR',
};

const getPermissionsFile = (language: string) => `app/locales/${language}/permissions.json`;

/** Texts of the iOS permission dialogs in all of the app's languages. */
const locales = Object.fromEntries(
  readdirSync('app/locales')
    .filter(name => existsSync(getPermissionsFile(name)))
    .map(language => [APPLE_LANGUAGE_CODES[language] ?? language, getPermissionsFile(language)]),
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
      ...permissionTexts,
      // iOS only lets `LinkingUtils` open the app's deep links if their scheme is listed here.
      LSApplicationQueriesSchemes: ['trivelon'],
      // For the yoga player. All other screens are locked to portrait.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          // To detect a full disk, and to show the free space.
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
    // Without SCHEDULE_EXACT_ALARM, Android delays reminders by up to an hour. Users can revoke it, and
    // must grant it in the settings from Android 14 on. USE_EXACT_ALARM needs no grant, but Google
    // allows it only for alarm clocks and calendars.
    permissions: [...HEALTH_PERMISSIONS, 'android.permission.SCHEDULE_EXACT_ALARM'],
    // Requested by libraries, but unused. WRITE_EXTERNAL_STORAGE isn't listed, since older Android
    // versions need it to save images.
    blockedPermissions: [
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
    // The redirect of Google's sign-in page uses this scheme. On iOS, it is added automatically.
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
      // Xcode 27 requires `enableSceneSupport`. Expo 58 no longer needs it.
      { ios: { ...frameworks, enableSceneSupport: true }, android: { minSdkVersion: 26 } },
    ],
    ['expo-camera', { recordAudioAndroid: false }],
    [
      'expo-media-library',
      {
        // Otherwise iOS shows a prompt to select more photos over the camera.
        preventAutomaticLimitedAccessAlert: true,
        // Android's photo picker works without permission to read all photos.
        granularPermissions: [],
      },
    ],
    // Without `supportsRTL`, which would use the direction of the device's language, not the app's.
    'expo-localization',
    ['expo-notifications', { icon: './app/assets/app/notification-icon.png', color: '#1C9A78' }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    // The video player reads the device's orientation, which needs no permission.
    ['expo-sensors', { motionPermission: false }],
    // `backupRules.ts` configures Android's backup for the whole app.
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
