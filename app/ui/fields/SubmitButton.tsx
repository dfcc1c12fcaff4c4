import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButton } from '@/app/ui/buttons';
import { useTheme, withAlpha } from '@/app/ui/theme';

interface SubmitButtonProps {
  title: string;
  disabled: boolean;
  onPress: () => void;
}

/** Submit button over a form, with a gradient that fades out the content behind it. */
export function SubmitButton(props: SubmitButtonProps) {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut}>
      <View pointerEvents="none" style={[styles.fade, { bottom: -(bottom + 16) }]}>
        <LinearGradient
          colors={[withAlpha(colors.card, 0), colors.card]}
          locations={[0, 0.4]}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <ActionButton {...props} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: -24, start: -16, end: -16 },
});
