import { type Session } from '@/platform/signIn/authClient';
import { type FunnelAnswers } from './validateFunnelAnswers';
import { fetchWeb2AppAccount, fetchWeb2AppProfile, saveWeb2WaveUserId } from './Web2AppApi';

/** A sign-in method. It fails if `validateSession` does, and otherwise returns its result. */
export type SignIn = <Account>(
  validateSession: (session: Session) => Promise<Account>,
) => Promise<Account>;

/** Returns the answers from the website, which the onboarding needs but the settings don't. */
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
