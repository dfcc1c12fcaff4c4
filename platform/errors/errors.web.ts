import { type ErrorDetails, type ErrorSeverity, recordError } from './errorReports';

export { noteErrorScreen as setErrorScreen } from './errorReports';

export function reportError(
  error: unknown,
  severity: ErrorSeverity = 'error',
  details?: ErrorDetails,
): void {
  recordError(error, severity, details);
}

/** Reports stay in this browser: there is nobody to name in them. */
export const setErrorUser: (id: string) => void = () => {};
