export interface GoogleLoginOptions {
  scopes?: string[];
  /** E-mail address to prefill. */
  loginHint?: string;
  /** Shows the account picker even if there is only one account. */
  forceAccountPicker?: boolean;
  /** Included in the token, so that it can't be used a second time. */
  nonce: string;
}

export interface AppleLogin {
  identityToken: string | null;
  email: string | null;
  givenName?: string | null;
  familyName?: string | null;
}

/** Keep the message: `isCancellation` searches for it, and the auth state contains it. */
export class SignInCancelledError extends Error {
  readonly code = 'cancelled';
  constructor() {
    super('cancelled');
  }
}
