import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  FadeIn,
  FadeInDown,
  FadeOut,
  LayoutAnimationConfig,
} from 'react-native-reanimated';

export const AnimatedRendererAnimations = {
  opacity: { entering: FadeIn.duration(300), exiting: FadeOut.duration(300) },
  rise: { entering: FadeInDown.duration(300), exiting: FadeOut.duration(150) },
};

interface AnimatedRerenderProps<Item> {
  /** Prefix of the items' React keys. Each change of the selection mounts a new item. */
  keyExtractor: string;
  data: readonly Item[];
  selectedIndex: number;
  renderItem: (item: Item) => ReactNode;
  animation?: (typeof AnimatedRendererAnimations)[keyof typeof AnimatedRendererAnimations];
  style?: StyleProp<ViewStyle>;
}

/** Shows the selected item and animates the change to another one. */
export function AnimatedRerender<Item>({
  keyExtractor,
  data,
  selectedIndex,
  renderItem,
  animation = AnimatedRendererAnimations.rise,
  style,
}: AnimatedRerenderProps<Item>) {
  const item = data[selectedIndex];

  return (
    <View pointerEvents="box-none" style={style}>
      <LayoutAnimationConfig skipEntering>
        <Animated.View
          key={`${keyExtractor}-${selectedIndex}`}
          pointerEvents="box-none"
          entering={animation.entering}
          exiting={animation.exiting}
          style={styles.item}
        >
          {item !== undefined && renderItem(item)}
        </Animated.View>
      </LayoutAnimationConfig>
    </View>
  );
}

const styles = StyleSheet.create({ item: { flexGrow: 1 } });
