import { type AppleLogin } from './socialSignIn.types';

export const isAppleSignInAvailable = async (): Promise<boolean> => false;

export const signInWithApple: (nonce: string) => Promise<AppleLogin> = async () => {
  throw new Error('Apple Sign In is not available in a browser');
};
