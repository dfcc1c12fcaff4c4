/*
 * Converts the auth client's user to the flat shape kept in Redux, with null, false or an empty
 * list for missing values.
 */
import { type AuthUser } from '@/framework/redux/auth';
import { type User } from '@/platform/signIn/authClient';

/**
 * Trims the text and turns blank or non-string values into null: ' Ann ' becomes 'Ann'.
 */
const textOrNull = (value: unknown) => (typeof value === 'string' && value.trim()) || null;

export function mapAuthUser(user: User): AuthUser {
  const profile: Record<string, unknown> = user.user_metadata ?? {};
  // The cast guarantees nothing about the values, so their types are checked below.
  const { provider, providers } = (user.app_metadata ?? {}) as Record<string, unknown>;
  return {
    id: user.id,
    email: textOrNull(user.email),
    displayName: textOrNull(profile.full_name),
    avatarUrl: textOrNull(profile.picture),
    phone: textOrNull(user.phone),
    isAnonymous: user.is_anonymous ?? false,
    role: user.role ?? null,
    provider: typeof provider === 'string' ? provider : null,
    providers: Array.isArray(providers) ? providers.filter(name => typeof name === 'string') : [],
    lastSignInAt: user.last_sign_in_at ?? null,
    emailConfirmedAt: user.email_confirmed_at ?? null,
  };
}
