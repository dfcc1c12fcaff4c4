import { Analytics, type AnalyticsProperties } from '@/framework/analytics/Analytics';

/** An array becomes the event property `values`, an object all of the event's properties. */
export type Values = readonly unknown[] | object;

const isList = (values: Values): values is readonly unknown[] => Array.isArray(values);

const toProperties = (values?: Values) =>
  values && (isList(values) ? { values } : (values as Record<string, unknown>));

/** Creates a function that tracks an area's actions, for example `[Weight] Action - Add Log`. */
export const createActionEvent =
  <Action extends string>(area: string) =>
  (action: Action, values?: Values): void =>
    Analytics.track(`[${area}] Action - ${action}`, toProperties(values));

/** Creates a function that tracks an area's screens, by default the one named like the area. */
export const createScreenEvent =
  (area: string) =>
  (screen?: string): void =>
    Analytics.track(`[${area}] Show - ${screen || area}`);

export const createEvent = (name: string) => (): void => Analytics.track(name);

export const createEventWithProperties =
  <Properties extends object>(name: string) =>
  (properties: Properties): void =>
    Analytics.track(name, properties as AnalyticsProperties);
