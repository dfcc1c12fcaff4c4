import { SERVER_ORIGIN } from './serverOrigin';

const orElse = (value: string | undefined, fallback = '') => value?.trim() || fallback;

/**
 * All build settings. Each is read from the environment (or an `.env` file) when the app is
 * bundled, under its name here after `EXPO_PUBLIC_`; the bundler finds only names written out.
 * A service without its key stays silent, and the app is whole.
 */
export const settings = {
  IS_TESTING_OR_DEV_VERSION: process.env.EXPO_PUBLIC_IS_TESTING_OR_DEV_VERSION === 'true',

  /** Recognition and account back end, up to the name of the endpoint. */
  DOVU_API_BASE_URL: orElse(
    process.env.EXPO_PUBLIC_DOVU_API_BASE_URL,
    `${SERVER_ORIGIN}/dovu/api/v1/`,
  ),
  DOVU_API_KEY: orElse(process.env.EXPO_PUBLIC_DOVU_API_KEY),
  KERNO_API_KEY: orElse(process.env.EXPO_PUBLIC_KERNO_API_KEY),

  QV_POSTHOG_KEY: orElse(process.env.EXPO_PUBLIC_QV_POSTHOG_KEY),
  POSTHOG_HOST: orElse(process.env.EXPO_PUBLIC_POSTHOG_HOST),
  BUGSNAG_API_KEY: orElse(process.env.EXPO_PUBLIC_BUGSNAG_API_KEY),
  ADJUST_API_KEY_IOS: orElse(process.env.EXPO_PUBLIC_ADJUST_API_KEY_IOS),
  ADJUST_API_KEY_ANDROID: orElse(process.env.EXPO_PUBLIC_ADJUST_API_KEY_ANDROID),
  /** The tracking link in what people share: the attribution service counts who comes by it. */
  SHARE_URL: orElse(process.env.EXPO_PUBLIC_SHARE_URL, 'https://trivelon.example/get'),
  FACEBOOK_APP_ID: orElse(process.env.EXPO_PUBLIC_FACEBOOK_APP_ID),
  ONESIGNAL_API_KEY: orElse(process.env.EXPO_PUBLIC_ONESIGNAL_API_KEY),

  /** The sign-in service; unless it is named, the local back end plays it, which takes any key. */
  SUPABASE_URL: orElse(process.env.EXPO_PUBLIC_SUPABASE_URL, SERVER_ORIGIN),
  SUPABASE_PUBLISHABLE_KEY: orElse(
    process.env.EXPO_PUBLIC_SUPABASE_PUBLISHABLE_KEY,
    process.env.EXPO_PUBLIC_SUPABASE_URL ? '' : 'any-key',
  ),

  GOOGLE_CLIENT_ID_IOS: orElse(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS),
  /** Google answers it only with "Custom URI scheme" switched on in the client's settings there. */
  GOOGLE_CLIENT_ID_ANDROID: orElse(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_ANDROID),
  GOOGLE_CLIENT_ID_WEB: orElse(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB),

  /**
   * Values that stand for remote ones where Firebase isn't set up, as JSON. Meal plans are an
   * experiment: without a word from here nobody would see them.
   */
  REMOTE_CONFIG: orElse(
    process.env.EXPO_PUBLIC_REMOTE_CONFIG,
    JSON.stringify({ trv_remote_exps: JSON.stringify({ '[41] Meal Plan': 'Test1_Meal_Plan' }) }),
  ),

  /** Where people write for help, and the mail page that opens for who has no mail app. */
  SUPPORT_EMAIL: orElse(process.env.EXPO_PUBLIC_SUPPORT_EMAIL, 'support@trivelon.example'),
  WEB_MAIL_URL: orElse(process.env.EXPO_PUBLIC_WEB_MAIL_URL, 'https://mail.google.com/mail/'),

  /** Pages of the maker's, and where the advice on food comes from. */
  TERMS_URL: orElse(process.env.EXPO_PUBLIC_TERMS_URL, 'https://trivelon.example/terms'),
  PRIVACY_URL: orElse(process.env.EXPO_PUBLIC_PRIVACY_URL, 'https://trivelon.example/privacy'),
  WHO_DIET_URL: orElse(
    process.env.EXPO_PUBLIC_WHO_DIET_URL,
    'https://www.who.int/news-room/fact-sheets/detail/healthy-diet',
  ),
  CDC_DIET_URL: orElse(process.env.EXPO_PUBLIC_CDC_DIET_URL, 'https://www.cdc.gov/pcd/'),

  /** Where the folder with the films of the yoga courses lies, and where it lies a second time. */
  YOGA_MEDIA_URL: orElse(process.env.EXPO_PUBLIC_YOGA_MEDIA_URL, `${SERVER_ORIGIN}/`),
  YOGA_ALT_MEDIA_URL: orElse(process.env.EXPO_PUBLIC_YOGA_ALT_MEDIA_URL, `${SERVER_ORIGIN}/`),

  /** The app's number in the App Store. */
  IOS_APP_STORE_ID: orElse(process.env.EXPO_PUBLIC_IOS_APP_STORE_ID),

  /** Unlocks the developers' tools in a store build. Without it they stay locked there. */
  DEV_PASSWORD: orElse(process.env.EXPO_PUBLIC_DEV_PASSWORD),
  /** The hidden taps that ask for it: target:taps. */
  DEV_PASSWORD_SEQUENCE: orElse(process.env.EXPO_PUBLIC_DEV_PASSWORD_SEQUENCE, '2:4 1:2 0:4'),
};
