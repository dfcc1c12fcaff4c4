import { isNetworkLikeAuthError } from '@/framework/auth/authErrors';

/** Returns the translation key of the message for a failed request. */
export const getErrorTextKey = (error: unknown) =>
  isNetworkLikeAuthError(error) ? 'auth.connectionError' : 'auth.genericError';

export type ErrorTextKey = ReturnType<typeof getErrorTextKey>;
