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
 * Answers that the test accounts gave on the website, by the part of the address before
 * `@example.com`. The app rejects accounts without answers. New users can't sign up.
 */
const TEST_ACCOUNTS = {
  ada: ALL_ANSWERS,
  ben: { achieve: 'Build Muscle', gender: 'Male', units: 'Metric (m, kg)', height: 183 },
  cleo: undefined,
  // The app asks her for the goal and the speed.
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
answered some, or cleo@example.com, who has answered none, so that the app rejects her.
Codes are printed here.`;
export const INSTALL_LINK_HELP =
  'On a phone, the link trivelon://web2app/install?install_token=ada signs Ada in, once.';

const CODE_LIFETIME_MS = 3_600_000;
const CODE_INTERVAL_S = 60;
const SESSION_LIFETIME_S = 3600;

const toBase64 = value => Buffer.from(JSON.stringify(value)).toString('base64url');
const createSecret = () => randomBytes(24).toString('base64url');
const nowInSeconds = () => Math.round(Date.now() / 1000);

/**
 * In-memory accounts, sign-in codes and sessions. With a tag, `ada+2@example.com` is a separate
 * account with the answers of `ada`.
 */
export function createAccounts() {
  const deleted = new Set();
  const profiles = new Map();
  const signInCodes = new Map();
  const openedInstallLinks = new Set();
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
      /** Row of the table `web2app_users`, which has the users of the website. */
      web2appUser: answers && {
        id,
        email,
        funnel_data: answers,
        web2wave_user_id: `funnel-${name}`,
      },
    };
  }

  function startSession(email) {
    const exp = nowInSeconds() + SESSION_LIFETIME_S;
    const session = {
      access_token: `${toBase64({ alg: 'HS256', typ: 'JWT' })}.${toBase64({ exp, email })}.${createSecret()}`,
      refresh_token: createSecret(),
      token_type: 'bearer',
      expires_in: SESSION_LIFETIME_S,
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
      const secondsLeft =
        CODE_INTERVAL_S - Math.floor((Date.now() - (signInCodes.get(email)?.sentAt ?? 0)) / 1000);
      if (secondsLeft > 0) return secondsLeft;
      const code = String(randomInt(1e6)).padStart(6, '0');
      signInCodes.set(email, { code, sentAt: Date.now() });
      console.log(`Sign-in code for ${email}: ${code}`);
      return 0;
    },
    verifyCode(email, code) {
      const sentCode = signInCodes.get(email);
      if (!sentCode || sentCode.isUsed || sentCode.code !== code || !find(email)) return undefined;
      if (Date.now() - sentCode.sentAt > CODE_LIFETIME_MS) return undefined;
      sentCode.isUsed = true;
      return startSession(email);
    },
    /**
     * Signs in users who follow the link from the website. Its token is the name of a test account,
     * with an optional tag as in `ada-2`, and works once.
     */
    redeemInstallToken(installToken) {
      const email = `${String(installToken).replace('-', '+')}@example.com`;
      if (openedInstallLinks.has(email) || !find(email)) return undefined;
      openedInstallLinks.add(email);
      return startSession(email);
    },
    refresh(refreshToken) {
      const session = sessions.find(({ refresh_token }) => refresh_token === refreshToken);
      if (!session || !find(session.email)) return undefined;
      sessions = sessions.filter(other => other !== session);
      return startSession(session.email);
    },
    signOut(token, isGlobal) {
      const email = sessions.find(({ access_token }) => access_token === token)?.email;
      sessions = sessions.filter(session =>
        isGlobal ? session.email !== email : session.access_token !== token,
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
