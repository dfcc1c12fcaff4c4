import { isPlainObject, type PlainObject } from '../persistence/patches';
import { asTree, mapValues, without } from './tree';

function renameSource(activity: unknown) {
  if (!isPlainObject(activity) || !('fromAppleHealth' in activity)) return activity;
  const { fromAppleHealth: fromHealthApp, ...rest } = activity;
  return { ...rest, fromHealthApp };
}

/** Renames the source of synced activities, and adds `healthEnabled`. */
export function migration5(state: PlainObject): PlainObject {
  const { physicalActivities } = state;
  const userProperties = asTree(state.userProperties);
  const migrated = {
    ...state,
    userProperties: { ...userProperties, healthEnabled: userProperties.healthEnabled ?? false },
  };
  if (!isPlainObject(physicalActivities)) return without(migrated, 'physicalActivities');
  const entities = mapValues(asTree(physicalActivities.entities), renameSource);
  return { ...migrated, physicalActivities: { ...physicalActivities, entities } };
}
