import { isNetworkLikeAuthError } from '@/framework/auth/authErrors';

export const getErrorTextKey = (error: unknown) =>
  isNetworkLikeAuthError(error) ? 'auth.connectionError' : 'auth.genericError';

export type ErrorTextKey = ReturnType<typeof getErrorTextKey>;
