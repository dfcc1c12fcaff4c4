import { getBearerToken, readJson, sendJson } from './http.mjs';

const EXCHANGE_PATH = '/functions/v1/web2app-install-token-exchange';

const errorResponse = (status, error_code, msg) => [status, { code: status, error_code, msg }];
const NO_SESSION = errorResponse(
  403,
  'session_not_found',
  'Session from session_id claim does not exist',
);
const NO_USER = errorResponse(403, 'user_not_found', 'User from sub claim in JWT does not exist');

const createRoutes = accounts => ({
  'POST /auth/v1/otp'({ email }) {
    if (!accounts.find(email)) {
      return errorResponse(422, 'otp_disabled', 'Signups not allowed for otp');
    }
    const secondsLeft = accounts.sendCode(email);
    const message = `For security purposes, you can only request this after ${secondsLeft} seconds.`;
    return secondsLeft > 0 ? errorResponse(429, 'over_email_send_rate_limit', message) : [200, {}];
  },
  'POST /auth/v1/verify'({ email, token }) {
    const session = accounts.verifyCode(email, token);
    return session
      ? [200, session]
      : errorResponse(403, 'otp_expired', 'Token has expired or is invalid');
  },
  'POST /auth/v1/token'({ refresh_token: token }) {
    const session = token && accounts.refresh(token);
    return session
      ? [200, session]
      : errorResponse(
          400,
          'refresh_token_not_found',
          'Invalid Refresh Token: Refresh Token Not Found',
        );
  },
  'GET /auth/v1/user'(_, { account }) {
    if (account === undefined) return NO_SESSION;
    return account ? [200, account.user] : NO_USER;
  },
  'PUT /auth/v1/user'({ data }, { account }) {
    if (!account) return NO_SESSION;
    accounts.changeProfile(account.user.email, data);
    return [200, accounts.find(account.user.email).user];
  },
  'POST /auth/v1/logout'(_, { account, token, query }) {
    if (account === undefined) return NO_SESSION;
    accounts.signOut(token, query.get('scope') !== 'local');
    return [204];
  },
  'GET /rest/v1/web2app_users'(_, { account, query }) {
    if (!account) return [401, { message: 'JWT expired' }];
    const isOwn = query.get('id') === `eq.${account.user.id}`;
    return [200, isOwn && account.web2appUser ? [account.web2appUser] : []];
  },
  [`POST ${EXCHANGE_PATH}`]({ installToken }) {
    const session = accounts.redeemInstallToken(installToken);
    return session ? [200, { session }] : [400, { error: 'Install token is invalid or was used' }];
  },
});

/**
 * Mocks the sign-in service with test accounts, and returns false for other paths. It sends no
 * CORS headers, so pages of other sites can't read its responses.
 */
export function createSignInApi(accounts) {
  const routes = createRoutes(accounts);

  async function respond(req, res, handler) {
    const token = getBearerToken(req);
    const query = new URL(req.url, 'http://localhost').searchParams;
    const body = req.method === 'GET' ? {} : ((await readJson(req)) ?? {});
    const [status, value] = handler(body, { account: accounts.findByToken(token), token, query });
    if (value) sendJson(res, status, value);
    else res.writeHead(status).end();
    return true;
  }

  return (req, res) => {
    const name = `${req.method} ${req.url.split('?')[0]}`;
    return Object.hasOwn(routes, name) && respond(req, res, routes[name]);
  };
}
