import { Analytics, type AnalyticsProperties } from '@/framework/analytics/Analytics';

/** A list goes under "values"; a record is the event's properties. */
export type Values = readonly unknown[] | object;

const isList = (values: Values): values is readonly unknown[] => Array.isArray(values);

const toProperties = (values?: Values) =>
  values && (isList(values) ? { values } : (values as Record<string, unknown>));

/** An event function for the actions of one area, as in "[Weight] Action - Add Log". */
export const createActionEvent =
  <Action extends string>(area: string) =>
  (action: Action, values?: Values): void =>
    Analytics.track(`[${area}] Action - ${action}`, toProperties(values));

/** An event function for an area's screens; without a name it tells the area's own. */
export const createScreenEvent =
  (area: string) =>
  (screen?: string): void =>
    Analytics.track(`[${area}] Show - ${screen || area}`);

/** An event function for something that always happens in the same words. */
export const createEvent = (name: string) => (): void => Analytics.track(name);

/** An event function for something that is told as it is handed over. */
export const createEventWithProperties =
  <Properties extends object>(name: string) =>
  (properties: Properties): void =>
    Analytics.track(name, properties as AnalyticsProperties);
