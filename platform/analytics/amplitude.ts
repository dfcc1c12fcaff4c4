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
  const tell = createDeferredClient(async () => {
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
      tell(({ client }) => void client.track(name, properties, eventOptions)),
    setUserId: id => tell(({ client }) => client.setUserId(id)),
    setUserProperties: properties =>
      tell(({ client, Identify }) => {
        const change = new Identify();
        for (const [name, value] of Object.entries(properties)) {
          change.set(name, value as Parameters<typeof change.set>[1]);
        }
        client.identify(change);
      }),
    reset: () => tell(({ client }) => client.reset()),
  };
}
