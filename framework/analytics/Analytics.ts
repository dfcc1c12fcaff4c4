import { STORE_COUNTRY_CODE, DEVICE_COUNTRY_CODE } from '@/framework/storeInfo/countryCode';
import { INSTALL_ID } from '@/framework/shared';
import { type AmplitudeClient, createAmplitudeClient } from '@/platform/analytics/amplitude';
import { reportError } from '@/platform/errors/errors';
import { createPostHogClient, type PostHogClient } from '@/platform/analytics/posthog';
import { redactFields } from '@/platform/errors/redact';
import { testHooks } from '@/platform/testHooks';

export type AnalyticsProperties = Record<string, unknown>;

export interface AnalyticsProviderConfig {
  /** Providers without a key are ignored. */
  apiKey: string;
  serverUrl?: string;
  /** Amplitude only. */
  serverZone?: string;
  type: 'posthog' | 'amplitude';
}

export let ANALYTICS_PROVIDERS: AnalyticsProviderConfig[] = [];

const amplitudes: AmplitudeClient[] = [];
/** Each PostHog provider replaces the previous one. */
let posthog: PostHogClient | undefined;

const countryCodes = () => ({
  $device_country_code: DEVICE_COUNTRY_CODE,
  $store_country_code: STORE_COUNTRY_CODE,
});

/** Removes API keys, tokens and e-mail addresses before anything is sent. */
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
  const redacted = withoutSecrets(properties);
  testHooks?.events.push({ name, properties: redacted });
  for (const client of amplitudes) {
    client.track(name, { ...redacted, ...countryCodes() }, { ...options, time: Date.now() });
  }
  posthog?.capture(name, redacted);
}

function setUserProperties(properties: AnalyticsProperties): void {
  const redacted = withoutSecrets(properties);
  Object.assign(testHooks?.userProperties ?? {}, redacted);
  for (const client of amplitudes) client.setUserProperties(redacted);
  posthog?.setPersonProperties(redacted);
}

function setAmplitudeUser(id: string): void {
  if (amplitudes.length === 0) return;
  for (const client of amplitudes) client.setUserId(id);
  setUserProperties(countryCodes());
}

function identify(id: string): void {
  setAmplitudeUser(id);
  posthog?.identify(id, countryCodes());
}

/** Accepts a user's ID or the install ID. */
function setUserId(id: string): void {
  if (id !== INSTALL_ID) {
    identify(id);
    return;
  }
  setAmplitudeUser(id);
  posthog?.alias(id);
}

/** Assigns later events to the install instead of the user. */
function logout(): void {
  for (const client of amplitudes) client.reset();
  setAmplitudeUser(INSTALL_ID);
  posthog?.reset();
  posthog?.register(countryCodes());
  posthog?.alias(INSTALL_ID);
}

/** Sends events and user properties to all analytics providers with a key. */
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
  /** Restricted versions are newer than the store's, so they are probably in review. */
  updateIsRestrictedVersionForReview(isRestrictedVersion: boolean) {
    track('Check store version', { isRestrictedVersion });
    setUserProperties({ isRestrictedVersion });
  },
};
