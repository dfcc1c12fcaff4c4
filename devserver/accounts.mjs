import { createHash, randomBytes, randomInt } from 'node:crypto';

const ALL_ANSWERS = {
  achieve: 'lose weight',
  birthYear: 1990,
  gender: 'Female',
  units: 'Metric (m, kg)',
  height: 168,
  weight: 72,
  targetWeight: 64,
  activityLevel: 'Low active',
  workouts: 'Sometimes',
  speed: 0.5,
  dietType: 'Balanced',
  dietaryRestriction: ['None'],
  firstMealTime: '2026-03-01 08:00:00',
  lastMealTime: '2026-03-01 19:00:00',
  weekends: 'No, Id rather not',
  addBurnedCalories: true,
};

/**
 * Test accounts with their onboarding answers, by the part of the address before `@example.com`.
 * New users can't sign up.
 */
const TEST_ACCOUNTS = {
  ada: ALL_ANSWERS,
  ben: { achieve: 'Build Muscle', gender: 'Male', units: 'Metric (m, kg)', height: 183 },
  cleo: undefined,
  /** All answers except goal and speed. */
  dora: {
    ...ALL_ANSWERS,
    achieve: undefined,
    speed: undefined,
    height: 165,
    weight: 60,
    targetWeight: 62,
    activityLevel: 'Active',
    addBurnedCalories: false,
  },
};

export const SIGN_IN_HELP = `To sign in, take ada@example.com, who has answered all questions, ben@example.com, who has
answered some, or cleo@example.com, whom the app doesn't let in. Codes are printed here.`;
/** Only the mobile apps handle this URL scheme. */
export const INSTALL_LINK_HELP =
  'On a phone, the link trivelon://web2app/install?install_token=ada signs Ada in, once.';

const CODE_LASTS_MS = 3_600_000;
const CODE_WAIT_S = 60;
const SESSION_LASTS_S = 3600;

const base64 = value => Buffer.from(JSON.stringify(value)).toString('base64url');
const secret = () => randomBytes(24).toString('base64url');
const nowInSeconds = () => Math.round(Date.now() / 1000);

/**
 * In-memory accounts, sign-in codes and sessions. With a tag, `ada+2@example.com` is a separate
 * account with the answers of `ada`.
 */
export function createAccounts() {
  const deleted = new Set();
  const profiles = new Map();
  const codes = new Map();
  const spentTokens = new Set();
  let sessions = [];

  function find(email) {
    const [, name] = /^([a-z]+)(\+\w+)?@example\.com$/.exec(email) ?? [];
    if (!name || !Object.hasOwn(TEST_ACCOUNTS, name) || deleted.has(email)) return undefined;
    const id = createHash('sha256').update(email).digest('hex').slice(0, 32);
    const answers = TEST_ACCOUNTS[name];
    return {
      user: {
        id,
        email,
        aud: 'authenticated',
        role: 'authenticated',
        app_metadata: { provider: 'email', providers: ['email'] },
        user_metadata: profiles.get(email) ?? {},
      },
      row: answers && { id, email, funnel_data: answers, web2wave_user_id: `funnel-${name}` },
    };
  }

  function startSession(email) {
    const exp = nowInSeconds() + SESSION_LASTS_S;
    const session = {
      access_token: `${base64({ alg: 'HS256', typ: 'JWT' })}.${base64({ exp, email })}.${secret()}`,
      refresh_token: secret(),
      token_type: 'bearer',
      expires_in: SESSION_LASTS_S,
      expires_at: exp,
    };
    sessions.push({ email, ...session });
    return { ...session, user: find(email).user };
  }

  return {
    find,
    /** Returns undefined without a session, and null if its account was deleted. */
    findByToken(token) {
      const session = sessions.find(({ access_token }) => access_token === token);
      return session && (find(session.email) ?? null);
    },
    /** Returns 0, or the seconds until the next code may be sent. */
    sendCode(email) {
      const left = CODE_WAIT_S - Math.floor((Date.now() - (codes.get(email)?.sentAt ?? 0)) / 1000);
      if (left > 0) return left;
      const code = String(randomInt(1e6)).padStart(6, '0');
      codes.set(email, { code, sentAt: Date.now() });
      console.log(`Sign-in code for ${email}: ${code}`);
      return 0;
    },
    verifyCode(email, code) {
      const sent = codes.get(email);
      const isRight = sent?.code === code && Date.now() - sent.sentAt < CODE_LASTS_MS;
      if (!isRight || !find(email)) return undefined;
      codes.set(email, { sentAt: sent.sentAt });
      return startSession(email);
    },
    /** The token is the name of a test account, with an optional tag as in `ada-2`. Each works once. */
    redeemInstallToken(installToken) {
      const email = `${String(installToken).replace('-', '+')}@example.com`;
      if (spentTokens.has(installToken) || !find(email)) return undefined;
      spentTokens.add(installToken);
      return startSession(email);
    },
    refresh(refreshToken) {
      const session = sessions.find(({ refresh_token }) => refresh_token === refreshToken);
      if (!session || !find(session.email)) return undefined;
      sessions = sessions.filter(other => other !== session);
      return startSession(session.email);
    },
    signOut(token, isEverywhere) {
      const email = sessions.find(({ access_token }) => access_token === token)?.email;
      sessions = sessions.filter(session =>
        isEverywhere ? session.email !== email : session.access_token !== token,
      );
    },
    changeProfile(email, changes) {
      profiles.set(email, { ...profiles.get(email), ...changes });
    },
    remove(email) {
      deleted.add(email);
    },
  };
}
