import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LayoutAnimationConfig, type SharedValue } from 'react-native-reanimated';
import { CloseButton } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { FadeInOut } from '@/app/ui/transitions/FadeInOut';
import { ScrollLine } from './ScrollLine';

const HEIGHT = 56;

interface SheetNavBarProps {
  title: string;
  /** Without it the sheet can't be closed now. */
  onClosePress?: () => void;
  /** How far the sheet's content has scrolled: a line comes between them. */
  translationY?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}

/** The bar of a sheet: its title in the middle, and the way out. */
export function SheetNavBar({ title, onClosePress, translationY, style }: SheetNavBarProps) {
  const colors = useTheme();

  return (
    <View style={[styles.bar, style]}>
      <FitText accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
        {title}
      </FitText>
      {/* The keyboard passes over what is still fading in. */}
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
  close: { position: 'absolute', end: 16, top: (HEIGHT - 36) / 2 },
});
