import { type ErrorDetails, type ErrorSeverity, logError } from './logError';

export function reportError(
  error: unknown,
  severity: ErrorSeverity = 'error',
  details?: ErrorDetails,
): void {
  logError(error, severity, details);
}

// Failures stay on this browser's console: there is nobody to tell more.
export const setErrorScreen: (name: string) => void = () => {};
export const setErrorUser: (id: string) => void = () => {};
