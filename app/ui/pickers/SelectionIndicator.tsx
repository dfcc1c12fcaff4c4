import { StyleSheet, View } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { AutoSizeText, useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { ITEM_HEIGHT } from './WheelPicker';
import { LARGEST } from './WheelPickerItem';

/** Marks the selected row behind the wheels, and names their unit at its end. */
export function SelectionIndicator({ description }: { description?: string }) {
  const colors = useTheme();
  const isLargeText = useIsLargeText();
  // The wheels run from left to right in every language, but a unit follows its number.
  const alignItems = useIsRightToLeft() ? 'flex-start' : 'flex-end';

  return (
    // The wheels say their unit.
    <View aria-hidden style={[styles.band, { backgroundColor: colors.fill, alignItems }]}>
      {description && (
        <AutoSizeText
          maxFontScale={LARGEST}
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
  band: {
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
