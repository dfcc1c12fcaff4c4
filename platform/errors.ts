export type ErrorSeverity = 'error' | 'warning';

/** Hands a failure to the error reporter; never throws. */
export function reportError(error: unknown, severity: ErrorSeverity = 'error') {
  console.warn(`[${severity}]`, error);
}
