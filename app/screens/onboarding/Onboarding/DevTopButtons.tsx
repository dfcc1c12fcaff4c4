import { StyleSheet, Text } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableScale } from '@/app/ui/buttons';
import { Typography, useTheme } from '@/app/ui/theme';

/** Lets developers skip the questionnaire. Texts for developers aren't translated. */
export function DevTopButtons({ onSkip }: { onSkip: () => void }) {
  const colors = useTheme();
  const { top } = useSafeAreaInsets();

  return (
    <Animated.View entering={FadeIn} style={[styles.buttons, { top: top + 10 }]}>
      <PressableScale hitSlop={16} onPress={onSkip}>
        <Text style={[styles.title, { color: colors.text }]}>Пропустить весь онбординг</Text>
      </PressableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  buttons: { position: 'absolute', start: 16 },
  title: Typography.Footnote13CapsSemibold,
});
