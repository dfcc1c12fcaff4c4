import { reportError } from './errors/errors';

/**
 * Loads the client of an outside service beside the app's start. What is asked of it meanwhile is
 * done in order once it's there, and left undone when it can't be loaded.
 */
export function createDeferredClient<Client>(load: () => Promise<Client>) {
  const loading = load().catch(error => {
    reportError(error, 'warning');
    return undefined;
  });
  return (use: (client: Client) => void): void => {
    loading.then(client => client && use(client)).catch(error => reportError(error, 'warning'));
  };
}
