import { useRef } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { type SharedValue } from 'react-native-reanimated';
import { Icons } from '@/app/ui/icons';
import { MealTimeSheet, type MealTimeSheetHandle } from './MealTimeSheet';
import { TopButton } from './TopButton';
import { useMealTime } from './useMealTime';

interface MealTimeButtonProps {
  translationY: SharedValue<number>;
  lightTheme: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows when the meal was eaten, and lets that be changed. */
export function MealTimeButton(look: MealTimeButtonProps) {
  const time = useMealTime();
  const sheet = useRef<MealTimeSheetHandle>(null);
  if (!time) return null;

  return (
    <>
      <TopButton
        {...look}
        Icon={Icons.px16.Calendar}
        iconWidth={16}
        accessibilityLabel={time}
        text={time}
        onPress={() => sheet.current?.open()}
      />
      <MealTimeSheet ref={sheet} />
    </>
  );
}
