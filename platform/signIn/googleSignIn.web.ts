import { openGooglePage } from './googlePage';
import { settings } from '@/platform/settings';
import { type GoogleLoginOptions } from './socialSignIn.types';

const clientId = settings.GOOGLE_CLIENT_ID_WEB;

export const isGoogleSignInAvailable = clientId !== '';

// Google sends its window back to this page, which hands the answer to the one that asked.
if (globalThis.location?.hash.includes('id_token=')) {
  void import('expo-web-browser').then(browser => browser.maybeCompleteAuthSession());
}

/** Signs in with a Google account, and gives its identity token. */
export async function signInWithGoogle(options: GoogleLoginOptions): Promise<string | undefined> {
  if (!clientId) throw new Error('Google Sign In is not configured in this build');

  const answer = await openGooglePage(options, `${location.origin}/`, {
    client_id: clientId,
    response_type: 'id_token',
  });
  return answer.get('id_token') ?? undefined;
}
