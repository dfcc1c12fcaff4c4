/*
 * Holds the experiment values last read from remote config and turns a value into a command. The
 * key has to be set before an update can succeed; lookups then read the map that the latest
 * successful update left.
 */
import { RemoteConfig } from '@/framework/remoteConfig/RemoteConfig';
import { findGroup } from './groups';

/** What remote config specifies for an experiment. `disable` doesn't remove existing members. */
type Command = { kind: 'disable' } | { kind: 'enable' } | { kind: 'force'; group: string };

const DISABLED_VALUES = ['', 'false', '0'];
const ENABLED_VALUES = ['true', '1'];

let remoteConfigKey: string | undefined;
let remoteValues = new Map<string, string>();

export function setRemoteConfigKey(key: string | undefined): void {
  remoteConfigKey = key;
}

export const getRemoteValue = (id: string): string | undefined => remoteValues.get(id);

/**
 * The JSON values true and 1 become 'true' and '1', so they work like the same texts.
 */
const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/** Returns false if remote config is invalid, and keeps the previous experiments. */
export function updateRemoteConfigExperimentsFromJson(): boolean {
  const json = remoteConfigKey && RemoteConfig.getValueLikeString(remoteConfigKey);
  if (!json) return false;
  try {
    const value: unknown = JSON.parse(json);
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return false;
    // Replaces the whole map, so an experiment missing from the new JSON has no value any more.
    remoteValues = new Map(Object.entries(value).map(([id, entry]) => [id, toText(entry)]));
    return true;
  } catch {
    return false;
  }
}

export function parseCommand(value: string, groups: string[]): Command {
  const normalized = value.trim().toLowerCase();
  if (DISABLED_VALUES.includes(normalized)) return { kind: 'disable' };
  // Text that matches no single group still enables the experiment, as 'true' does.
  const group = ENABLED_VALUES.includes(normalized) ? undefined : findGroup(groups, value);
  return group === undefined ? { kind: 'enable' } : { kind: 'force', group };
}
