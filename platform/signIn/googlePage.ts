import { createSecret } from '@/platform/random/nonce';
import { type GoogleLoginOptions, SignInCancelledError } from './socialSignIn.types';

const SIGN_IN_PAGE = 'https://accounts.google.com/o/oauth2/v2/auth';

/** Opens Google's sign-in page, and resolves to the parameters of its redirect. */
export async function openGooglePage(
  { scopes = [], loginHint, forceAccountPicker, nonce }: GoogleLoginOptions,
  redirectUri: string,
  request: Record<string, string>,
): Promise<URLSearchParams> {
  const state = createSecret();
  const query = new URLSearchParams({
    redirect_uri: redirectUri,
    scope: [...new Set(['openid', 'email', 'profile', ...scopes])].join(' '),
    nonce,
    state,
    ...(loginHint && { login_hint: loginHint }),
    ...(forceAccountPicker && { prompt: 'select_account' }),
    ...request,
  });

  const { openAuthSessionAsync } = await import('expo-web-browser');
  const result = await openAuthSessionAsync(`${SIGN_IN_PAGE}?${query}`, redirectUri);
  if (result.type !== 'success' || !('url' in result)) throw new SignInCancelledError();

  const params = new URLSearchParams(/[?#](.*)$/.exec(result.url)?.[1]);
  if (params.get('error') === 'access_denied') throw new SignInCancelledError();
  if (params.get('state') !== state) throw new Error('Google answered another sign-in');
  return params;
}
