import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useMealState } from '@/app/state/meals/MealSession';
import { type MealRecord, MealScreenState } from '@/app/state/meals/types';
import { DishName, AutoSizeText } from '@/app/ui/text';
import { useFoodLabel } from '@/app/ui/text/useFoodLabel';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { useHealthinessText } from '../useHealthinessText';
import { useHeaderStyles } from './Header.styles';

/** Dark enough for white text on white food from the first line of the name. */
const SHADE = {
  colors: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.44)', 'rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 1)'],
  locations: [0, 0.4, 0.9, 1],
} as const;
/** For the orange background that replaces a missing photo. */
const WARM_SHADE = {
  colors: ['rgba(112, 32, 16, 0)', 'rgba(112, 32, 16, 0.64)', 'rgba(112, 32, 16, 1)'],
  locations: [0, 0.6, 1],
} as const;

interface MealHeadingProps {
  meal: Pick<MealRecord, 'name' | 'usefulness'> & Partial<Pick<MealRecord, 'macrosTotal'>>;
  hasPhoto: boolean;
  onHealthinessPress?: () => void;
}

/** Name and healthiness of a dish, over the lower part of its photo. */
export function MealHeading({ meal, hasPhoto, onHealthinessPress }: MealHeadingProps) {
  const getHealthinessText = useHealthinessText();
  const getFoodLabel = useFoodLabel();
  const colors = useTheme();
  const styles = useHeaderStyles();

  // The card layout shows both in its content.
  if (useIsCardLayout()) return null;

  return (
    <LinearGradient
      {...(hasPhoto ? SHADE : WARM_SHADE)}
      pointerEvents="box-none"
      style={styles.texts}
    >
      {meal.usefulness !== undefined && (
        <Pressable
          // Only for analytics: not focusable, and screen readers read the text inside.
          accessible={false}
          tabIndex={-1}
          disabled={!onHealthinessPress}
          onPress={onHealthinessPress}
          style={styles.healthiness}
        >
          <Icons.px28.Wellness width={16} height={16} fill={colors.error} />
          <AutoSizeText style={styles.healthinessText}>
            {getHealthinessText(meal.usefulness)}
          </AutoSizeText>
        </Pressable>
      )}
      <DishName
        accessibilityRole="header"
        accessibilityLabel={meal.macrosTotal && getFoodLabel(meal.name, meal.macrosTotal.kcal)}
        numberOfLines={5}
        maxFontScale={1.4}
        style={styles.name}
      >
        {meal.name}
      </DishName>
    </LinearGradient>
  );
}

export function Header() {
  const { meal, mealScreenState, photo } = useMealState();
  const isShown =
    mealScreenState === MealScreenState.result || mealScreenState === MealScreenState.edit;

  if (!isShown || !meal) return null;

  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      <MealHeading
        meal={meal}
        hasPhoto={!!photo}
        onHealthinessPress={AnalyticsEvents.Meal.healthinessTap}
      />
    </Animated.View>
  );
}
