/*
 * Moves the value of `fromAppleHealth` to `fromHealthApp` in each activity, and sets
 * `healthEnabled` to false if the profile has no value.
 */
import { isPlainObject, type PlainObject } from '../persistence/patches';
import { toPlainObject, mapValues, without } from './plainObjects';

function renameSource(activity: unknown) {
  // Tests for the key, not its value, so false is renamed too. Everything else passes through
  // unchanged.
  if (!isPlainObject(activity) || !('fromAppleHealth' in activity)) return activity;
  const { fromAppleHealth: fromHealthApp, ...rest } = activity;
  return { ...rest, fromHealthApp };
}

/** Renames the source of synced activities, and adds `healthEnabled`. */
export function migration5(state: PlainObject): PlainObject {
  const { physicalActivities } = state;
  const userProperties = toPlainObject(state.userProperties);
  const migrated = {
    ...state,
    userProperties: { ...userProperties, healthEnabled: userProperties.healthEnabled ?? false },
  };
  // A slice that isn't an object is left out of the result.
  if (!isPlainObject(physicalActivities)) return without(migrated, 'physicalActivities');
  const entities = mapValues(toPlainObject(physicalActivities.entities), renameSource);
  return { ...migrated, physicalActivities: { ...physicalActivities, entities } };
}
