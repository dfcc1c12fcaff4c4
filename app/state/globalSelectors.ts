import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import {
  physicalActivitiesSelectors,
  type WithPhysicalActivities,
} from './body/physicalActivities';
import { stepsSelectors, type WithSteps } from './body/steps';
import { type WithWater } from './body/water';
import { weightsSelectors, type WithWeights } from './body/weights';
import { parseDay, toDayKey, toDayNumber } from './dates';
import { type WithFasting } from './fasting/fasting';
import { FastingStatus } from './fasting/types';
import { findSaferGoal } from './formulas/findSaferGoal';
import { isWeightGoalHealthy } from './formulas/weightLossSafety';
import {
  getCheatMealDays,
  getMinDCIFor,
  getCheatMealAdjustment,
} from './formulas/nutritionFormulas';
import { type WithMealsDiary } from './meals/mealsDiarySelectors';
import { Gender, UsageTarget } from './userProperties/enums';
import { toCalorieGoalInput } from './userProperties/toCalorieGoalInput';
import { type WithUserProperties } from './userProperties/userProperties';

type WithBurnedCalories = WithSteps & WithPhysicalActivities;

const selectBurnedCaloriesByDate =
  (date: string) =>
  (state: WithBurnedCalories): number =>
    stepsSelectors.selectStepsByDate(state, date).caloriesBurned +
    physicalActivitiesSelectors.selectActivitiesByDate(state, date).totalCaloriesBurned;

function selectIsCheatMealDay({ userProperties }: WithUserProperties, date: string): boolean {
  const day = parseDay(date);
  return !!day && getCheatMealDays(userProperties.weekends).includes(dayjs(day).day() || 7);
}

/** Positive on cheat meal days. Negative or 0, but never -0, on all others. */
function selectCheatMealBonus(state: WithUserProperties, date: string): number {
  const { userProperties } = state;
  const { bonus, reduction } = getCheatMealAdjustment(
    toCalorieGoalInput(userProperties),
    userProperties.calorieNorm,
  );
  return selectIsCheatMealDay(state, date) ? bonus : 0 - reduction;
}

/** The calorie goal of a day, for its day key or a date-time. */
function selectDCIForDate(state: WithUserProperties & WithBurnedCalories, date: string): number {
  const day = toDayKey(date);
  const { calorieNorm, addBurnedCalories } = state.userProperties;
  const burned = addBurnedCalories ? selectBurnedCaloriesByDate(day)(state) : 0;
  return calorieNorm + burned + selectCheatMealBonus(state, day);
}

/** False until the fasting introduction is completed, even if the timer is running. */
const selectIsFasting = ({ userProperties, fasting }: WithUserProperties & WithFasting): boolean =>
  userProperties.isFastingOnboardingCompleted && fasting.status === FastingStatus.fasting;

const selectPlannedFastEnd = (state: WithUserProperties & WithFasting): number =>
  selectIsFasting(state) ? state.fasting.plannedEndDate : 0;

/** Whether the app may prompt the user to lose weight, fast or weigh in. */
function selectCanPromoteWeightLoss(
  state: WithUserProperties & WithWeights,
  today: string,
): boolean {
  const profile = toCalorieGoalInput(state.userProperties);
  const weight = weightsSelectors.selectCurrentWeight(state, today)?.value ?? profile.weight;
  return isWeightGoalHealthy({
    ...profile,
    usageTarget: UsageTarget.loseWeight,
    // For users who want to gain weight, the current weight counts instead of the target.
    targetWeight: Math.min(weight || Infinity, profile.targetWeight || Infinity),
  });
}

/**
 * Returns a higher calorie goal if the current one is unsafe and the user should be asked about it:
 * not within a week of the last answer, unless they have lost another kilogram.
 */
function selectSaferGoal(state: WithUserProperties & WithWeights, today: string) {
  const { calorieNorm, saferGoalAnswer, weight: startWeight } = state.userProperties;
  const weight = weightsSelectors.selectCurrentWeight(state, today)?.value ?? startWeight;
  const goal = findSaferGoal(toCalorieGoalInput(state.userProperties), weight, calorieNorm);
  if (!goal || !weight) return undefined;
  if (saferGoalAnswer && weight > saferGoalAnswer.weight - 1) {
    // The date is in the future if the device's clock was wrong.
    const daysSinceAnswer = Math.abs(toDayNumber(today) - toDayNumber(saferGoalAnswer.date));
    if (daysSinceAnswer < 7) return undefined;
  }
  return { goal, weight };
}

/** Days after today that have records, because the device's clock was ahead. */
const selectDaysAhead = createSelector(
  [
    (state: WithMealsDiary) => state.mealsDiary.ids,
    (state: WithWater) => state.water.ids,
    physicalActivitiesSelectors.selectAll,
    (_: unknown, today: string) => today,
  ],
  (diary, water, activities, today) =>
    [...new Set([...diary, ...water, ...activities.map(({ date }) => toDayKey(date))])]
      .filter(day => day > today)
      .sort(),
);

export const globalSelectors = {
  selectIsFasting,
  selectPlannedFastEnd,
  selectCanPromoteWeightLoss,
  selectSaferGoal,
  selectBurnedCaloriesByDate,
  selectIsCheatMealDay,
  selectCheatMealBonus,
  selectDCIForDate,
  selectDaysAhead,
  /** The lowest daily goal that the user can set. */
  selectMinDCI: ({ userProperties }: WithUserProperties): number =>
    getMinDCIFor(userProperties.gender === Gender.male),
};
