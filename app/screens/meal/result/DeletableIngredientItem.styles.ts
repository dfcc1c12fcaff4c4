import { StyleSheet } from 'react-native';
import { useTheme } from '@/app/ui/theme';

const BUTTON_SIZE = 36;
const INSET = 16;

export function useDeletableIngredientItemStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    row: { justifyContent: 'center' },
    content: {
      minHeight: 88,
      justifyContent: 'center',
      paddingVertical: 16,
      paddingStart: INSET,
      paddingEnd: INSET + BUTTON_SIZE + 12,
    },
    button: {
      position: 'absolute',
      end: INSET,
      width: BUTTON_SIZE,
      height: BUTTON_SIZE,
      borderRadius: BUTTON_SIZE / 2,
      backgroundColor: colors.ground,
    },
    separator: {
      position: 'absolute',
      bottom: 0,
      start: INSET,
      end: INSET,
      height: StyleSheet.hairlineWidth,
      backgroundColor: colors.fill,
    },
  });
}
