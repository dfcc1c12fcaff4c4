import { useDeferredValue } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { useMealState } from '@/app/state/meals/MealSession';
import { ActionButton, ActionButtonVariant, PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { AutoSizeText } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { isFromAnalysis, type MealRoute } from '../mealNavigation';
import { DeletableIngredientItem } from './DeletableIngredientItem';
import { useMealResultSheetStyles } from './MealResultSheet.styles';
import { getIngredientValues } from './getIngredientValues';
import { MealTiles } from './MealTiles';
import { useAnnounceCalories, useCurrentMeal } from './useCurrentMeal';
import { useResultActions } from './useResultActions';

export function MealResultSheet({ route }: { route: MealRoute }) {
  const { t } = useTranslation();
  const styles = useMealResultSheetStyles();
  const actions = useResultActions();
  useAnnounceCalories();
  // The nutrients render first, the ingredients in a deferred render.
  const shouldRenderAll = useDeferredValue(true, false);

  return (
    <View>
      <View style={styles.handle} />
      <AutoSizeText accessibilityRole="header" style={styles.heading}>
        {t('meal.caloriesMacros')}
      </AutoSizeText>
      <MealTiles onPress={actions.openMealEdit} />
      <Text accessibilityRole="header" style={[styles.heading, styles.ingredientsHeading]}>
        {t('meal.ingredients')}
      </Text>
      {shouldRenderAll && <Ingredients route={route} actions={actions} />}
    </View>
  );
}

interface IngredientsProps {
  route: MealRoute;
  actions: ReturnType<typeof useResultActions>;
}

function Ingredients({ route, actions }: IngredientsProps) {
  const { t } = useTranslation();
  const styles = useMealResultSheetStyles();
  const { ingredients = [] } = useCurrentMeal();
  const { ingredientIdsForDelete: deletedIndexes } = useMealState();

  return (
    <>
      {ingredients.map((ingredient, index) => (
        <DeletableIngredientItem
          key={`${ingredient.name}-${index}`}
          {...getIngredientValues(ingredient)}
          isDeleted={deletedIndexes.includes(index)}
          onPress={() => actions.openIngredient(index)}
          onDelete={() => actions.markIngredientDeleted(index)}
          onRevert={() => actions.restoreIngredient(index)}
          style={styles.ingredient}
        />
      ))}
      <AddIngredient onPress={actions.addIngredient} />
      {isFromAnalysis(route.params) && (
        <View style={styles.correction}>
          <Text style={styles.correctionText}>{t('meal.wantToRefineYourResult')}</Text>
          <ActionButton
            title={t('meal.fixResult')}
            variant={ActionButtonVariant.gray}
            onPress={actions.openFixResult}
          />
        </View>
      )}
    </>
  );
}

const ADD_HIT_SLOP = 16;

function AddIngredient({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useMealResultSheetStyles();

  return (
    <PressableScale
      accessibilityLabel={t('meal.addNewIngredient')}
      hitSlop={ADD_HIT_SLOP}
      withHaptic
      onPress={onPress}
      style={styles.add}
      containerStyle={styles.addContainer}
    >
      <Icons.px24.Plus fill={colors.text} />
      <Text style={styles.addText}>{t('meal.addNewIngredient')}</Text>
    </PressableScale>
  );
}
