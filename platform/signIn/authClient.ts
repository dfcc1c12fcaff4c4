import { GoTrueClient, type Session } from '@supabase/auth-js';
import { withTimeout } from '@/platform/withTimeout';
import { authStorage } from './authStorage';

export { type GoTrueClient, type Session, type User } from '@supabase/auth-js';

interface AuthClientSettings {
  supabaseUrl: string;
  supabaseAnonKey: string;
  /** Storage key of the session. Without it, the session isn't persisted. */
  storageKey?: string;
  autoRefreshToken?: boolean;
}

/** Timeout for requests that users shouldn't have to wait for. */
export const SHORT_TIMEOUT_MS = 5_000;
export const LONG_TIMEOUT_MS = 30_000;

const SHORT_REQUESTS = /\/logout\?|grant_type=refresh_token/;

let ephemeralClientCount = 0;

export function createAuthClient({
  supabaseUrl,
  supabaseAnonKey,
  storageKey,
  autoRefreshToken = false,
}: AuthClientSettings): GoTrueClient {
  return new GoTrueClient({
    url: `${supabaseUrl.replace(/\/+$/, '')}/auth/v1`,
    headers: { apikey: supabaseAnonKey, Authorization: `Bearer ${supabaseAnonKey}` },
    fetch: (address, init) => {
      const isShort = SHORT_REQUESTS.test(String(address));
      return withTimeout(isShort ? SHORT_TIMEOUT_MS : LONG_TIMEOUT_MS, fetch(address, init));
    },
    autoRefreshToken,
    persistSession: !!storageKey,
    // Unique, since browsers log a warning about several clients with the same key.
    storageKey: storageKey ?? `visitor-${++ephemeralClientCount}`,
    storage: authStorage,
    detectSessionInUrl: false,
    skipAutoInitialize: !storageKey,
  });
}

/** Reads the session without a network request. */
export async function readStoredSession(storageKey: string): Promise<Session | undefined> {
  const stored = await authStorage.getItem(storageKey);
  return stored ? (JSON.parse(stored) as Session) : undefined;
}

/** The client reads its session from storage whenever it needs it. */
export const storeSession = (storageKey: string, session: Session) =>
  authStorage.setItem(storageKey, JSON.stringify(session));

export const deleteSession = (storageKey: string) => authStorage.removeItem(storageKey);
