import { StyleSheet } from 'react-native';
import { isAndroid } from '@/platform/os';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

export function useMacroInputStyles() {
  const colors = useTheme();
  const isRightToLeft = useIsRightToLeft();
  // The field has a fixed height.
  const autoSize = useAutoSizeStyle({ maxFontScale: 1.4 });
  const number = {
    ...StyleSheet.flatten(autoSize(Typography.Rounded17Semibold)),
    // A fixed line height would misalign the text of the input on Android.
    ...(isAndroid() && { lineHeight: undefined }),
    color: colors.text,
  };

  return StyleSheet.create({
    row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 8 },
    label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
    box: {
      width: 96,
      height: 48,
      borderRadius: 16,
      borderWidth: 0.5,
      overflow: 'hidden',
    },
    pressable: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
    content: { flexDirection: 'row', alignItems: 'center' },
    plusIcon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    /** Invisible text that gives the overlaid input its width. */
    measure: { ...number, opacity: 0, minWidth: 0.5 },
    input: {
      ...number,
      position: 'absolute',
      // Fills the height of the box.
      top: -13,
      bottom: -13,
      start: 0,
      // Space for the next digit and the caret, so that the text doesn't scroll.
      end: -24,
      padding: 0,
      textAlign: isRightToLeft ? 'right' : 'left',
    },
    postfix: {
      ...StyleSheet.flatten(autoSize(Typography.Body17Semibold)),
      color: colors.text,
      marginStart: 4,
    },
    sweep: { position: 'absolute', start: 0, end: 0, height: 96 },
  });
}
