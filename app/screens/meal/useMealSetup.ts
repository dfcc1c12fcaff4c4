import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { getDateTimeForDate } from '@/app/state/dates';
import { mealState, type MealState } from '@/app/state/meals/mealState';
import { useMealSession } from '@/app/state/meals/MealSession';
import { MealScreenState, type EditableMeal, type MealRecord } from '@/app/state/meals/types';
import { newId } from '@/app/state/newId';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import {
  type MealEditParams,
  MealEditScreenMode,
  type MealRouteParams,
  MealScreenMode,
} from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { type FirstThreeMealsAnalytics } from './saving/useFirstThreeMealsAnalytics';
import { UNDETECTED_DIETARY_TAG } from './tags/dietaryTags';
import { useOpenFixResult } from './useOpenFixResult';
import { isFromFavorites, type MealNavigation, type MealRoute } from './mealNavigation';

type Params<Mode extends MealScreenMode> = Extract<MealRouteParams, { mode: Mode }>;

const toRecord = (meal: EditableMeal): MealRecord => toMealRecord(meal, meal.id ?? newId());

function findStoredMeal(params: MealRouteParams): MealRecord | undefined {
  if (params.mode !== MealScreenMode.edit) return undefined;
  const state = store.getState();
  const { mealId, date } = params;
  const favorite = isFromFavorites(params)
    ? Selectors.FavoriteMeals.getMealById(state, mealId)
    : undefined;
  return favorite ?? Selectors.MealsDiary.getMealById(state, mealId, date);
}

/** Initial state of a meal that needs no analysis, so that the first render is complete. */
export function getInitialMealState({ params }: MealRoute): MealState | undefined {
  if (params.resumed || params.mode === MealScreenMode.analyze) return undefined;
  const isStored = params.mode === MealScreenMode.edit;
  const meal = isStored ? findStoredMeal(params) : toRecord(params.meal);
  return {
    ...mealState.getInitialState(),
    mealScreenState: isStored ? MealScreenState.edit : MealScreenState.result,
    meal,
    photo: meal?.imgPath,
    photoThumb: meal?.imgThumbPath,
  };
}

async function prepareCapture(params: Params<MealScreenMode.analyze>): Promise<Partial<MealState>> {
  const { mode, selectedDate, ...capture } = params;
  const capturedAt = getDateTimeForDate(selectedDate);
  if (!('photoUri' in capture)) {
    return { ...capture, capturedAt, mealScreenState: MealScreenState.analyzing };
  }
  const storedPhoto = await PhotoStorage.ensurePhotoInAppStorage(capture.photoUri, 'meal');
  return {
    capturedAt,
    photo: storedPhoto?.photoPath,
    photoThumb: storedPhoto?.thumbPath,
    mealScreenState: storedPhoto ? MealScreenState.analyzing : MealScreenState.scanFailed,
  };
}

interface MealSetupOptions {
  route: MealRoute;
  navigation: MealNavigation;
  analytics: FirstThreeMealsAnalytics;
}

/** Analyzes the capture, restores the draft or opens the editor, depending on the route params. */
export function useMealSetup({ route: { params }, navigation, analytics }: MealSetupOptions) {
  const { mealSessionId, getMealState, changeMeal } = useMealSession();
  const [originalMeal] = useState(() => findStoredMeal(params));
  const openFixResult = useOpenFixResult();
  const isMounted = useRef(false);

  const update = (changes: Partial<MealState>) => changeMeal(Actions.MealState.update(changes));

  async function analyze() {
    if (params.mode !== MealScreenMode.analyze) return;
    const capturedState = await prepareCapture(params);
    if (!isMounted.current) return;
    update(capturedState);
    analytics.trackLoggingStarted();
  }

  /** Recognizes the same capture again. */
  function retry() {
    const { photo, barcode, userDescription, speechUserDescription } = getMealState();
    if (photo || barcode || userDescription || speechUserDescription) {
      update({ mealScreenState: MealScreenState.analyzing });
    } else {
      // Saving the photo failed, so it is saved again first.
      void analyze();
    }
  }

  /**
   * Restores the meal, and the sheet on top of it with its unsaved input. Failed requests are sent
   * again, since reloading the page cancels them.
   */
  function restore(savedState: MealState) {
    const { meal, sheetInput, mealScreenState, failure } = savedState;
    const areTagsMissing = meal?.dietaryTags?.some(
      ({ title }) => title === UNDETECTED_DIETARY_TAG.title,
    );
    update({ ...savedState, ...(areTagsMissing && { dietaryTagsNeedUpdate: true }) });
    if (!sheetInput) {
      if (mealScreenState === MealScreenState.scanFailed && failure) retry();
      return;
    }
    if ('comment' in sheetInput) return openFixResult(sheetInput.title, sheetInput.comment);
    navigation.navigate(NavigatorScreens.MealEdit, {
      ...(sheetInput.sheet as MealEditParams),
      visit: mealSessionId,
    });
  }

  const setUp = useEffectEvent(() => {
    if (params.resumed) return restore(params.resumed);
    if (params.mode === MealScreenMode.analyze) return void analyze();
    if (params.mode === MealScreenMode.edit && params.openEditorImmediately) {
      navigation.navigate(NavigatorScreens.MealEdit, {
        mode: MealEditScreenMode.meal,
        visit: mealSessionId,
      });
    }
  });

  useEffect(() => {
    isMounted.current = true;
    setUp();
    return () => {
      isMounted.current = false;
    };
  }, []);

  return {
    /** The stored meal, as it was when the screen was opened. */
    originalMeal,
    retry,
  };
}
