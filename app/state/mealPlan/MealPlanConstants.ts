export const PLAN_DAYS_COUNT = 7;

export const MAX_REGENERATIONS = 2;

/** From this time on the last day of a plan, the next one is generated. */
export const PLAN_ENDING_HOUR = 18;
export const PLAN_ENDING_MINUTE = 30;
