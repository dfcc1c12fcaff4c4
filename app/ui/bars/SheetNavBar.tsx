import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LayoutAnimationConfig, type SharedValue } from 'react-native-reanimated';
import { CloseButton } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { FadeInOut } from '@/app/ui/transitions/FadeInOut';
import { ScrollLine } from './ScrollLine';

const HEIGHT = 56;
const CLOSE_BUTTON_SIZE = 36;

interface SheetNavBarProps {
  title: string;
  /** Shows a close button. Omit it while the sheet can't be closed. */
  onClosePress?: () => void;
  /** Scroll offset of the content, which fades in the bar's bottom border. */
  translationY?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}

export function SheetNavBar({ title, onClosePress, translationY, style }: SheetNavBarProps) {
  const colors = useTheme();

  return (
    <View style={[styles.bar, style]}>
      <FitText accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
        {title}
      </FitText>
      {/* No fade-in on mount: keyboard focus would skip the button until it is visible. */}
      <LayoutAnimationConfig skipEntering>
        <FadeInOut isVisible={!!onClosePress} style={styles.close}>
          <CloseButton isInBar onPress={() => onClosePress?.()} />
        </FadeInOut>
      </LayoutAnimationConfig>
      <ScrollLine translationY={translationY} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: HEIGHT, justifyContent: 'center' },
  title: { ...Typography.Body17Semibold, marginHorizontal: 60, textAlign: 'center' },
  close: { position: 'absolute', end: 16, top: (HEIGHT - CLOSE_BUTTON_SIZE) / 2 },
});
