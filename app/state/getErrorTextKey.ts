import { getAuthErrorMetadata, isNetworkLikeAuthError } from '@/framework/auth/authErrors';

/** For requests of any kind: these texts don't mention signing in. */
export const getErrorTextKey = (error: unknown) =>
  // Supabase gives server errors the same name as connection errors, but with a status.
  isNetworkLikeAuthError(error) && !getAuthErrorMetadata(error).errorStatus
    ? 'auth.connectionError'
    : 'auth.genericError';

export type ErrorTextKey = ReturnType<typeof getErrorTextKey>;
