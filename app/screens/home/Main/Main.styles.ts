import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/os';
import { useTheme } from '@/app/ui/theme';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';
import { useIsLargeText } from '@/app/ui/text';
import { CONTENT_BOTTOM_PADDING } from '../AddMealButton/useAddMealButtonScroll';

const MASCOT_SIZE = 192;
const LARGE_TEXT_MASCOT_SIZE = 120;

export function useMainStyles() {
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const isWideLayout = useIsWideLayout();
  const isLargeText = useIsLargeText();
  const mascotSize = isLargeText ? LARGE_TEXT_MASCOT_SIZE : MASCOT_SIZE;

  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundHome },
    content: { flexGrow: 1, paddingBottom: bottom + CONTENT_BOTTOM_PADDING },
    mascot: {
      position: 'absolute',
      // Leaves space for the number on narrow phones.
      end: isWideLayout || isLargeText ? 0 : -24,
      top: top + 52 + (isAndroid() ? 16 : 0),
      width: mascotSize,
      height: mascotSize,
    },
  });
}
