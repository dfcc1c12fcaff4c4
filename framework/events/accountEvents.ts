/*
 * Defines the analytics events for settings, sign-in, permissions, update requests, attribution,
 * push clicks and web deep links. Some functions come from the factories in createEvents, others
 * call track directly to build the name or the properties themselves. Nothing is kept here: a call
 * goes straight on to Analytics with what the caller passed.
 */
import { Analytics } from '@/framework/analytics/Analytics';
import { type AnalyticsAppearanceAction, type AnalyticsSettingsAction } from './actions';
import {
  createActionEvent,
  createEvent,
  createEventWithProperties,
  createScreenEvent,
} from './createEvents';

/**
 * Taken off its object once, when the module loads. It's called without a receiver, and replacing
 * Analytics.track later doesn't affect the events that use this constant.
 */
const { track } = Analytics;

/**
 * The steps of one request share an event name and differ in this property, so they can be
 * compared within one event.
 */
type RequestStatus = 'start' | 'success' | 'failed';

export const Settings = {
  shown: createScreenEvent('Settings'),
  action: createActionEvent<AnalyticsSettingsAction>('Settings'),
  selectLanguage: (locale: string) => track('[Settings] Select Language', { locale }),
  selectSpeechLanguage: (locale: string) => track('[Settings] Select Speech Language', { locale }),
};

export const Appearance = { action: createActionEvent<AnalyticsAppearanceAction>('Appearance') };

export const Auth = {
  opened: (screen: 'login' | 'otp') => track('[Auth] Open Screen', { screen }),
  login: (method: 'google' | 'apple' | 'email') => track('[Auth] Login', { method }),
  otpRequest: (status: RequestStatus) => track('[Auth] OTP Request', { status }),
  otpVerify: (status: RequestStatus) => track('[Auth] OTP Verify', { status }),
  logout: createEvent('[Auth] Logout'),
};

export const Permissions = {
  action(kind: 'Camera' | 'Microphone', step: 'Show' | 'Action', value?: 'Allow' | 'Deny') {
    // The kind and the step become part of the name, the answer a property: ('Camera', 'Action',
    // 'Allow') sends "[Permissions] Camera Action" with the value "Allow". Without an answer,
    // value is undefined.
    track(`[Permissions] ${kind} ${step}`, { value });
  },
};

export const UpdateRequest = {
  shown: (isHardUpdate: boolean) => track('[UpdateRequest] Show', { isHardUpdate }),
  action: (isHardUpdate: boolean) => track('[UpdateRequest] Action', { isHardUpdate }),
};

export const Attribution = { send: (value: unknown) => track('[Attribution]', { value }) };

export const OneSignal = {
  // The click is nested under one key, so its own fields don't mix with the event's properties.
  click: (clicked: object) => track('[OneSignal] Action - Click', { event: clicked }),
};

/** Deep links from the web questionnaire. Their install token is exchanged for a session. */
export const Web2App = {
  adjustDeferredDeeplinkReceived: createEventWithProperties<{
    /**
     * This shape is checked at compile time only. At run time the caller's object is passed on as
     * it is, extra fields included.
     */
    hasResolvedDeeplink: boolean;
    resolvedScheme?: string;
  }>('[Web2App Deeplink] Adjust Deferred Received'),
  received: createEventWithProperties<{ source: string; path: string; hasInstallToken: boolean }>(
    '[Web2App Deeplink] Received',
  ),
  missingInstallToken: createEventWithProperties<{ source: string; path: string }>(
    '[Web2App Deeplink] Missing Install Token',
  ),
  exchangeStart: createEventWithProperties<{ source: string }>('[Web2App Deeplink] Exchange Start'),
  exchangeSuccess: createEventWithProperties<{
    source: string;
    rootState: string;
    web2waveUserId?: string;
  }>('[Web2App Deeplink] Exchange Success'),
  exchangeFailed: createEventWithProperties<{ source: string; message: string }>(
    '[Web2App Deeplink] Exchange Failed',
  ),
};
