/*
 * Connects the app to accounts created in the web funnel, using the Supabase REST and function
 * endpoints. A deep link's install token is exchanged for a session, the session is used to read
 * the account's row, and the row gives the funnel user ID and the questionnaire answers. An
 * existing session can also be used to load the account or the whole profile directly. Both
 * loaders share fetchRow, so an account without a funnel ID is rejected in the same way.
 */
import { Auth } from '@/framework/auth/Auth';
import { LONG_TIMEOUT_MS, type Session } from '@/platform/signIn/authClient';
import { settings } from '@/platform/settings';
import { withTimeout } from '@/platform/withTimeout';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { type FunnelAnswers, getValidatedOnboardingData } from './validateFunnelAnswers';

/** Account of a user who has answered the questionnaire on the website (the web funnel). */
interface Web2AppAccount {
  /** ID in the service that runs the questionnaire. */
  web2waveUserId: string;
}

export interface Web2AppProfile extends Web2AppAccount {
  initialData: FunnelAnswers;
}

/**
 * A row as the server sends it. The answers stay unknown until getValidatedOnboardingData has
 * checked them.
 */
interface FunnelRow {
  funnel_data?: unknown;
  web2wave_user_id?: string | null;
}

type SessionCredentials = Pick<Session, 'access_token' | 'user'>;

/** The account has no data from the web funnel, so it can't be used in the app. */
export class Web2AppProfileNotFoundError extends Error {
  override name = 'Web2AppProfileNotFoundError';

  constructor() {
    super('Web2App profile was not found for this account');
  }
}

function getSupabaseUrlWithPath(path: string) {
  if (!settings.SUPABASE_URL) throw new Error('SUPABASE_URL is not configured');
  return settings.SUPABASE_URL + path;
}

function getSupabasePublishableKey() {
  const key = settings.SUPABASE_PUBLISHABLE_KEY;
  if (!key) throw new Error('SUPABASE_PUBLISHABLE_KEY is not configured');
  return key;
}

/**
 * Loads the session user's own row. The resource word is used just in the error text, so a status
 * of 500 for 'account' reads 'Unable to load Web2App account: 500'.
 */
async function fetchRow(session: SessionCredentials, columns: string, resource: string) {
  // Incomplete credentials are treated like a missing profile, before any request is made.
  if (!session.access_token || !session.user?.id) throw new Web2AppProfileNotFoundError();
  const url = getSupabaseUrlWithPath('/rest/v1/web2app_users');
  const apikey = getSupabasePublishableKey();
  // The 'eq.' prefix is the PostgREST operator for equality, so user 42 becomes the filter
  // id=eq.42.
  const query = new URLSearchParams({ select: columns, id: `eq.${session.user.id}`, limit: '1' });
  const response = await fetch(`${url}?${query}`, {
    headers: { apikey, Authorization: `Bearer ${session.access_token}` },
  });
  if (!response.ok) throw new Error(`Unable to load Web2App ${resource}: ${response.status}`);

  // The endpoint answers with an array. If it is empty, row is undefined and the check below
  // throws the not-found error, as it does for a null or empty ID.
  const [row] = (await response.json()) as FunnelRow[];
  const web2waveUserId = row?.web2wave_user_id;
  if (!web2waveUserId) throw new Web2AppProfileNotFoundError();
  return { web2waveUserId, funnelData: row.funnel_data };
}

export async function fetchWeb2AppAccount(session: SessionCredentials): Promise<Web2AppAccount> {
  const row = fetchRow(session, 'id,web2wave_user_id', 'account');
  const { web2waveUserId } = await withTimeout(LONG_TIMEOUT_MS, row);
  return { web2waveUserId };
}

/**
 * Also asks for the answers and validates them, so callers do not get a profile with raw data.
 */
export async function fetchWeb2AppProfile(session: SessionCredentials): Promise<Web2AppProfile> {
  const row = fetchRow(session, 'id,email,funnel_data,web2wave_user_id', 'profile');
  const { web2waveUserId, funnelData } = await withTimeout(LONG_TIMEOUT_MS, row);
  return { initialData: getValidatedOnboardingData(funnelData), web2waveUserId };
}

export function saveWeb2WaveUserId({ web2waveUserId }: Web2AppAccount) {
  store.dispatch(Actions.UserProperties.update({ web2waveUserId }));
}

async function exchangeToken(installToken: string): Promise<Session> {
  const url = getSupabaseUrlWithPath('/functions/v1/web2app-install-token-exchange');
  const apikey = getSupabasePublishableKey();
  const response = await fetch(url, {
    method: 'POST',
    headers: { apikey, 'Content-Type': 'application/json' },
    body: JSON.stringify({ installToken }),
  });
  // The body is read before the status is checked, because a failed reply can carry its error text
  // there. Without such a text the status is used, as in 'Unable to exchange install token: 410'.
  // A successful status without a session is an error too.
  const reply = (await response.json()) as { session?: Session | null; error?: string | null };
  if (response.ok && reply.session) return reply.session;
  throw new Error(reply.error ?? `Unable to exchange install token: ${response.status}`);
}

/** Signs in with the one-time token of a deep link, and returns the answers from the website. */
export async function exchangeWeb2AppInstallToken(installToken: string): Promise<Web2AppProfile> {
  // Wrapped in a function, so the exchange does not start until Auth.setSession calls it.
  const getTokens = () => withTimeout(LONG_TIMEOUT_MS, exchangeToken(installToken));
  const profile = await Auth.setSession(getTokens, fetchWeb2AppProfile);
  // Comes after setSession has resolved, so a failed exchange or profile request leaves the saved
  // ID unchanged.
  saveWeb2WaveUserId(profile);
  return profile;
}
