/*
 * Draws the floating button and measures its label to find the narrowest width that fits. That
 * width goes to the scroll hook, which returns an animated width for the outer container and the
 * fixed full width for the content inside. Because the content doesn't follow the animation, the
 * measurement doesn't depend on how far the button has expanded.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { HomeIcons } from '@/app/ui/icons';
import { FitText, useIsLargeText } from '@/app/ui/text';
import { useTheme, withAlpha } from '@/app/ui/theme';
import { GAP, PADDING, PLUS_SIZE, useAddMealButtonStyles } from './AddMealButton.styles';
import { type ScrollProgress, useExpandOnScroll } from './useExpandOnScroll';

/**
 * Used until the label has been laid out. It leaves 77 for the label after the icon, gap and
 * padding.
 */
const INITIAL_COMPACT_WIDTH = 149;

/** Floating button that expands to the full width when the last card becomes visible. */
export function AddMealButton({ onPress, ...scroll }: ScrollProgress & { onPress: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useAddMealButtonStyles();
  const isLargeText = useIsLargeText();
  const [compactWidth, setCompactWidth] = useState(INITIAL_COMPACT_WIDTH);
  const { widthStyle, expandedWidth } = useExpandOnScroll({ ...scroll, compactWidth });

  return (
    <View style={styles.row}>
      {isLargeText && (
        <LinearGradient
          colors={[withAlpha(colors.backgroundHome, 0), colors.backgroundHome]}
          locations={[0, 0.35]}
          style={styles.gradientOverlay}
        />
      )}
      <PressableScale
        onPress={onPress}
        style={styles.pressable}
        containerStyle={[styles.button, widthStyle]}
      >
        {/* Full width, so that the label is measured without truncation. */}
        <View style={[styles.content, { width: expandedWidth }]}>
          <HomeIcons.PlusWhite width={PLUS_SIZE} height={PLUS_SIZE} />
          <FitText
            style={styles.label}
            onLayout={({ nativeEvent: { layout } }) => {
              // Hidden screens report a width of 0.
              if (!layout.width) return;
              // Rounded up so that the label isn't cut off by a fraction: a label of 76.4 gives
              // 76.4 + 20 + 4 + 48 = 148.4, so 149.
              setCompactWidth(Math.ceil(layout.width + PLUS_SIZE + GAP + 2 * PADDING));
            }}
          >
            {t('meal.addMeal')}
          </FitText>
        </View>
      </PressableScale>
    </View>
  );
}
