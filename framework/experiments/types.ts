/** Groups with names are equally likely, numbers are weights. */
export type ExperimentGroups = Record<string, string> | Record<string, number>;

export interface ExperimentConfig {
  id: string;
  groups: ExperimentGroups;
  /** Splits each group into itself and a control group, whose name has the prefix `Control_`. */
  isABN?: boolean;
  /** Whether remote config determines if the experiment runs. */
  isRemote?: boolean;
  disabled?: boolean;
  /** Only started by a call in the app, by a group in remote config or by a developer. */
  manualStart?: boolean;
  /** Percentage of installs that may take part, from 0 to 100. All by default. */
  rolloutPercent?: number;
  userMeetsConditions?: () => boolean;
  setAnalyticsProperty?: (group: string) => void;
}
