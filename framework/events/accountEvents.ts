import { Analytics, type AnalyticsProperties } from '@/framework/analytics/Analytics';
import { type AnalyticsAppearanceAction, type AnalyticsSettingsAction } from './actions';
import { actionIn, event, shownIn } from './values';

const { track } = Analytics;

type RequestStatus = 'start' | 'success' | 'failed';

export const Settings = {
  shown: shownIn('Settings'),
  action: actionIn<AnalyticsSettingsAction>('Settings'),
  selectLanguage: (locale: string) => track('[Settings] Select Language', { locale }),
  selectSpeechLanguage: (locale: string) => track('[Settings] Select Speech Language', { locale }),
};

export const Appearance = { action: actionIn<AnalyticsAppearanceAction>('Appearance') };

export const Auth = {
  opened: (screen: 'login' | 'otp') => track('[Auth] Open Screen', { screen }),
  login: (method: 'google' | 'apple' | 'email') => track('[Auth] Login', { method }),
  otpRequest: (status: RequestStatus) => track('[Auth] OTP Request', { status }),
  otpVerify: (status: RequestStatus) => track('[Auth] OTP Verify', { status }),
  logout: event('[Auth] Logout'),
};

export const Permissions = {
  action(kind: 'Camera' | 'Microphone', step: 'Show' | 'Action', value?: 'Allow' | 'Deny') {
    track(`[Permissions] ${kind} ${step}`, { value });
  },
};

export const UpdateRequest = {
  shown: (isHardUpdate: boolean) => track('[UpdateRequest] Show', { isHardUpdate }),
  action: (isHardUpdate: boolean) => track('[UpdateRequest] Action', { isHardUpdate }),
};

export const Attribution = { send: (value: unknown) => track('[Attribution]', { value }) };

export const OneSignal = {
  click: (clicked: object) => track('[OneSignal] Action - Click', { event: clicked }),
};

const web2App =
  <Properties extends object>(name: string) =>
  (properties: Properties) =>
    track(`[Web2App Deeplink] ${name}`, properties as AnalyticsProperties);

/** Links from the web questionnaire. */
export const Web2App = {
  adjustDeferredDeeplinkReceived: web2App<{
    hasResolvedDeeplink: boolean;
    resolvedScheme?: string;
  }>('Adjust Deferred Received'),
  received: web2App<{ source: string; path: string; hasInstallToken: boolean }>('Received'),
  missingInstallToken: web2App<{ source: string; path: string }>('Missing Install Token'),
  exchangeStart: web2App<{ source: string }>('Exchange Start'),
  exchangeSuccess: web2App<{ source: string; rootState: string; web2waveUserId?: string }>(
    'Exchange Success',
  ),
  exchangeFailed: web2App<{ source: string; message: string }>('Exchange Failed'),
};
