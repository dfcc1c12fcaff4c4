import { StyleSheet, View } from 'react-native';
import { KeepAppOpenNotice } from '@/app/screens/recognition';
import { Loader } from './Loader';
import { useCaloriesByKerno } from './useCaloriesByKerno';

/** Shown while a photo is saved and the meal is recognized. */
export function AnalyzingContent() {
  useCaloriesByKerno();

  return (
    <View style={styles.box}>
      <Loader style={styles.loader} />
      <KeepAppOpenNotice />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  loader: { marginTop: 80 },
});
