import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { TabBarIcon } from './TabBarIcon';

export function TabBarFastingIcon({ focused }: { focused: boolean }) {
  const isFasting = useAppSelector(Selectors.Global.selectIsFasting);
  const fastingOpacity = useDerivedValue(() => withTiming(isFasting ? 1 : 0, { duration: 200 }));
  const fastingStyle = useAnimatedStyle(() => ({ opacity: fastingOpacity.get() }));
  const eatingStyle = useAnimatedStyle(() => ({ opacity: 1 - fastingOpacity.get() }));

  return (
    <View>
      <Animated.View style={fastingStyle}>
        <TabBarIcon Icon={Icons.px28.Fasting} focused={focused} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, eatingStyle]}>
        <TabBarIcon Icon={Icons.px28.Eating} focused={focused} />
      </Animated.View>
    </View>
  );
}
