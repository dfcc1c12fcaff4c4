import { type PostHog } from 'posthog-react-native';
import { createDeferredClient } from '@/platform/createDeferredClient';
import { posthogStorage } from './posthogStorage';

type Properties = Parameters<PostHog['register']>[0];

export interface PostHogClient {
  capture(name: string, properties?: object): void;
  identify(id: string, personProperties: object): void;
  alias(id: string): void;
  /** Adds the properties to every later event. */
  register(properties: object): void;
  setPersonProperties(properties: object): void;
  reset(): void;
}

export function createPostHogClient(apiKey: string, host?: string): PostHogClient {
  const withClient = createDeferredClient(async () => {
    const { PostHog } = await import('posthog-react-native');
    return new PostHog(apiKey, {
      host: host || undefined,
      customStorage: posthogStorage,
      // These events include the launch URL, which may contain sign-in tokens.
      captureAppLifecycleEvents: false,
      disableRemoteFeatureFlags: true,
      preloadFeatureFlags: false,
      disableSurveys: true,
    });
  });

  return {
    capture(name, properties) {
      const timestamp = new Date();
      withClient(client => client.capture(name, properties as Properties, { timestamp }));
    },
    identify: (id, properties) =>
      withClient(client => client.identify(id, { $set: properties as Properties })),
    alias: id => withClient(client => client.alias(id)),
    register: properties => withClient(client => void client.register(properties as Properties)),
    setPersonProperties: properties =>
      withClient(client => client.setPersonProperties(properties as Properties)),
    reset: () => withClient(client => client.reset()),
  };
}
