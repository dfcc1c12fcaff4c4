import { redact, redactFields } from './redact';

export type ErrorSeverity = 'error' | 'warning';

/** Sections of further facts about a failure, each a record. */
export type ErrorDetails = Record<string, Record<string, unknown>>;

export type ErrorReport = {
  id: number;
  time: number;
  severity: ErrorSeverity;
  name: string;
  message: string;
  /** Where the person was. */
  screen: string;
  stack?: string;
  details?: ErrorDetails;
};

const KEPT = 100;

let reports: readonly ErrorReport[] = [];
let lastId = 0;
let screen = '';
const listeners = new Set<() => void>();

/** This run's failures, newest first. Both functions fit `useSyncExternalStore`. */
export const errorReports = {
  getAll: () => reports,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

function textOf(error: unknown): string {
  if (typeof error === 'string') return error;
  const message = (error as { message?: unknown } | null | undefined)?.message;
  if (typeof message === 'string') return message;
  try {
    return JSON.stringify(error) ?? String(error);
  } catch {
    return String(error);
  }
}

/** Names the screen whose failures are reported from now on. */
export function noteErrorScreen(name: string) {
  screen = name;
}

/** Writes a failure down, in the list and on the console, without any secret that it names. */
export function recordError(
  error: unknown,
  severity: ErrorSeverity,
  details?: ErrorDetails,
): ErrorReport {
  const { name, stack } = error instanceof Error ? error : { name: 'Error', stack: undefined };
  const report: ErrorReport = {
    id: ++lastId,
    time: Date.now(),
    severity,
    name,
    message: redact(textOf(error)),
    screen,
    stack: stack && redact(stack),
    details: details && (redactFields(details) as ErrorDetails),
  };
  reports = [report, ...reports].slice(0, KEPT);
  listeners.forEach(listener => listener());

  console.warn(`[${severity}] ${report.message}`, report.stack ?? '');
  return report;
}
