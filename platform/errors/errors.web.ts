import { type ErrorDetails, type ErrorSeverity, logError } from './logError';

export function reportError(
  error: unknown,
  severity: ErrorSeverity = 'error',
  details?: ErrorDetails,
): void {
  logError(error, severity, details);
}

// The browser version has no error reporter.
export const setErrorScreen: (name: string) => void = () => {};
export const setErrorUser: (id: string) => void = () => {};
