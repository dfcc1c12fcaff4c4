import Bugsnag from '@bugsnag/expo';
import { type ErrorDetails, type ErrorSeverity, logError } from './logError';
import { redact, redactFields } from './redact';
import { settings } from '@/platform/settings';

// Runs on import, so that errors during the launch are reported too.
if (settings.BUGSNAG_API_KEY) {
  Bugsnag.start({
    apiKey: settings.BUGSNAG_API_KEY,
    releaseStage: settings.IS_TESTING_OR_DEV_VERSION ? 'testing' : 'production',
    enabledBreadcrumbTypes: ['error', 'manual', 'navigation', 'process', 'state', 'user'],
    onBreadcrumb(breadcrumb) {
      breadcrumb.message = redact(breadcrumb.message);
      breadcrumb.metadata = redactFields(breadcrumb.metadata) as Record<string, unknown>;
    },
    onError(event) {
      for (const error of event.errors) error.errorMessage = redact(error.errorMessage);
    },
  });
}

/** Logs and reports an error with its secrets redacted. Never throws. */
export function reportError(
  error: unknown,
  severity: ErrorSeverity = 'error',
  details?: ErrorDetails,
): void {
  const { message, details: redactedDetails } = logError(error, severity, details);
  if (!Bugsnag.isStarted()) return;

  Bugsnag.notify(error instanceof Error ? error : new Error(message), event => {
    event.severity = severity;
    for (const [section, fields] of Object.entries(redactedDetails))
      event.addMetadata(section, fields);
  });
}

/** Later errors are reported with this screen, and with the path of screens that led there. */
export function setErrorScreen(name: string): void {
  if (!Bugsnag.isStarted() || Bugsnag.getContext() === name) return;
  Bugsnag.leaveBreadcrumb(`Screen ${name}`, {}, 'navigation');
  Bugsnag.setContext(name);
}

export function setErrorUser(installId: string): void {
  if (Bugsnag.isStarted()) Bugsnag.setUser(installId);
}
