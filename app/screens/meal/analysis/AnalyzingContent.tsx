import { StyleSheet, View } from 'react-native';
import { KeepAppOpenNotice } from '@/app/screens/recognition';
import { useMealState } from '@/app/state/meals/MealSession';
import { MealScreenState } from '@/app/state/meals/types';
import { Loader } from './Loader';
import { MealRecognizer } from './MealRecognizer';

/** Shown while a photo is saved and the meal is recognized. */
export function AnalyzingContent() {
  const { mealScreenState } = useMealState();

  return (
    <View style={styles.box}>
      <Loader style={styles.loader} />
      <KeepAppOpenNotice />
      {mealScreenState === MealScreenState.analyzing && <MealRecognizer />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  loader: { marginTop: 80 },
});
