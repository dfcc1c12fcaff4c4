import { settings } from '@/platform/settings';

/** Signing in needs both build settings. */
export const isSignInAvailable = !!settings.SUPABASE_URL && !!settings.SUPABASE_PUBLISHABLE_KEY;
