import { type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { useTheme, withAlpha } from '@/app/ui/theme';
import { TabBarItem } from './TabBarItem';
import { useTabBarStyles } from './TabBar.styles';
import { useOpenTab } from './useOpenTab';

/** A pill that floats over the bottom of the screens, which fade out behind it. */
export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const colors = useTheme();
  const styles = useTabBarStyles();
  const openTab = useOpenTab(state, navigation);

  return (
    <View style={styles.layer}>
      <View style={styles.inset} />
      <LinearGradient
        colors={[withAlpha(colors.backgroundHome, 0), colors.backgroundHome]}
        pointerEvents="none"
        style={styles.fade}
      />
      <View role="tablist" style={styles.pill}>
        {state.routes.map((route, index) => (
          <TabBarItem
            key={route.key}
            options={descriptors[route.key]?.options ?? {}}
            isSelected={index === state.index}
            isLast={index === state.routes.length - 1}
            onPress={() => openTab(route, index === state.index)}
          />
        ))}
      </View>
    </View>
  );
}
