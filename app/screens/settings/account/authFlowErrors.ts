/*
 * Sorts errors from the sign-in requests into accountNotFound, invalidCode or generic, and turns
 * that kind into a translation key. The stage matters because the same error can mean different
 * things: a 403 counts as a wrong code only in the verify stage. Generic errors get their text
 * from getErrorTextKey instead.
 */
import { getAuthErrorMetadata } from '@/framework/auth/authErrors';
import { reportError } from '@/platform/errors/errors';
import { getErrorTextKey } from '@/app/state/getErrorTextKey';
import { Web2AppProfileNotFoundError } from './Web2AppApi';

/** Requesting a code by email, verifying it, or signing in without a code. */
export type AuthStage = 'otp' | 'verify' | 'profile';

const INVALID_CODE_ERRORS = ['invalid_credentials', 'otp_expired', 'reauthentication_not_valid'];
const INVALID_CODE_PATTERN = /invalid otp|token has expired|token is invalid/;
const NO_ACCOUNT_PATTERN = /user not found|signups not allowed/;

export function getAuthFlowErrorKind(error: unknown, stage: AuthStage) {
  const { errorCode, errorName, errorMessage, errorStatus } = getAuthErrorMetadata(error);
  const code = typeof errorCode === 'string' ? errorCode : '';
  // Lowercase, because both patterns contain only lowercase text and have no i flag.
  const summary = `${code} ${errorName ?? ''} ${errorMessage}`.toLowerCase();
  const isUnknownAccount =
    error instanceof Web2AppProfileNotFoundError || code === 'user_not_found';
  const isSignupRefused = code === 'signup_disabled' && summary.includes('otp');
  const isInvalidCode =
    INVALID_CODE_ERRORS.includes(code) || INVALID_CODE_PATTERN.test(summary) || errorStatus === 403;

  // Checked before the stage, so user_not_found with status 403 gives accountNotFound even while
  // verifying a code.
  if (isUnknownAccount) return 'accountNotFound';
  if (stage === 'otp' && (NO_ACCOUNT_PATTERN.test(summary) || isSignupRefused)) {
    return 'accountNotFound';
  }
  // An expired code reported in the otp or profile stage ends up as generic.
  return stage === 'verify' && isInvalidCode ? 'invalidCode' : 'generic';
}

export function getAuthErrorTextKey(error: unknown, stage: AuthStage) {
  const kind = getAuthFlowErrorKind(error, stage);
  return kind === 'generic' ? getErrorTextKey(error) : (`auth.${kind}` as const);
}

/** Sends the error to error tracking, without a message for the user. */
export function notifyUnexpectedAuthError(error: unknown, context: string) {
  reportError(error instanceof Error ? error : new Error(`${context}: ${String(error)}`));
}
