import { StyleSheet } from 'react-native';
import { useTheme } from '@/app/ui/theme';

const BUTTON_SIZE = 36;
const INSET = 24;

export function useIngredientItemStyles(isEditButtonHidden: boolean) {
  const colors = useTheme();

  return StyleSheet.create({
    row: { justifyContent: 'center' },
    content: {
      minHeight: 88,
      justifyContent: 'center',
      paddingVertical: 16,
      paddingStart: INSET,
      paddingEnd: isEditButtonHidden ? INSET : 88,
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
      start: 16,
      end: 16,
      height: StyleSheet.hairlineWidth,
      backgroundColor: colors.fill,
    },
  });
}
