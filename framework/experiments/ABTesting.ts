/*
 * Decides which experiments this install joins, and records the result in the store and in
 * analytics. Local experiments start in a sync over the configured list, remote ones in a second
 * sync that turns each remote value into a command. Both paths end in the same start step, which
 * saves the membership before analytics hears of it. The experiment list and the remote key must
 * be set first: a sync with the initial empty list would remove every stored membership.
 */
import { Analytics } from '@/framework/analytics/Analytics';
import { PBRedux } from '@/framework/redux/PBRedux';
import { INSTALL_ID, store } from '@/framework/shared';
import {
  createWeightedGroups,
  getExperimentGroupPercents,
  getExperimentGroups,
  isInRollout,
  pickGroup,
} from './groups';
import {
  getRemoteValue,
  setRemoteConfigKey,
  parseCommand,
  updateRemoteConfigExperimentsFromJson,
} from './remoteExperiments';
import { type ExperimentConfig } from './types';

const { Actions, Selectors } = PBRedux;

export let abExperiments: readonly ExperimentConfig[] = [];

const findMembership = (id: string) => Selectors.ABTesting.selectById(store.getState(), id);

/** Without a remote value, the stored one is kept. */
function save(id: string, group: string, lastRemoteConfigValue?: string): void {
  store.dispatch(
    Actions.ABTesting.upsertOne({
      id,
      group,
      ...(lastRemoteConfigValue !== undefined && { lastRemoteConfigValue }),
    }),
  );
}

function reportGroup({ id, setAnalyticsProperty }: ExperimentConfig, group: string): void {
  setAnalyticsProperty?.(group);
  Analytics.setUserProperties({ [`[Split Testing] ${id}`]: group });
}

function startWithGroup(experiment: ExperimentConfig, group: string, remoteValue?: string): void {
  const { id, isRemote } = experiment;
  // A remote experiment that remote config omits is saved with '' instead of no value.
  // `syncRemoteExperiment` also reads an omitted value as '', finds both equal and keeps the
  // group.
  save(id, group, remoteValue ?? (isRemote ? (getRemoteValue(id) ?? '') : undefined));
  Analytics.startExperiment(id, group);
  reportGroup(experiment, group);
}

/** Assigns a group, unless the install is excluded. Exclusions aren't stored. */
function startIfUserMeetsConditions(experiment: ExperimentConfig, remoteValue?: string): void {
  // Checked again on later syncs, since an excluded install has no membership to skip it by.
  const meetsConditions = experiment.userMeetsConditions?.() ?? true;
  if (!meetsConditions || !isInRollout(experiment, INSTALL_ID)) return;
  startWithGroup(experiment, pickGroup(experiment, INSTALL_ID), remoteValue);
}

const stop = (id: string) => {
  store.dispatch(Actions.ABTesting.removeOne(id));
};

function syncRemoteExperiment(experiment: ExperimentConfig): void {
  const { id, isRemote, disabled, manualStart } = experiment;
  if (!isRemote || disabled) return;

  const membership = findMembership(id);
  const remoteValue = getRemoteValue(id);
  const value = remoteValue ?? '';
  // Also keeps groups that were set by a developer while remote config omits the experiment.
  if (membership?.lastRemoteConfigValue === value) return;
  // A member that joined with 'true' gets here once its entry disappears, because '' differs from
  // 'true', and loses its membership.
  if (remoteValue === undefined) {
    if (membership) stop(id);
    return;
  }

  const command = parseCommand(value, getExperimentGroups(experiment));
  // A forced group skips conditions, rollout and `manualStart`. If the member is already in that
  // group, only the new value is saved, so analytics sees no second start.
  if (command.kind === 'force' && membership?.group !== command.group) {
    startWithGroup(experiment, command.group, value);
  } else if (membership) {
    save(id, membership.group, value);
  } else if (command.kind === 'enable' && !manualStart) {
    startIfUserMeetsConditions(experiment, value);
  }
}

/** Assigns this install to one group of each experiment, and keeps it there. */
export const ABTesting = {
  init(experiments: readonly ExperimentConfig[], remoteConfigKey?: string): void {
    abExperiments = experiments;
    setRemoteConfigKey(remoteConfigKey);
  },

  /** Starts new local experiments, and removes those that have ended. */
  sync(): void {
    // Taken before the loop, so the removal below only looks at memberships that existed
    // beforehand.
    const memberships = Selectors.ABTesting.selectAll(store.getState());
    const startedIds = new Set(memberships.map(({ id }) => id));
    for (const experiment of abExperiments) {
      const { id, isRemote, disabled, manualStart } = experiment;
      if (isRemote || disabled || manualStart || startedIds.has(id)) continue;
      startIfUserMeetsConditions(experiment);
    }

    // Remote and manual experiments count as active too, so this sync removes them only if they
    // are disabled or no longer listed.
    const activeIds = new Set(
      abExperiments.filter(({ disabled }) => !disabled).map(({ id }) => id),
    );
    memberships.filter(({ id }) => !activeIds.has(id)).forEach(({ id }) => stop(id));
  },

  /** Applies the experiments in remote config, if they are readable. */
  syncRemote(): void {
    if (updateRemoteConfigExperimentsFromJson()) abExperiments.forEach(syncRemoteExperiment);
  },

  startIfUserMeetsConditions,
  // Skips conditions and rollout, and reports a new start even for an existing member.
  forceStart: (experiment: ExperimentConfig) =>
    startWithGroup(experiment, pickGroup(experiment, INSTALL_ID)),
  // Changes the group without a new start in analytics.
  update(experiment: ExperimentConfig, group: string): void {
    save(experiment.id, group);
    reportGroup(experiment, group);
  },
  stop,

  getUserGroupForExperiment: (id: string): string | undefined => findMembership(id)?.group,
  isInvolvedInExperiment: (id: string, group: string) => findMembership(id)?.group === group,
  getRemoteExperimentValue: (id: string) => getRemoteValue(id) ?? '',
  createWeightedGroups,
  getExperimentGroups,
  getExperimentGroupPercents,
};
