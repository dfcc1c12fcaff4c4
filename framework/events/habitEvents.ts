/*
 * Defines the events for the main screen, sharing, statistics, fasting, weight and wellness.
 * Nested objects mirror the parts of a screen, so a caller writes Main.Streak.opened('log'). Where
 * the factories' pattern "[Area] Action - ..." fits, they create the function; the others spell
 * out their own wording through track. The names are what reports match on, so the differences in
 * wording between similar events have to stay.
 */
import { Analytics } from '@/framework/analytics/Analytics';
import {
  type AnalyticsFastingAction,
  type AnalyticsLoggingOptionsAction,
  type AnalyticsMainAction,
  type AnalyticsShareFrom,
  type AnalyticsWaterAction,
  type AnalyticsWeightAction,
  type AnalyticsWellnessAction,
  type AnalyticsYogaAction,
} from './actions';
import { createActionEvent, createEvent } from './createEvents';

/**
 * Bound when the module loads. The direct calls below use this reference, while the functions from
 * createEvents look up Analytics.track at each call.
 */
const { track } = Analytics;

type OpenedOrClosed = 'opened' | 'closed';

export const Main = {
  // The screen is part of the name and isFirst a property: ('Diary', true) sends "[Main] Show -
  // Diary" with isFirst set to true.
  shown: (screen: string, isFirst: boolean) => track(`[Main] Show - ${screen}`, { isFirst }),
  action: createActionEvent<AnalyticsMainAction>('Main'),
  BigLogButtonModal: {
    // The step is part of the name, so opening, adding and closing are three separate events
    // without properties.
    action: (step: 'Opened' | 'Add' | 'Closed') => track(`[Main] Big Logging Button Modal ${step}`),
  },
  Streak: {
    opened: (from: 'button' | 'log') => track('[Main] Streak Opened', { from }),
    closed: (from: 'button' | 'log') => track('[Main] Streak Closed', { from }),
    share: createEvent('[Main] Streak Share'),
    logged: (days: number) => track('[Main] Streak Days', { days }),
    Challenge: {
      // Both words go into the name: ('Weekly', 'opened') sends "[Main] Streak Weekly Challenge
      // Action - opened". Info and BadgeModal below have a fixed word in a similar place, but in a
      // different order.
      action: (kind: string, action: string) =>
        track(`[Main] Streak ${kind} Challenge Action - ${action}`),
    },
    Info: {
      action: (action: OpenedOrClosed) => track(`[Main] Info Streak Challenge Action - ${action}`),
    },
    BadgeModal: {
      action: (action: OpenedOrClosed) => track(`[Main] Badge Streak Challenge Action - ${action}`),
    },
  },
  CaloriesBurned: {
    // In existing reports, the name starts with this Cyrillic letter instead of a "C".
    action: (values: 'yes' | 'no') => track('[Main] \u0421alories Burned Per Day', { values }),
  },
  LoggingOptions: {
    action: (step: AnalyticsLoggingOptionsAction, option?: string) =>
      track(`[Main] Logging Options - ${step}`, { option }),
  },
};

export const Share = {
  shown: (from: AnalyticsShareFrom, trigger?: string) => track('[Share] Open', { from, trigger }),
  save: (from: AnalyticsShareFrom, trigger?: string) => track('[Share] Save', { from, trigger }),
  send: (from: AnalyticsShareFrom, trigger?: string) => track('[Share] Send', { from, trigger }),
  // Reports the outcome apart from `send`, with the same from and trigger so that both can be
  // matched. The trigger can be undefined but has to be passed, because success follows it.
  sendResult: (from: AnalyticsShareFrom, trigger: string | undefined, success: boolean) =>
    track('[Share] Send result', { from, trigger, success }),
};

export const Statistics = {
  // Without a screen the name is "[Statistics] Show " with the space at its end. It doesn't fall
  // back to the area's name, as createScreenEvent does.
  shown: (screen = '') => track(`[Statistics] Show ${screen}`),
};

export const Fasting = {
  shown: createEvent('[Fasting] Show'),
  // Unlike the functions from createActionEvent, this one takes the plan as a plain string and
  // sends it under the key `plan`.
  action: (action: AnalyticsFastingAction, plan?: string) =>
    track(`[Fasting] Action - ${action}`, { plan }),
};

export const Weight = {
  shown: createEvent('[Weight] Show'),
  action: createActionEvent<AnalyticsWeightAction>('Weight'),
};

export const Wellness = {
  shown: createEvent('[Wellness] Show'),
  action: createActionEvent<AnalyticsWellnessAction>('Wellness'),
  Stories: {
    // The key identifies the story as a property, so all stories share one event for showing and
    // one for completing.
    shown: (key: string) => track('[Wellness] Stories - Show', { key }),
    completed: (key: string) => track('[Wellness] Stories - Complete', { key }),
  },
  Water: { action: (action: AnalyticsWaterAction) => track(`[Wellness] Water - ${action}`) },
  Yoga: {
    shown: (key: string) => track('[Wellness] Yoga - Show', { key }),
    action: (action: AnalyticsYogaAction) => track(`[Wellness] Yoga - ${action}`),
  },
};
