import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/os';
import { ANDROID_SHEET_DETENT } from '@/app/ui/navigation/routes';

/** Where a form in a sheet ends, for its place above the keyboard. */
export function useSheetBottom() {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();

  return {
    bottomInset: bottom,
    // Android moves the sheet itself up by what is free above it.
    below: isAndroid() ? (1 - ANDROID_SHEET_DETENT) * (height - top) : 0,
  };
}
