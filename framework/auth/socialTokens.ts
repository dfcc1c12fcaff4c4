/*
 * Obtains an identity token from Google or Apple and returns it with the provider's name and the
 * plain nonce. Both flows create a secret, hand its digest to the platform sign-in and throw when
 * no token comes back, so a caller doesn't have to handle an empty one. The Apple flow also
 * returns a profile built from the same login.
 */
import { isAppleSignInAvailable, signInWithApple } from '@/platform/signIn/appleSignIn';
import { signInWithGoogle } from '@/platform/signIn/googleSignIn';
import { createSecret, digest } from '@/platform/random/nonce';
import { isIOS } from '@/platform/os';
import { type AppleLogin } from '@/platform/signIn/socialSignIn.types';

export interface GoogleOptions {
  /** Separated by commas or spaces. */
  scopes?: string;
  loginHint?: string;
  forceAccountPicker?: boolean;
}

export function getGoogleScopes(text = ''): string[] | undefined {
  // " email, profile " splits into "", "email", "profile" and "", and the filter drops the empty
  // ends. Blank text leaves nothing, which becomes undefined rather than an empty list.
  const scopes = text.split(/[\s,]+/).filter(Boolean);
  return scopes.length > 0 ? scopes : undefined;
}

/** The provider only receives the nonce's hash: without the nonce, a stolen token is useless. */
export async function getGoogleToken({ scopes, ...options }: GoogleOptions) {
  const nonce = createSecret();
  const token = await signInWithGoogle({
    ...options,
    scopes: getGoogleScopes(scopes),
    nonce: await digest(nonce),
  });
  if (!token) throw new Error('Google Sign In did not return an idToken');
  return { provider: 'google', token, nonce };
}

export async function getAppleToken() {
  if (!isIOS()) throw new Error('Apple Sign In is not supported on this Android device');
  if (!(await isAppleSignInAvailable())) {
    throw new Error('Apple Sign In is not supported on this iOS version or device');
  }
  const nonce = createSecret();
  const login = await signInWithApple(await digest(nonce));
  const token = login.identityToken;
  if (!token) throw new Error('Apple Sign In did not return an identity token');
  return { credentials: { provider: 'apple', token, nonce }, profile: getAppleProfile(login) };
}

/** Apple only provides the name and the e-mail address at the first sign-in. */
export function getAppleProfile({ email, givenName, familyName }: AppleLogin) {
  // Spreading undefined or an empty string adds no key, so absent fields are left out. With only
  // the family name "Lee", full_name is "Lee" without a leading space.
  return {
    ...(email && { email }),
    ...(givenName && { given_name: givenName }),
    ...(familyName && { family_name: familyName }),
    ...((givenName || familyName) && {
      full_name: [givenName, familyName].filter(Boolean).join(' '),
    }),
  };
}
