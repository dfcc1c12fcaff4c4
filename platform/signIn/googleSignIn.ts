import { applicationId } from 'expo-application';
import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';
import { openGooglePage } from './googlePage';
import { createSecret } from '@/platform/random/nonce';
import { isIOS } from '@/platform/os';
import { settings } from '@/platform/settings';
import { type GoogleLoginOptions } from './socialSignIn.types';

const TOKEN_ENDPOINT = 'https://oauth2.googleapis.com/token';

const clientId = isIOS() ? settings.GOOGLE_CLIENT_ID_IOS : settings.GOOGLE_CLIENT_ID_ANDROID;

export const isGoogleSignInAvailable = clientId !== '';

/** PKCE: another app that intercepts the redirect can't use the code without the verifier. */
async function createCodeChallenge(verifier: string): Promise<string> {
  const encoding = CryptoEncoding.BASE64;
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, { encoding });
  return digest.replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '');
}

/** Resolves to the identity token of the Google account. */
export async function signInWithGoogle(options: GoogleLoginOptions): Promise<string | undefined> {
  if (!clientId) throw new Error('Google Sign In is not configured in this build');

  const verifier = createSecret();
  const redirectUri = `${applicationId}:/oauthredirect`;
  const params = await openGooglePage(options, redirectUri, {
    client_id: clientId,
    response_type: 'code',
    code_challenge: await createCodeChallenge(verifier),
    code_challenge_method: 'S256',
  });

  const response = await fetch(TOKEN_ENDPOINT, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({
      client_id: clientId,
      code: params.get('code') ?? '',
      code_verifier: verifier,
      grant_type: 'authorization_code',
      redirect_uri: redirectUri,
    }).toString(),
  });
  if (!response.ok) throw new Error(`Google Sign In failed with status ${response.status}`);
  return ((await response.json()) as { id_token?: string }).id_token;
}
