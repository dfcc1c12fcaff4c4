import { SERVER_ORIGIN } from './serverOrigin';

const withDefault = (value: string | undefined, fallback = '') => value?.trim() || fallback;

/**
 * Build settings from environment variables or an `.env` file. The bundler only replaces variables
 * that are written out. Services without a key are disabled.
 */
export const settings = {
  IS_TESTING_OR_DEV_VERSION: process.env.EXPO_PUBLIC_IS_TESTING_OR_DEV_VERSION === 'true',

  /** Base URL of the recognition and account API, to which the endpoint's name is added. */
  DOVU_API_BASE_URL: withDefault(
    process.env.EXPO_PUBLIC_DOVU_API_BASE_URL,
    `${SERVER_ORIGIN}/dovu/api/v1/`,
  ),
  DOVU_API_KEY: withDefault(process.env.EXPO_PUBLIC_DOVU_API_KEY),
  /** Only for deleting accounts. */
  KERNO_API_KEY: withDefault(process.env.EXPO_PUBLIC_KERNO_API_KEY),

  QV_POSTHOG_KEY: withDefault(process.env.EXPO_PUBLIC_QV_POSTHOG_KEY),
  POSTHOG_HOST: withDefault(process.env.EXPO_PUBLIC_POSTHOG_HOST),
  BUGSNAG_API_KEY: withDefault(process.env.EXPO_PUBLIC_BUGSNAG_API_KEY),
  ADJUST_API_KEY_IOS: withDefault(process.env.EXPO_PUBLIC_ADJUST_API_KEY_IOS),
  ADJUST_API_KEY_ANDROID: withDefault(process.env.EXPO_PUBLIC_ADJUST_API_KEY_ANDROID),
  /** Link in shared messages. The attribution service counts the installs that it leads to. */
  SHARE_URL: withDefault(process.env.EXPO_PUBLIC_SHARE_URL, 'https://trivelon.example/get'),
  FACEBOOK_APP_ID: withDefault(process.env.EXPO_PUBLIC_FACEBOOK_APP_ID),
  ONESIGNAL_API_KEY: withDefault(process.env.EXPO_PUBLIC_ONESIGNAL_API_KEY),

  /** Authentication service. By default, the local back end simulates it and accepts any key. */
  SUPABASE_URL: withDefault(process.env.EXPO_PUBLIC_SUPABASE_URL, SERVER_ORIGIN),
  SUPABASE_PUBLISHABLE_KEY: withDefault(
    process.env.EXPO_PUBLIC_SUPABASE_PUBLISHABLE_KEY,
    process.env.EXPO_PUBLIC_SUPABASE_URL ? '' : 'any-key',
  ),

  GOOGLE_CLIENT_ID_IOS: withDefault(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS),
  /** Requires "Custom URI scheme" to be enabled in the client's settings at Google. */
  GOOGLE_CLIENT_ID_ANDROID: withDefault(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_ANDROID),
  GOOGLE_CLIENT_ID_WEB: withDefault(process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB),

  /** Remote config for builds without Firebase. Enables the meal plan experiment by default. */
  REMOTE_CONFIG: withDefault(
    process.env.EXPO_PUBLIC_REMOTE_CONFIG,
    JSON.stringify({ trv_remote_exps: JSON.stringify({ '[41] Meal Plan': 'Test1_Meal_Plan' }) }),
  ),

  /** Support address, and the webmail page for users without a mail app. */
  SUPPORT_EMAIL: withDefault(process.env.EXPO_PUBLIC_SUPPORT_EMAIL, 'support@trivelon.example'),
  WEB_MAIL_URL: withDefault(process.env.EXPO_PUBLIC_WEB_MAIL_URL, 'https://mail.google.com/mail/'),

  /** Legal pages, and the sources of the nutrition advice. */
  TERMS_URL: withDefault(process.env.EXPO_PUBLIC_TERMS_URL, 'https://trivelon.example/terms'),
  PRIVACY_URL: withDefault(process.env.EXPO_PUBLIC_PRIVACY_URL, 'https://trivelon.example/privacy'),
  WHO_DIET_URL: withDefault(
    process.env.EXPO_PUBLIC_WHO_DIET_URL,
    'https://www.who.int/news-room/fact-sheets/detail/healthy-diet',
  ),
  CDC_DIET_URL: withDefault(process.env.EXPO_PUBLIC_CDC_DIET_URL, 'https://www.cdc.gov/pcd/'),

  /** Base URL of the yoga videos, and of a mirror. */
  YOGA_MEDIA_URL: withDefault(process.env.EXPO_PUBLIC_YOGA_MEDIA_URL, `${SERVER_ORIGIN}/`),
  YOGA_ALT_MEDIA_URL: withDefault(process.env.EXPO_PUBLIC_YOGA_ALT_MEDIA_URL, `${SERVER_ORIGIN}/`),

  IOS_APP_STORE_ID: withDefault(process.env.EXPO_PUBLIC_IOS_APP_STORE_ID),

  /** Unlocks the developer menu in store builds. If it is empty, the menu stays locked. */
  DEV_PASSWORD: withDefault(process.env.EXPO_PUBLIC_DEV_PASSWORD),
  /** Taps that open the password prompt, as `target:taps`: see `Settings` and `SecretButtons`. */
  DEV_PASSWORD_SEQUENCE: withDefault(process.env.EXPO_PUBLIC_DEV_PASSWORD_SEQUENCE, '2:4 1:2 0:4'),
};
