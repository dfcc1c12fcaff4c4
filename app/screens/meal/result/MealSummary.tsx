import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useMealState } from '@/app/state/meals/MealSession';
import { Icons } from '@/app/ui/icons';
import { DishName } from '@/app/ui/text';
import { useFoodLabel } from '@/app/ui/text/useFoodLabel';
import { MealPhoto } from '@/app/ui/images/MealPhoto';
import { Typography, useTheme } from '@/app/ui/theme';
import { MealDietaryTags } from '../tags/MealDietaryTags';
import { useDietaryTagsByIngredients } from '../tags/useDietaryTagsByIngredients';
import { useHealthinessText } from '../useHealthinessText';
import { useCurrentMeal } from './useCurrentMeal';

export const PHOTO_TO_WINDOW_WIDTH = 0.298;

function useMealSummaryStyles() {
  const colors = useTheme();
  const { width } = useWindowDimensions();
  const photoSize = Math.round(width * PHOTO_TO_WINDOW_WIDTH);

  return StyleSheet.create({
    box: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingStart: 12, paddingEnd: 4 },
    texts: { flex: 1, alignItems: 'flex-start', gap: 8 },
    healthiness: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    healthinessText: {
      ...Typography.Footnote13Semibold,
      color: colors.textSecondary,
      flexShrink: 1,
    },
    name: {
      ...Typography.Title24Bold,
      color: colors.text,
      maxWidth: '100%',
    },
    photo: { width: photoSize, height: photoSize, borderRadius: photoSize / 2 },
  });
}

export function MealSummary() {
  const getHealthinessText = useHealthinessText();
  const getFoodLabel = useFoodLabel();
  const colors = useTheme();
  const styles = useMealSummaryStyles();
  const meal = useCurrentMeal();
  const { photo, ingredientIdsForDelete: deletedIndexes, dietaryTagsNeedUpdate } = useMealState();
  const remainingIngredients =
    meal.ingredients?.filter((_, index) => !deletedIndexes.includes(index)) ?? [];
  useDietaryTagsByIngredients({
    ingredientNames: remainingIngredients.map(({ name }) => name),
    shouldUpdate: dietaryTagsNeedUpdate,
  });

  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        {meal.usefulness !== undefined && (
          <Pressable
            // Only for analytics: not focusable, and screen readers read the text inside.
            accessible={false}
            tabIndex={-1}
            onPress={AnalyticsEvents.Meal.healthinessTap}
            style={styles.healthiness}
          >
            <Icons.px28.Wellness width={14} height={14} fill={colors.danger} />
            <Text style={styles.healthinessText}>{getHealthinessText(meal.usefulness)}</Text>
          </Pressable>
        )}
        <DishName
          accessibilityRole="header"
          accessibilityLabel={getFoodLabel(meal.name, meal.macrosTotal.kcal)}
          style={styles.name}
        >
          {meal.name}
        </DishName>
        <MealDietaryTags tags={meal.dietaryTags} isLoading={dietaryTagsNeedUpdate} />
      </View>
      <MealPhoto path={meal.imgPath ?? photo} style={styles.photo} />
    </View>
  );
}
