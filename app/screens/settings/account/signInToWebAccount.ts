import { type Session } from '@/platform/signIn/authClient';
import { type FunnelAnswers } from './validateFunnelAnswers';
import { fetchWeb2AppAccount, fetchWeb2AppProfile, saveWeb2WaveUserId } from './Web2AppApi';

/** One of the ways in, which lets the new session be checked first. */
export type SignIn = <Account>(check: (session: Session) => Promise<Account>) => Promise<Account>;

/** Lets in who has come from the web funnel. Whoever is to go on with the questions gets the answers. */
export async function signInToWebAccount(
  signIn: SignIn,
  source?: 'settings',
): Promise<FunnelAnswers | undefined> {
  if (source === 'settings') {
    saveWeb2WaveUserId(await signIn(fetchWeb2AppAccount));
    return undefined;
  }
  const profile = await signIn(fetchWeb2AppProfile);
  saveWeb2WaveUserId(profile);
  return profile.initialData;
}
