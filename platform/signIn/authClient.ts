import { GoTrueClient, processLock, type Session, type User } from '@supabase/auth-js';
import { sessionStorage } from './sessionStorage';

export { type GoTrueClient, type Session, type User } from '@supabase/auth-js';

export interface AuthClientSettings {
  supabaseUrl: string;
  supabaseAnonKey: string;
  /** Under which the session is stored. */
  storageKey: string;
  autoRefreshToken: boolean;
  persistSession: boolean;
}

export function createAuthClient({
  supabaseUrl,
  supabaseAnonKey,
  ...settings
}: AuthClientSettings): GoTrueClient {
  return new GoTrueClient({
    url: `${supabaseUrl.replace(/\/+$/, '')}/auth/v1`,
    headers: { apikey: supabaseAnonKey, Authorization: `Bearer ${supabaseAnonKey}` },
    ...settings,
    storage: sessionStorage,
    detectSessionInUrl: false,
    lock: processLock,
  });
}

/** The stored session's person, read without the network. */
export async function readStoredUser(storageKey: string): Promise<User | undefined> {
  const stored = await sessionStorage.getItem(storageKey);
  return stored ? (JSON.parse(stored) as Session).user : undefined;
}

/** Signs out on this device alone. The client by itself would ask the service even for that. */
export async function signOutLocally(client: GoTrueClient, storageKey: string) {
  await sessionStorage.removeItem(storageKey);
  return client.signOut({ scope: 'local' });
}
