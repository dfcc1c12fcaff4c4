import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  FadeIn,
  FadeInDown,
  FadeOut,
  LayoutAnimationConfig,
} from 'react-native-reanimated';

/** How one item gives way to the next. */
export const AnimatedRendererAnimations = {
  opacity: { entering: FadeIn.duration(300), exiting: FadeOut.duration(300) },
  rise: { entering: FadeInDown.duration(300), exiting: FadeOut.duration(150) },
};

interface AnimatedRerenderProps<Item> {
  /** Begins the keys of the items; an item that is shown again is made anew. */
  keyExtractor: string;
  data: readonly Item[];
  selectedIndex: number;
  renderItem: (item: Item) => ReactNode;
  animation?: (typeof AnimatedRendererAnimations)[keyof typeof AnimatedRendererAnimations];
  style?: StyleProp<ViewStyle>;
}

/** Shows one item of several, and moves over when another is selected. */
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
