export interface GoogleLoginOptions {
  scopes?: string[];
  /** An e-mail address to start with. */
  loginHint?: string;
  /** Asks for the account even when only one is known. */
  forceAccountPicker?: boolean;
  /** Comes back inside the token, which so can't be used a second time. */
  nonce: string;
}

export interface AppleLogin {
  identityToken: string | null;
  email: string | null;
  givenName?: string | null;
  familyName?: string | null;
}

/** Callers know a cancelled sign-in by exactly this message. */
export class SignInCancelledError extends Error {
  readonly code = 'cancelled';
  constructor() {
    super('cancelled');
  }
}
