import { reportError } from './errors/errors';

/**
 * Loads an SDK in the background, without delaying the launch. Calls are queued until it has
 * loaded, and dropped if loading fails.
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
