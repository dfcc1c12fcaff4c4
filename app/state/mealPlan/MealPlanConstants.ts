/** Days in a plan. */
export const PLAN_DAYS_COUNT = 7;

/** How often one plan may be made anew. */
export const MAX_REGENERATIONS = 2;

/** From this time of the plan's last day on, the next plan is due. */
export const PLAN_ENDING_HOUR = 18;
export const PLAN_ENDING_MINUTE = 30;
