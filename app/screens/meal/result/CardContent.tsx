import { StyleSheet, View } from 'react-native';
import { isFromAnalysis, type MealRoute } from '../visit';
import { MealCards } from './MealCards';
import { MealSummary } from './MealSummary';
import { useSaidCalories } from './shownMeal';

/** What the meal is, and all that it holds. */
export function CardContent({ route }: { route: MealRoute }) {
  useSaidCalories();

  return (
    <View style={styles.content}>
      <MealSummary />
      <MealCards isRefinable={isFromAnalysis(route.params)} />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, paddingBottom: 8 } });
