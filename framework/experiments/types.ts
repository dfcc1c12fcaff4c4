/** Names alone share the draws equally; numbers are the groups' weights. */
export type ExperimentGroups = Record<string, string> | Record<string, number>;

export interface ExperimentConfig {
  id: string;
  groups: ExperimentGroups;
  /** Each group splits into itself and a control arm, "Control_" and its name. */
  isABN?: boolean;
  /** The remote configuration decides whether it runs. */
  isRemote?: boolean;
  disabled?: boolean;
  /** Only the app's own call, a remote group or a developer starts it. */
  manualStart?: boolean;
  /** The share of installs that may take part, 0 to 100; all when absent. */
  rolloutPercent?: number;
  userMeetsConditions?: () => boolean;
  setAnalyticsProperty?: (group: string) => void;
}
