import { Analytics } from '@/framework/analytics/Analytics';
import { PBRedux } from '@/framework/redux/PBRedux';
import { store } from '@/framework/shared';
import {
  type LaunchContext,
  SessionLaunchContext,
  SessionLaunchSource,
} from './SessionLaunchContext';

export enum AnalyticsStartSessionReason {
  cold = 'cold start',
  resume = 'resume after inactivity',
}

const MINUTE = 60_000;
const MIN_INACTIVITY_MS = 15 * MINUTE;
const MAX_INACTIVITY_MS = 30 * 24 * 60 * MINUTE;
/** Returning this soon after a session has started doesn't start another one. */
const START_GUARD_MS = 1000;
/** An older launch context didn't bring the user back. */
const FRESH_CONTEXT_MS = 3000;
/** A pressed notification or a deep link may be reported shortly after the app becomes active. */
const RESUME_DELAY_MS = 1000;

const { Session } = PBRedux.Actions;
const getSession = () => PBRedux.Selectors.Session.getState(store.getState());

let resumeTimer: ReturnType<typeof setTimeout> | undefined;

function cancelResume(): void {
  clearTimeout(resumeTimer);
  resumeTimer = undefined;
}

const inactivitySince = (time: number) =>
  Math.min(Math.max(Date.now() - time, 0), MAX_INACTIVITY_MS);

function startSession(
  reason: AnalyticsStartSessionReason,
  inactivityMs: number | undefined,
  context?: LaunchContext,
): void {
  Analytics.track('Session Start', {
    reason,
    ...(inactivityMs !== undefined && { inactivityMs }),
    launchSource: context?.source ?? SessionLaunchSource.organic,
    ...(context?.payload && { launchPayload: context.payload }),
  });
  store.dispatch(Session.setLastSessionStartedAt(Date.now()));
}

function findFreshContext(): LaunchContext | undefined {
  const context = SessionLaunchContext.peekContext();
  const isFresh = Date.now() - context.timestamp <= FRESH_CONTEXT_MS;
  return context.source !== SessionLaunchSource.organic && isFresh ? context : undefined;
}

async function onColdStartSession(): Promise<void> {
  await SessionLaunchContext.waitForInitialCases();
  const { lastActiveAt, lastSessionStartedAt } = getSession();
  const latest = Math.max(lastActiveAt ?? 0, lastSessionStartedAt ?? 0);
  startSession(
    AnalyticsStartSessionReason.cold,
    latest ? inactivitySince(latest) : undefined,
    SessionLaunchContext.consumeContext(),
  );
}

function onAppForeground(): void {
  const { lastActiveAt, lastSessionStartedAt } = getSession();
  const hasJustStarted =
    lastSessionStartedAt !== null && Math.abs(Date.now() - lastSessionStartedAt) < START_GUARD_MS;
  const inactivityMs = lastActiveAt === null ? 0 : inactivitySince(lastActiveAt);

  cancelResume();
  if (hasJustStarted || inactivityMs < MIN_INACTIVITY_MS) {
    SessionLaunchContext.resetContext();
    return;
  }

  const resume = (context?: LaunchContext) =>
    startSession(AnalyticsStartSessionReason.resume, inactivityMs, context);

  const context = findFreshContext();
  if (context) {
    resume(context);
    return;
  }
  resumeTimer = setTimeout(() => {
    resumeTimer = undefined;
    resume(findFreshContext());
    SessionLaunchContext.resetContext();
  }, RESUME_DELAY_MS);
}

function onLeave(): void {
  store.dispatch(Session.setLastActiveAt(Date.now()));
  cancelResume();
  SessionLaunchContext.resetContext();
}

/** Tracks the start of sessions in analytics, with their launch source. */
export const SessionManager = {
  onColdStartSession,
  onAppForeground,
  onAppBackground: onLeave,
  onAppInactive: onLeave,
};
