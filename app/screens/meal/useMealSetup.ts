import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { type MealState } from '@/app/state/meals/mealState';
import { MealScreenState, type EditableMeal, type MealRecord } from '@/app/state/meals/types';
import { newId } from '@/app/state/newId';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import {
  MealEditScreenMode,
  type MealRouteParams,
  MealScreenMode,
} from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { type FirstThreeMealsAnalytics } from './saving/useFirstThreeMealsAnalytics';
import { isFromFavorites, type MealNavigation, type MealRoute } from './visit';

type Params<Mode extends MealScreenMode> = Extract<MealRouteParams, { mode: Mode }>;

const UNTOUCHED = { ingredientIdsForDelete: [], dietaryTagsNeedUpdate: false };

const update = (changes: Partial<MealState>) =>
  store.dispatch(Actions.MealState.update({ ...UNTOUCHED, ...changes }));

const toRecord = (meal: EditableMeal): MealRecord => toMealRecord(meal, meal.id ?? newId());

/** The meal of the diary or the favourites that is opened for editing. */
function findStoredMeal(params: MealRouteParams): MealRecord | undefined {
  if (params.mode !== MealScreenMode.edit) return undefined;
  const state = store.getState();
  const { mealId, date } = params;
  const favorite = isFromFavorites(params)
    ? Selectors.FavoriteMeals.getMealById(state, mealId)
    : undefined;
  return favorite ?? Selectors.MealsDiary.getMealById(state, mealId, date);
}

async function prepareAnalysis(params: Params<MealScreenMode.analyze>, signal: AbortSignal) {
  const photoUri = 'photoUri' in params ? params.photoUri : undefined;
  const stored = await PhotoStorage.ensurePhotoInAppStorage(photoUri, 'meal');
  if (signal.aborted) return false;
  update({
    photo: stored?.photoPath,
    photoThumb: stored?.thumbPath,
    meal: undefined,
    mealScreenState: photoUri && !stored ? MealScreenState.scanFailed : MealScreenState.analyzing,
    scanComment: undefined,
    responseHistory: undefined,
    barcode: 'barcode' in params ? params.barcode : undefined,
    userDescription: 'userDescription' in params ? params.userDescription : undefined,
    speechUserDescription:
      'speechUserDescription' in params ? params.speechUserDescription : undefined,
  });
  return true;
}

interface MealSetupOptions {
  route: MealRoute;
  navigation: MealNavigation;
  analytics: FirstThreeMealsAnalytics;
}

/** Fills the meal state for one visit of the screen, and empties it after the visit. */
export function useMealSetup({ route: { params }, navigation, analytics }: MealSetupOptions) {
  const [original] = useState(() => findStoredMeal(params));
  const isHandedOver = useRef(false);
  const visit = useRef<AbortController>(undefined);

  async function analyse(signal: AbortSignal) {
    if (params.mode !== MealScreenMode.analyze) return;
    if (await prepareAnalysis(params, signal)) analytics.trackLoggingStarted();
  }

  const setUp = useEffectEvent((signal: AbortSignal) => {
    switch (params.mode) {
      case MealScreenMode.analyze:
        void analyse(signal);
        break;
      case MealScreenMode.manual:
        update({
          photo: undefined,
          photoThumb: undefined,
          meal: toRecord(params.meal),
          mealScreenState: MealScreenState.result,
          scanComment: undefined,
        });
        break;
      case MealScreenMode.result:
        update({
          photo: params.meal.imgPath,
          photoThumb: params.meal.imgThumbPath,
          meal: toRecord(params.meal),
          mealScreenState: MealScreenState.result,
        });
        break;
      case MealScreenMode.edit:
        update({
          photo: original?.imgPath,
          photoThumb: original?.imgThumbPath,
          meal: original,
          mealScreenState: MealScreenState.edit,
          scanComment: undefined,
        });
        if (params.openEditorImmediately) {
          navigation.navigate(NavigatorScreens.MealEdit, { mode: MealEditScreenMode.meal });
        }
    }
  });

  const cleanUp = useEffectEvent(() => {
    // The next screen goes on with the same meal.
    if (isHandedOver.current) return;
    update({
      photo: undefined,
      photoThumb: undefined,
      meal: undefined,
      mealScreenState: undefined,
      scanComment: undefined,
    });
  });

  useEffect(() => {
    const own = new AbortController();
    visit.current = own;
    setUp(own.signal);
    return () => {
      own.abort();
      cleanUp();
    };
  }, []);

  return {
    /** The stored meal as it was when the visit began. */
    original,
    /** Recognises the same capture again. */
    retry() {
      const { photo, barcode, userDescription, speechUserDescription } =
        Selectors.MealState.getState(store.getState());
      if (photo || barcode || userDescription || speechUserDescription) {
        store.dispatch(Actions.MealState.update({ mealScreenState: MealScreenState.analyzing }));
      } else if (visit.current) {
        // The photo couldn't even be stored.
        void analyse(visit.current.signal);
      }
    },
    /** Shows an analysed meal in a screen of its own, so that going back doesn't analyse again. */
    navigateToAnalyzedResult(meal: MealRecord) {
      isHandedOver.current = true;
      analytics.skipAbandonTracking();
      navigation.replace(NavigatorScreens.Meal, {
        mode: MealScreenMode.result,
        meal,
        fromFavoriteMealInputEntry: false,
        fromAnalyze: true,
      });
    },
  };
}
