import { toDayKey } from '../dates';
import { type PlainObject } from '../persistence/patches';
import { toPlainObject, without } from './plainObjects';

/** Earlier versions raised an unsafe calorie goal themselves. Treats it as accepted by the user. */
export function migration7(state: PlainObject): PlainObject {
  const userProperties = toPlainObject(state.userProperties);
  if (!userProperties.goalChange) return state;
  const {
    to: acceptedGoal,
    weight,
    day: date = toDayKey(),
  } = toPlainObject(userProperties.goalChange);
  const profile = without(userProperties, 'goalChange');
  // Without a weight, the goal wasn't raised, or was restored.
  if (weight !== undefined) profile.saferGoalAnswer = { date, weight, acceptedGoal };
  return { ...state, userProperties: profile };
}
