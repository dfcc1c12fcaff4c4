import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getDishImagePath } from '@/app/state/mealPlan/dishImages';
import { type ResolvedPlanMeal } from '@/app/state/mealPlan/MealPlanGenerator';
import { MealSessionProvider } from '@/app/state/meals/MealSession';
import { PressableScale } from '@/app/ui/buttons';
import { MealPhoto } from '@/app/ui/images/MealPhoto';
import { DishName } from '@/app/ui/text';
import { Icons } from '@/app/ui/icons';
import { PlanPreviewSource } from '@/app/ui/navigation/routeParams';
import { Typography, useTheme } from '@/app/ui/theme';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { BottomBar } from '../BottomBar';
import { PendingEditProvider, useApplyPendingEdit } from '../pendingEdit';
import { MealCards } from '../result/MealCards';
import { PHOTO_TO_WINDOW_WIDTH } from '../result/MealSummary';
import { MealDietaryTags } from '../tags/MealDietaryTags';
import { useFavoriteMeal } from '../useFavoriteMeal';
import { useScrollHeader } from '../useScrollHeader';
import { InstructionsCard } from './InstructionsCard';
import { PlannedCards } from './PlannedCards';
import { PlannedTopButtons } from './PlannedTopButtons';
import { PrepTimeBadge } from './PrepTimeBadge';
import { type PlannedDishProps, usePlannedDish } from './usePlannedDish';

/** Dish of the meal plan. In an accepted plan (`isLogging`), it can be edited and logged. */
export const MealPlanPreview = (props: PlannedDishProps) => (
  <MealSessionProvider mealSessionId={props.route.key}>
    <PendingEditProvider>
      <PlannedDish {...props} />
    </PendingEditProvider>
  </MealSessionProvider>
);

function PlannedDish(props: PlannedDishProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isCardLayout = useIsCardLayout();
  const applyPendingEdit = useApplyPendingEdit();
  const { plannedDish, meal, isEmpty, getEditedMeal, close, canSwap, swap, log } =
    usePlannedDish(props);
  const { translationY, statusBarStyle, handleScroll } = useScrollHeader();
  const { isFavorite, toggle } = useFavoriteMeal({
    meal,
    getMeal(id) {
      const editedMeal = applyPendingEdit() ? getEditedMeal() : undefined;
      return editedMeal && { ...editedMeal, id };
    },
  });
  const isLogging = props.route.params.source === PlanPreviewSource.logging;

  if (!plannedDish || !meal)
    return <View style={{ flex: 1, backgroundColor: colors.background }} />;

  const name = isLogging ? meal.name : t(plannedDish.nameKey);
  const tags = isLogging ? meal.dietaryTags : plannedDish.dietaryTags;

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <StatusBar
        animated
        style={isCardLayout || statusBarStyle === 'dark-content' ? 'dark' : 'light'}
      />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={handleScroll}
        contentContainerStyle={{ paddingBottom: isLogging ? 24 : bottom + 96 }}
      >
        {isCardLayout ? (
          <Summary dish={plannedDish} name={name} tags={tags} />
        ) : (
          <Hero dish={plannedDish} name={name} />
        )}
        <View
          style={[
            styles.content,
            { backgroundColor: colors.background },
            isCardLayout ? styles.plain : styles.sheet,
          ]}
        >
          {isLogging ? <MealCards /> : <PlannedCards dish={plannedDish} />}
          <InstructionsCard steps={plannedDish.stepKeys.map(key => t(key))} />
        </View>
      </ScrollView>
      {isLogging ? (
        <BottomBar
          isOnGrayBackground
          saveTitle={t('meal.logFood')}
          isLoading={false}
          isEmpty={isEmpty}
          onSave={log}
          favorite={{ isFavorite, toggle, isDisabled: false }}
        />
      ) : (
        canSwap && (
          <PressableScale
            accessibilityLabel={t('mealPlan.swap')}
            withHaptic
            onPress={swap}
            containerStyle={[styles.swapContainer, { bottom: bottom + 16 }]}
            style={[styles.swap, { backgroundColor: colors.card }]}
          >
            <Icons.px32.Swap fill={colors.text} />
          </PressableScale>
        )
      )}
      <PlannedTopButtons isLogging={isLogging} translationY={translationY} onClose={close} />
    </View>
  );
}

interface DishProps {
  dish: ResolvedPlanMeal;
  name: string;
}

/** Dark enough for white text on white food from the first line of the name. */
const SHADE = {
  colors: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.36)', 'rgba(0, 0, 0, 0.64)'],
  locations: [0, 0.4, 1],
} as const;

function Hero({ dish, name }: DishProps) {
  const colors = useTheme();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.hero, { minHeight: top + 320, paddingTop: top }]}>
      <MealPhoto isLarge path={getDishImagePath(dish.dishId)} style={StyleSheet.absoluteFill} />
      <LinearGradient {...SHADE} style={styles.heroTexts}>
        <PrepTimeBadge minutes={dish.prepMinutes} />
        <DishName
          accessibilityRole="header"
          maxFontScale={1.4}
          style={[styles.name, { color: colors.onDark }]}
        >
          {name}
        </DishName>
      </LinearGradient>
    </View>
  );
}

function Summary({
  dish,
  name,
  tags,
}: DishProps & { tags: ResolvedPlanMeal['dietaryTags'] | undefined }) {
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const size = Math.round(width * PHOTO_TO_WINDOW_WIDTH);

  return (
    <View style={[styles.summary, { paddingTop: top + 84 }]}>
      <View style={styles.texts}>
        <PrepTimeBadge minutes={dish.prepMinutes} variant="inline" />
        <DishName
          accessibilityRole="header"
          style={[styles.name, styles.besidePhoto, { color: colors.text }]}
        >
          {name}
        </DishName>
        <MealDietaryTags tags={tags} />
      </View>
      <Image source={dish.image} style={{ width: size, height: size, borderRadius: size / 2 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  hero: { justifyContent: 'flex-end' },
  heroTexts: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 120,
    paddingHorizontal: 24,
    paddingBottom: 56,
  },
  name: { ...Typography.Title24Bold, textAlign: 'center' },
  besidePhoto: { textAlign: 'auto', maxWidth: '100%' },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 12,
    marginBottom: 20,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 8 },
  content: { gap: 4 },
  plain: { paddingHorizontal: 12 },
  sheet: {
    marginTop: -32,
    borderTopStartRadius: 32,
    borderTopEndRadius: 32,
    paddingTop: 16,
    paddingHorizontal: 16,
  },
  swapContainer: { position: 'absolute', end: 16 },
  swap: {
    width: 64,
    height: 64,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.12)',
  },
});
