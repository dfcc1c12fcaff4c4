import { redact, redactFields } from './redact';

export type ErrorSeverity = 'error' | 'warning';

/** Additional metadata, grouped by section. */
export type ErrorDetails = Record<string, Record<string, unknown>>;

function getErrorText(error: unknown): string {
  if (typeof error === 'string') return error;
  const message = (error as { message?: unknown } | null | undefined)?.message;
  if (typeof message === 'string') return message;
  try {
    return JSON.stringify(error) ?? String(error);
  } catch {
    return String(error);
  }
}

/** Logs an error to the console and returns its message and details with secrets redacted. */
export function logError(error: unknown, severity: ErrorSeverity, details: ErrorDetails = {}) {
  const message = redact(getErrorText(error));
  const stack = error instanceof Error && error.stack ? redact(error.stack) : '';
  console.warn(`[${severity}] ${message}`, stack);
  return { message, details: redactFields(details) as ErrorDetails };
}
