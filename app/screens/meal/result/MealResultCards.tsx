import { StyleSheet, View } from 'react-native';
import { isFromAnalysis, type MealRoute } from '../mealNavigation';
import { MealCards } from './MealCards';
import { MealSummary } from './MealSummary';
import { useAnnounceCalories } from './useCurrentMeal';

export function MealResultCards({ route }: { route: MealRoute }) {
  useAnnounceCalories();

  return (
    <View style={styles.content}>
      <MealSummary />
      <MealCards isRefinable={isFromAnalysis(route.params)} />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, paddingBottom: 8 } });
