import { reportError } from './errors/errors';

/** Loads an SDK asynchronously. Calls are queued, and dropped if loading fails. */
export function createDeferredClient<Client>(load: () => Promise<Client>) {
  const clientPromise = load().catch(error => {
    reportError(error, 'warning');
    return undefined;
  });
  return (callback: (client: Client) => void): void => {
    clientPromise
      .then(client => client && callback(client))
      .catch(error => reportError(error, 'warning'));
  };
}
