import { StyleSheet, View } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { AutoSizeText, useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { ITEM_HEIGHT } from './WheelPicker';
import { MAX_FONT_SCALE } from './WheelPickerItem';

/** Highlights the selected row behind the wheels and shows their unit. */
export function SelectionIndicator({ description }: { description?: string }) {
  const colors = useTheme();
  const isLargeText = useIsLargeText();
  // The wheels are always ordered left to right, but the unit's position depends on the language.
  const alignItems = useIsRightToLeft() ? 'flex-start' : 'flex-end';

  return (
    // Screen readers get the unit from the wheels' `accessibilityValueText`.
    <View aria-hidden style={[styles.indicator, { backgroundColor: colors.fill, alignItems }]}>
      {description && (
        <AutoSizeText
          maxFontScale={MAX_FONT_SCALE}
          style={[
            styles.description,
            { color: colors.textSecondary, marginHorizontal: isLargeText ? '8%' : '18%' },
          ]}
        >
          {description}
        </AutoSizeText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  indicator: {
    position: 'absolute',
    start: 16,
    end: 16,
    top: '50%',
    height: ITEM_HEIGHT,
    marginTop: -ITEM_HEIGHT / 2,
    borderRadius: 12,
    justifyContent: 'center',
  },
  description: Typography.Body17Bold,
});
