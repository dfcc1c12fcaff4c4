import { isNetworkLikeAuthError } from '@/framework/auth/authErrors';

/** What a person is told of a request that got no answer: the key of a text. */
export const getErrorTextKey = (error: unknown) =>
  isNetworkLikeAuthError(error) ? 'auth.connectionError' : 'auth.genericError';

export type ErrorTextKey = ReturnType<typeof getErrorTextKey>;
