import { STORE_COUNTRY_CODE, DEVICE_COUNTRY_CODE } from '@/framework/storeInfo/countryCode';
import { INSTALL_ID } from '@/framework/shared';
import { type AmplitudeClient, createAmplitudeClient } from '@/platform/analytics/amplitude';
import { reportError } from '@/platform/errors/errors';
import { createPostHogClient, type PostHogClient } from '@/platform/analytics/posthog';
import { redactFields } from '@/platform/errors/redact';
import { testHooks } from '@/platform/testHooks';

export type AnalyticsProperties = Record<string, unknown>;

export interface AnalyticsProviderConfig {
  /** A provider without a key is left out. */
  apiKey: string;
  serverUrl?: string;
  /** Amplitude only. */
  serverZone?: string;
  type: 'posthog' | 'amplitude';
}

/** The providers in use. */
export let ANALYTICS_PROVIDERS: AnalyticsProviderConfig[] = [];

const amplitudes: AmplitudeClient[] = [];
let posthog: PostHogClient | undefined;

const countryCodes = () => ({
  $device_country_code: DEVICE_COUNTRY_CODE,
  $store_country_code: STORE_COUNTRY_CODE,
});

/** Nothing leaves the app with a key, a token or an e-mail address in it. */
const withoutSecrets = <Fields extends AnalyticsProperties | undefined>(fields: Fields) =>
  redactFields(fields) as Fields;

function getAnalyticsProvidersWithApiKeys(providers: AnalyticsProviderConfig[]) {
  return providers.filter(({ apiKey, serverUrl }) => {
    if (!apiKey) {
      const name = serverUrl || 'default amplitude';
      reportError(new Error(`Analytics (${name}): apiKey is undefined`), 'warning');
    }
    return apiKey;
  });
}

function initAnalyticsProvider(provider: AnalyticsProviderConfig, index: number): void {
  const { apiKey, serverUrl, serverZone } = provider;
  if (provider.type === 'amplitude') {
    const instanceName = `analytics-instance-${index}`;
    amplitudes.push(createAmplitudeClient(apiKey, { serverUrl, serverZone, instanceName }));
  } else {
    posthog = createPostHogClient(apiKey, serverUrl);
    posthog.register(countryCodes());
  }
}

function init(providers: AnalyticsProviderConfig[]): void {
  ANALYTICS_PROVIDERS = getAnalyticsProvidersWithApiKeys(providers);
  ANALYTICS_PROVIDERS.forEach(initAnalyticsProvider);
}

function track(name: string, properties?: AnalyticsProperties, options?: object): void {
  const sent = withoutSecrets(properties);
  testHooks?.events.push({ name, properties: sent });
  for (const client of amplitudes) {
    client.track(name, { ...sent, ...countryCodes() }, { ...options, time: Date.now() });
  }
  posthog?.capture(name, sent);
}

function setUserProperties(properties: AnalyticsProperties): void {
  const sent = withoutSecrets(properties);
  Object.assign(testHooks?.userProperties ?? {}, sent);
  for (const client of amplitudes) client.setUserProperties(sent);
  posthog?.setPersonProperties(sent);
}

function setAmplitudeUser(id: string): void {
  if (amplitudes.length === 0) return;
  for (const client of amplitudes) client.setUserId(id);
  setUserProperties(countryCodes());
}

/** Names a signed-in person. */
function identify(id: string): void {
  setAmplitudeUser(id);
  posthog?.identify(id, countryCodes());
}

/** Names whoever uses this install, signed in or not. */
function setUserId(id: string): void {
  if (id !== INSTALL_ID) {
    identify(id);
    return;
  }
  setAmplitudeUser(id);
  posthog?.alias(id);
}

/** From here on events belong to the install again, not to the person who was signed in. */
function logout(): void {
  for (const client of amplitudes) client.reset();
  setAmplitudeUser(INSTALL_ID);
  posthog?.reset();
  posthog?.register(countryCodes());
  posthog?.alias(INSTALL_ID);
}

/** The one door to product analytics: all that it's told goes to every provider with a key. */
export const Analytics = {
  init,
  track,
  setUserId,
  identify,
  logout,
  setUserProperties,

  appTracking: (step: string, value?: string) => track(`[App Tracking] ${step}`, { value }),
  notificationPermission: (step: 'Show' | 'Action', value?: 'Allow' | 'Deny') =>
    track(`[Notifications] Permission ${step}`, { value }),
  onNotification: (properties: AnalyticsProperties) => track('Notification Open', properties),
  reviewBanner: (properties: AnalyticsProperties) => track('Review banner', properties),
  startExperiment: (id: string, group: string) =>
    track('Split Testing', { 'Test Name': id, 'Test Value': group }),
  technicalEvent: (name: string, value?: unknown) => track(`[Technical Event] ${name}`, { value }),
  updateIsRestrictedVersionForReview(isRestrictedVersion: boolean) {
    track('Check store version', { isRestrictedVersion });
    setUserProperties({ isRestrictedVersion });
  },
};
