import { type Types } from '@amplitude/analytics-react-native';
import { createDeferredClient } from '@/platform/createDeferredClient';

export interface AmplitudeClient {
  track(name: string, properties: object, options: object): void;
  setUserId(id: string): void;
  setUserProperties(properties: Record<string, unknown>): void;
  reset(): void;
}

interface AmplitudeOptions {
  serverUrl?: string;
  serverZone?: string;
  instanceName: string;
}

export function createAmplitudeClient(apiKey: string, options: AmplitudeOptions): AmplitudeClient {
  const withClient = createDeferredClient(async () => {
    const { createInstance, Identify } = await import('@amplitude/analytics-react-native');
    const client = createInstance();
    client.init(apiKey, undefined, {
      serverUrl: options.serverUrl || undefined,
      serverZone: options.serverZone as Types.ServerZoneType | undefined,
      instanceName: options.instanceName,
    });
    return { client, Identify };
  });

  return {
    track: (name, properties, eventOptions) =>
      withClient(({ client }) => void client.track(name, properties, eventOptions)),
    setUserId: id => withClient(({ client }) => client.setUserId(id)),
    setUserProperties: properties =>
      withClient(({ client, Identify }) => {
        const identify = new Identify();
        for (const [name, value] of Object.entries(properties)) {
          identify.set(name, value as Parameters<typeof identify.set>[1]);
        }
        client.identify(identify);
      }),
    reset: () => withClient(({ client }) => client.reset()),
  };
}
