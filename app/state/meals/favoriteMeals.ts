import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { toMealRecord } from './toMealRecord';
import { type EditableMeal, type MealRecord } from './types';

interface FavoriteMealsState {
  meals: MealRecord[];
}

const initialState: FavoriteMealsState = { meals: [] };

export const favoriteMeals = createSlice({
  name: 'favoriteMeals',
  initialState,
  reducers: {
    /** No other favorite may have the same ID. */
    addFavoriteMeal(state, { payload }: PayloadAction<MealRecord>) {
      state.meals.push(payload);
    },
    removeFavoriteMeal(state, { payload: mealId }: PayloadAction<string>) {
      state.meals = state.meals.filter(meal => meal.id !== mealId);
    },
    updateFavoriteMeal(
      state,
      {
        payload: { mealId, editableMeal },
      }: PayloadAction<{ mealId: string; editableMeal: EditableMeal }>,
    ) {
      const index = state.meals.findIndex(meal => meal.id === mealId);
      if (index >= 0) state.meals[index] = toMealRecord(editableMeal, mealId);
    },
    removeAll: () => initialState,
  },
});

type WithFavoriteMeals = { favoriteMeals: FavoriteMealsState };

const getMeals = (state: WithFavoriteMeals) => state.favoriteMeals.meals;

export const favoriteMealsSelectors = {
  getMeals,
  getMealById: (state: WithFavoriteMeals, id: string) =>
    getMeals(state).find(meal => meal.id === id),
  getTotal: (state: WithFavoriteMeals) => getMeals(state).length,
};
