import { openGooglePage } from './googlePage';
import { settings } from '@/platform/settings';
import { type GoogleLoginOptions } from './socialSignIn.types';

const clientId = settings.GOOGLE_CLIENT_ID_WEB;

export const isGoogleSignInAvailable = clientId !== '';

// Google redirects its window to this page, which passes the result to the page that opened it.
if (globalThis.location?.hash.includes('state=')) {
  // On wide screens, this page runs in a frame, which has no opener of its own.
  window.opener ??= window.parent.opener;
  void import('expo-web-browser').then(browser => browser.maybeCompleteAuthSession());
}

/** Resolves to the identity token of the Google account. */
export async function signInWithGoogle(options: GoogleLoginOptions): Promise<string | undefined> {
  if (!clientId) throw new Error('Google Sign In is not configured in this build');

  const params = await openGooglePage(options, `${location.origin}/`, {
    client_id: clientId,
    response_type: 'id_token',
  });
  return params.get('id_token') ?? undefined;
}
