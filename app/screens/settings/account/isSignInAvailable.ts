/*
 * True only if both settings are present and not empty.
 */
import { settings } from '@/platform/settings';

export const isSignInAvailable = !!settings.SUPABASE_URL && !!settings.SUPABASE_PUBLISHABLE_KEY;
