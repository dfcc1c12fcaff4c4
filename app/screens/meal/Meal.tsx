import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { MealSessionProvider, useMealState, useMealSession } from '@/app/state/meals/MealSession';
import { MealScreenState } from '@/app/state/meals/types';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { BottomBar } from './BottomBar';
import { Header } from './header/Header';
import { HeaderBackground } from './header/HeaderBackground';
import { useHeaderAnimation } from './header/useHeaderAnimation';
import { isSameMeal } from './isSameMeal';
import { useMealStyles } from './Meal.styles';
import { MealContent } from './MealContent';
import { PendingEditProvider, useApplyPendingEdit } from './pendingEdit';
import { useFirstThreeMealsAnalytics } from './saving/useFirstThreeMealsAnalytics';
import { useSaveMeal } from './saving/useSaveMeal';
import { TopButtons } from './topButtons/TopButtons';
import { useFavoriteMeal } from './useFavoriteMeal';
import { useSaveMealDraft } from './useSaveMealDraft';
import { getInitialMealState, useMealSetup } from './useMealSetup';
import { useScrollHeader } from './useScrollHeader';
import { isFromAnalysis, isFromFavorites, type MealScreenProps } from './mealNavigation';
import { areAllIngredientsDeleted, omitDeletedIngredients } from './omitDeletedIngredients';

const SCROLL_INTERVAL_MS = 16;

/** Meal screen, from the capture to the diary entry. */
export function Meal(props: MealScreenProps) {
  const [initialState] = useState(() => getInitialMealState(props.route));

  return (
    <MealSessionProvider mealSessionId={props.route.key} initialState={initialState}>
      <PendingEditProvider>
        <MealScreenContent {...props} />
      </PendingEditProvider>
    </MealSessionProvider>
  );
}

function MealScreenContent({ route, navigation }: MealScreenProps) {
  const { t } = useTranslation();
  const { params } = route;
  const isCardLayout = useIsCardLayout();
  const applyPendingEdit = useApplyPendingEdit();
  const analytics = useFirstThreeMealsAnalytics(route);
  const { originalMeal, retry } = useMealSetup({ route, navigation, analytics });
  const mealState = useMealState();
  const { getMealState } = useMealSession();
  const { meal, ingredientIdsForDelete, dietaryTagsNeedUpdate, sheetInput } = mealState;

  // Shows the analysis while the photo is still being saved.
  const stateBeforeSetup = isFromAnalysis(params) ? MealScreenState.analyzing : undefined;
  const state = mealState.mealScreenState ?? stateBeforeSetup;
  const isResult = state === MealScreenState.result;
  const isMealShown = isResult || state === MealScreenState.edit;
  const isOnGrayBackground = isCardLayout && isMealShown;
  const isDietaryTagsUpdating = isCardLayout && dietaryTagsNeedUpdate;

  useEffect(() => {
    if (isResult) AnalyticsEvents.Meal.Result.shown();
  }, [isResult]);

  const styles = useMealStyles({
    isCardLayout,
    isOnGrayBackground,
    isFailed: state === MealScreenState.scanFailed,
  });
  const { translationY, statusBarStyle, handleScroll } = useScrollHeader();
  const { photoStyle, titleStyle } = useHeaderAnimation(translationY);

  const saveMeal = useSaveMeal({
    route,
    navigation,
    originalMeal,
    isDietaryTagsUpdating,
    analytics,
  });
  const { isFavorite, toggle } = useFavoriteMeal({
    meal: omitDeletedIngredients(mealState),
    getMeal(id) {
      // Read after `applyPendingEdit`, which may have changed the meal.
      const editedMeal = applyPendingEdit() ? omitDeletedIngredients(getMealState()) : undefined;
      return editedMeal && { ...editedMeal, id };
    },
    canAdd: !isDietaryTagsUpdating,
  });

  // `originalMeal` is missing if the meal was deleted in another browser tab.
  const isChanged =
    params.mode === MealScreenMode.edit &&
    !!meal &&
    (!originalMeal || ingredientIdsForDelete.length > 0 || !isSameMeal(meal, originalMeal));
  const hasUnsavedChanges = isChanged || !!sheetInput;
  useSaveMealDraft(route, params.mode !== MealScreenMode.edit || hasUnsavedChanges);
  const isManualOrStored =
    params.mode === MealScreenMode.manual || params.mode === MealScreenMode.edit;
  const saveTitle =
    isResult || isChanged ? t(isManualOrStored ? 'meal.save' : 'meal.logFood') : undefined;
  const favorite =
    meal && isMealShown && !isFromFavorites(params)
      ? { isFavorite, toggle, isDisabled: isDietaryTagsUpdating && !isFavorite }
      : undefined;

  return (
    <View style={styles.screen}>
      <StatusBar
        animated
        style={isOnGrayBackground || statusBarStyle === 'dark-content' ? 'dark' : 'light'}
      />
      <Animated.View style={[styles.header, photoStyle]}>
        {!isOnGrayBackground && (
          <HeaderBackground
            isAnalyzing={state === MealScreenState.analyzing}
            // A restored draft shows its stored photo.
            preview={'photoUri' in params && !params.resumed ? params.photoUri : undefined}
          />
        )}
      </Animated.View>
      <TopButtons route={route} hasUnsavedChanges={hasUnsavedChanges} translationY={translationY} />
      <Animated.ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.scrollContent}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={SCROLL_INTERVAL_MS}
        showsVerticalScrollIndicator={false}
        onScroll={handleScroll}
      >
        <View style={styles.photoArea}>
          <Animated.View pointerEvents="box-none" style={[styles.title, titleStyle]}>
            <Header />
          </Animated.View>
        </View>
        <View style={styles.sheet}>
          {state && (
            <MealContent route={route} state={state} isCardLayout={isCardLayout} onRetry={retry} />
          )}
        </View>
      </Animated.ScrollView>
      {(saveTitle || favorite) && (
        <BottomBar
          isOnGrayBackground={isOnGrayBackground}
          saveTitle={saveTitle}
          isLoading={isDietaryTagsUpdating}
          isEmpty={areAllIngredientsDeleted(mealState)}
          onSave={saveMeal}
          favorite={favorite}
        />
      )}
    </View>
  );
}
