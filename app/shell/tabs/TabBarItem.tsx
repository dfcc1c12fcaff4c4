import { type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { Pressable, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { ScalablePress } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { useTabBarItemStyles } from './TabBarItem.styles';

interface TabBarItemProps {
  options: BottomTabNavigationOptions;
  isSelected: boolean;
  isLast: boolean;
  onPress: () => void;
}

const linear = { duration: 300, easing: Easing.linear };

export function TabBarItem({ options, isSelected, isLast, onPress }: TabBarItemProps) {
  const styles = useTabBarItemStyles(isSelected, isLast);
  const opacity = useDerivedValue(() => withTiming(isSelected ? 1 : 0, linear));
  const selectionStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const label = String(options.tabBarLabel ?? '');

  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={isSelected}
      hitSlop={{ left: 4, right: 4 }}
      onPress={onPress}
      style={styles.button}
    >
      <Animated.View style={[styles.selection, selectionStyle]} />
      <ScalablePress>
        <View style={styles.content}>
          {/* The icons of this app ignore the color and size, which the type requires. */}
          {options.tabBarIcon?.({ focused: isSelected, color: '', size: 30 })}
          <FitText maxFontScale={1.4} style={styles.label}>
            {label}
          </FitText>
        </View>
      </ScalablePress>
    </Pressable>
  );
}
