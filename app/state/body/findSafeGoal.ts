import { isHealthyWeight } from '@/app/state/formulas/weightLossSafety';
import {
  DAILY_KCAL_PER_WEEKLY_KG,
  getCalculatedMacros,
} from '@/app/state/formulas/nutritionFormulas';
import { UsageTarget } from '@/app/state/userProperties/enums';
import {
  getMaintainedWeight,
  toCalorieGoalInput,
} from '@/app/state/userProperties/toCalorieGoalInput';
import { type UserProperties } from '@/app/state/userProperties/types';
import { userProperties, type WithUserProperties } from '@/app/state/userProperties/userProperties';
import { getChangedWeightDate, weightsSelectors, type WithWeights } from './weights';

type State = WithWeights & WithUserProperties;

/** Kilocalories per day. With a smaller deficit it takes years to lose a kilogram. */
const MIN_DEFICIT = 10;

/** Normal variation of a weight from day to day, in kilograms. */
const WEIGHT_FLUCTUATION = 1;

type NewGoal = Pick<UserProperties, 'calorieNorm' | 'goalChange'>;

/** A calorie goal that is updated together with the target already takes it into account. */
const changesTarget = (action: unknown, { userProperties: { targetWeight } }: State): boolean =>
  userProperties.actions.update.match(action) &&
  action.payload.calorieNorm === undefined &&
  action.payload.targetWeight !== undefined &&
  action.payload.targetWeight !== targetWeight;

const isTooLow = ({ userProperties: { height } }: State, kilograms?: number): boolean =>
  !isHealthyWeight(kilograms, height);

/** Returns the current goal change if the day's weight caused it or, without a day, the target. */
function findRaise({ userProperties: profile }: State, day: string | undefined) {
  const isRaised = getMaintainedWeight(profile) !== undefined;
  return isRaised && profile.goalChange?.day === day ? profile.goalChange : undefined;
}

/** Whether the goal was checked since the user became underweight. False after a recovery. */
function wasGoalChecked(state: State): boolean {
  const day = state.userProperties.goalChange?.day;
  if (day === undefined) return false;
  return weightsSelectors
    .selectAll(state)
    .every(({ date, value }) => date <= day || isTooLow(state, value - WEIGHT_FLUCTUATION));
}

/** Returns the previous goal if the weight or target that raised it has been corrected. */
function restoreGoal(after: State, day: string | undefined): NewGoal | undefined {
  const raise = findRaise(after, day);
  if (!raise) return undefined;
  const corrected = day === undefined ? undefined : after.weights.entities[day];
  const current = weightsSelectors.selectCurrentWeight(after);
  const { targetWeight } = after.userProperties;
  const weights = [corrected?.value, current?.value, targetWeight];
  if (weights.some(kilograms => isTooLow(after, kilograms))) return undefined;
  return {
    calorieNorm: raise.from,
    goalChange: { from: raise.to, to: raise.from, isUnread: true },
  };
}

/** Returns a goal that maintains the weight if losing more has become unsafe. */
function raiseGoal(before: State, after: State, day: string | undefined): NewGoal | undefined {
  const { userProperties: profile } = after;
  const { calorieNorm, goalChange, targetWeight } = profile;
  const current = weightsSelectors.selectCurrentWeight(after);
  const weight = current?.value ?? profile.weight;
  const usageTarget = UsageTarget.maintainCurrentWeight;
  const { dci } = getCalculatedMacros({ ...toCalorieGoalInput(profile), weight, usageTarget });
  // Losing more than 1 kg per week has to stop earlier, or the next weight would be too low.
  const excess = Math.max(0, (dci - calorieNorm) / DAILY_KCAL_PER_WEEKLY_KG - 1);
  const isUnderweight = !!weight && isTooLow(after, weight - excess);
  const raise = findRaise(after, day);

  const becomesUnsafe =
    day === undefined
      ? isTooLow(after, targetWeight) && !isTooLow(before, before.userProperties.targetWeight)
      : isUnderweight && (!!raise || !wasGoalChecked(after));
  if (!becomesUnsafe) return undefined;

  const underweightDate = isUnderweight ? current?.date : undefined;
  if (dci >= calorieNorm + MIN_DEFICIT) {
    const from = raise?.from ?? calorieNorm;
    return {
      calorieNorm: dci,
      goalChange: { from, to: dci, weight, day: underweightDate, isUnread: true },
    };
  }
  if (day === undefined || raise) return undefined;
  // The goal already maintains the weight. Stores that it was checked.
  const previousChange =
    goalChange?.to === calorieNorm ? goalChange : { from: calorieNorm, to: calorieNorm };
  return { calorieNorm, goalChange: { ...previousChange, day: underweightDate } };
}

/**
 * Raises the calorie goal when a new weight or target weight makes losing more unsafe, and restores
 * it when that weight is corrected. A calorie goal that the user sets afterwards stays.
 */
export function findSafeGoal(action: unknown, before: State, after: State): NewGoal | undefined {
  const day = getChangedWeightDate(action);
  if (day === undefined && !changesTarget(action, before)) return undefined;
  return restoreGoal(after, day) ?? raiseGoal(before, after, day);
}
