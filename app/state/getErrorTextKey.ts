import { isNetworkLikeAuthError } from '@/framework/auth/authErrors';

/** For requests of any kind: these texts don't mention signing in. */
export const getErrorTextKey = (error: unknown) =>
  isNetworkLikeAuthError(error) ? 'auth.connectionError' : 'auth.genericError';

export type ErrorTextKey = ReturnType<typeof getErrorTextKey>;
