/*
 * Computes which group an install gets, whether it takes part at all, and which share each group
 * should have. Rollout and `isABN` groups come from a hash of install and experiment id, so they
 * repeat without being stored. Weighted and named groups are drawn with `Math.random`, so a second
 * pick may differ and the caller has to keep the first.
 */
import { RandomUtils } from './RandomUtils';
import { type ExperimentConfig, type ExperimentGroups } from './types';

interface WeightedGroup {
  name: string;
  weight: number;
}

/**
 * Keeps the hash below 2 ** 31, so the largest step, about 31 * 2 ** 31 + 65535, stays far under 2
 * ** 53.
 */
const HASH_PRIME = 2 ** 31 - 1;
const CONTROL_PREFIX = 'Control_';

/** Maps a text to a number from 0 to 99. All steps are exact in double precision. */
export function toBucket(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    hash = (hash * 31 + text.charCodeAt(index)) % HASH_PRIME;
  }
  return hash % 100;
}

/**
 * Looks at the first value only, so weights and names can't be mixed. Empty groups count as names.
 */
const isWeighted = (groups: ExperimentGroups): groups is Record<string, number> =>
  typeof Object.values(groups)[0] === 'number';

export const createWeightedGroups = (groups: Record<string, number>): WeightedGroup[] =>
  Object.entries(groups).map(([name, weight]) => ({ name, weight }));

function getRandomWeightedGroup(groups: WeightedGroup[]): string {
  const total = groups.reduce((sum, { weight }) => sum + weight, 0);
  const threshold = Math.random() * total;
  let cumulativeWeight = 0;
  // Weights 80, 15 and 5 with a random 0.9 give a threshold of 90: the running sums are 80 and 95,
  // so the second group wins.
  const found = groups.find(({ weight }) => (cumulativeWeight += weight) >= threshold);
  return (found ?? groups.at(-1))?.name ?? '';
}

const getVariants = ({ groups }: ExperimentConfig) => Object.values(groups).map(String);

/** Selects a variant or its control group, always the same one for an install. */
function pickVariantOrControl(experiment: ExperimentConfig, installId: string): string {
  const variants = getVariants(experiment);
  const seed = `${installId}:${experiment.id}`;
  // The suffixes give the two choices separate hashes. Bucket 54 with two variants gives index 0,
  // and the text ending in ':0' then decides between the control group, for buckets 0 to 49, and
  // the variant.
  const index = toBucket(`${seed}:sub`) % variants.length;
  const variant = variants[index] ?? '';
  return toBucket(`${seed}:${index}`) < 50 ? `${CONTROL_PREFIX}${variant}` : variant;
}

export function pickGroup(experiment: ExperimentConfig, installId: string): string {
  const { groups, isABN } = experiment;
  if (isABN) return pickVariantOrControl(experiment, installId);
  if (isWeighted(groups)) return getRandomWeightedGroup(createWeightedGroups(groups));
  return RandomUtils.getUniqueProperties(groups, 1)[0] ?? '';
}

export function isInRollout({ id, rolloutPercent = 100 }: ExperimentConfig, installId: string) {
  if (rolloutPercent >= 100) return true;
  if (rolloutPercent <= 0 || !installId) return false;
  // At 30 percent, buckets 0 to 29 take part. Raising the percentage keeps those installs and
  // admits further buckets.
  return toBucket(`${installId}:${id}`) < rolloutPercent;
}

export function getExperimentGroups(experiment: ExperimentConfig): string[] {
  const { groups, isABN } = experiment;
  if (isABN)
    return getVariants(experiment).flatMap(variant => [`${CONTROL_PREFIX}${variant}`, variant]);
  return isWeighted(groups) ? Object.keys(groups) : Object.values(groups);
}

const normalize = (text: string) => text.trim().toLowerCase();

/** Ignores case and spaces, unless several groups match. */
export function findGroup(groups: string[], value: string): string | undefined {
  if (groups.includes(value)) return value;
  const matches = groups.filter(group => normalize(group) === normalize(value));
  return matches.length === 1 ? matches[0] : undefined;
}

export function getExperimentGroupPercents(
  experiment: ExperimentConfig,
  remoteValue?: string,
): Record<string, number> {
  const { groups, isABN } = experiment;
  const names = getExperimentGroups(experiment);
  const percents = Object.fromEntries(names.map(name => [name, 0]));
  const add = (name: string, percent: number) => {
    percents[name] = (percents[name] ?? 0) + percent;
  };

  const forced = remoteValue === undefined ? undefined : findGroup(names, remoteValue);
  if (forced !== undefined) {
    add(forced, 100);
  } else if (isABN) {
    names.forEach(name => add(name, 100 / names.length));
  } else if (isWeighted(groups)) {
    const total = Object.values(groups).reduce((sum, weight) => sum + weight, 0);
    // Weights 1 and 3 give 25 and 75. With a total of 0, the shares stay 0 instead of becoming
    // NaN.
    if (total > 0) names.forEach(name => add(name, ((groups[name] ?? 0) / total) * 100));
  } else {
    const distinct = Object.keys(percents);
    distinct.forEach(name => add(name, 100 / distinct.length));
  }
  return percents;
}
