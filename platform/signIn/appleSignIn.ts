import * as Apple from 'expo-apple-authentication';
import { type AppleLogin, SignInCancelledError } from './socialSignIn.types';

export const isAppleSignInAvailable = (): Promise<boolean> => Apple.isAvailableAsync();

/** Signs in with the device's Apple account. The identity token will contain the nonce. */
export async function signInWithApple(nonce: string): Promise<AppleLogin> {
  const { FULL_NAME, EMAIL } = Apple.AppleAuthenticationScope;
  try {
    const credential = await Apple.signInAsync({ requestedScopes: [FULL_NAME, EMAIL], nonce });
    return {
      identityToken: credential.identityToken,
      email: credential.email,
      givenName: credential.fullName?.givenName,
      familyName: credential.fullName?.familyName,
    };
  } catch (error) {
    const isCancelled = (error as { code?: string }).code === 'ERR_REQUEST_CANCELED';
    throw isCancelled ? new SignInCancelledError() : error;
  }
}
