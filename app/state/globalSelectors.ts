import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import {
  physicalActivitiesSelectors,
  type WithPhysicalActivities,
} from './body/physicalActivities';
import { stepsSelectors, type WithSteps } from './body/steps';
import { type WithWater } from './body/water';
import { weightsSelectors, type WithWeights } from './body/weights';
import { readDay, toDayKey } from './dates';
import { type WithFasting } from './fasting/fasting';
import { FastingStatus } from './fasting/types';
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

/** Makes a selector of the calories burned on a day by steps and activities; today's by default. */
const selectBurnedCaloriesByDate =
  (date: string = toDayKey()) =>
  (state: WithBurnedCalories): number =>
    stepsSelectors.selectStepsByDate(state, date).caloriesBurned +
    physicalActivitiesSelectors.selectActivitiesByDate(state, date).totalCaloriesBurned;

/** Whether the person eats more on that day of the week. */
function selectIsCheatMealDay({ userProperties }: WithUserProperties, date: string): boolean {
  const day = readDay(date);
  return !!day && getCheatMealDays(userProperties.weekends).includes(dayjs(day).day() || 7);
}

/** What the day's goal gains by being a day of eating more, or loses to those days. */
function selectCheatMealBonus(state: WithUserProperties, date: string): number {
  const { userProperties } = state;
  const { bonus, reduction } = getCheatMealAdjustment(
    toCalorieGoalInput(userProperties),
    userProperties.calorieNorm,
  );
  return selectIsCheatMealDay(state, date) ? bonus : 0 - reduction;
}

/** The day's energy goal; today's when the date is absent or can't be read. */
function selectDCIForDate(state: WithUserProperties & WithBurnedCalories, date?: string): number {
  const day = readDay(date) ?? toDayKey();
  const { calorieNorm, addBurnedCalories } = state.userProperties;
  const burned = addBurnedCalories ? selectBurnedCaloriesByDate(day)(state) : 0;
  return calorieNorm + burned + selectCheatMealBonus(state, day);
}

/** Whether a fast is running: the timer runs unseen until the person has been introduced to it. */
const selectIsFasting = ({ userProperties, fasting }: WithUserProperties & WithFasting): boolean =>
  userProperties.isFastingOnboardingCompleted && fasting.status === FastingStatus.fasting;

/** Until when the person means to fast; 0 while no fast is running. */
const selectPlannedFastEnd = (state: WithUserProperties & WithFasting): number =>
  selectIsFasting(state) ? state.fasting.plannedEndDate : 0;

/** Whether anything may call the person to losing weight, to fasting or to the scales. */
function selectCanPromoteWeightLoss(state: WithUserProperties & WithWeights): boolean {
  const profile = toCalorieGoalInput(state.userProperties);
  const weight = weightsSelectors.selectCurrentWeight(state)?.value ?? profile.weight;
  return isWeightGoalHealthy({
    ...profile,
    usageTarget: UsageTarget.loseWeight,
    // Who is to gain some is as light as they are.
    targetWeight: Math.min(weight || Infinity, profile.targetWeight || Infinity),
  });
}

/** The days to come that hold something already, since the device's clock was ahead, in order. */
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

/** Selectors over several slices. */
export const globalSelectors = {
  selectIsFasting,
  selectPlannedFastEnd,
  selectCanPromoteWeightLoss,
  selectBurnedCaloriesByDate,
  selectIsCheatMealDay,
  selectCheatMealBonus,
  selectDCIForDate,
  selectDaysAhead,
  /** The least daily goal that the person may set. */
  selectMinDCI: ({ userProperties }: WithUserProperties): number =>
    getMinDCIFor(userProperties.gender === Gender.male),
};
