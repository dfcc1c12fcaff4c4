import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  branch,
  confetti,
  fridayAndSaturday,
  fridayToSunday,
  guidance,
  habit,
  intro,
  longTerm,
  SceneAnimation,
  LoadingRings,
  saturdayAndSunday,
  scales,
  turnPhone,
} from '@/app/ui/animations';
import { Typography, useTheme } from '@/app/ui/theme';

const SCENES = {
  intro,
  longTerm,
  guidance,
  habit,
  saturdayAndSunday,
  fridayAndSaturday,
  fridayToSunday,
  scales,
  branch,
  confetti,
  turnPhone,
};

export function AnimationsPage() {
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const [index, setIndex] = useState(0);
  const names = Object.keys(SCENES) as (keyof typeof SCENES)[];
  const name = names[index % names.length] ?? 'intro';

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      style={[styles.page, { backgroundColor: colors.background, paddingTop: top }]}
      onPress={() => setIndex(index + 1)}
    >
      <Text style={[Typography.Body17Regular, { color: colors.text }]}>{name}</Text>
      <SceneAnimation key={name} scene={SCENES[name]} style={styles.scene} />
      <View style={styles.loading}>
        <LoadingRings />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  scene: { alignSelf: 'stretch', flex: 1 },
  loading: { height: 140 },
});
