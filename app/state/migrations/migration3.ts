/*
 * Derives the user's goal and a `weights` slice with a single entry from the onboarding answers,
 * using defaults for missing ones.
 */
import dayjs from 'dayjs';
import { DATE_STRING_FORMAT } from '../meals/types';
import { type PlainObject } from '../persistence/patches';
import { UsageTarget } from '../userProperties/enums';
import { toPlainObject } from './plainObjects';

const DEFAULT_WEIGHT_KG = 75;

/** Moves the goal out of the onboarding answers, and creates the first weight from them. */
export function migration3(state: PlainObject): PlainObject {
  const userProperties = toPlainObject(state.userProperties);
  const answers = toPlainObject(userProperties.onboardingData);
  // The weight is dated on the local day of the migration. This string is the ID, the key and the
  // date of the entry, which must match.
  const date = dayjs().format(DATE_STRING_FORMAT);
  return {
    ...state,
    userProperties: {
      ...userProperties,
      usageTarget: answers.achieve || UsageTarget.somethingElse,
    },
    weights: {
      ids: [date],
      entities: { [date]: { date, value: answers.weight ?? DEFAULT_WEIGHT_KG } },
    },
  };
}
