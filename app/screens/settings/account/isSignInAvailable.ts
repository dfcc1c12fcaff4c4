import { settings } from '@/platform/settings';

/** Without the service's keys nobody can sign in. */
export const isSignInAvailable = !!settings.SUPABASE_URL && !!settings.SUPABASE_PUBLISHABLE_KEY;
