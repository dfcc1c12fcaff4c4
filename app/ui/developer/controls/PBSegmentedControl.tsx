import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { HitArea } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { PBTypography, useTheme } from '@/app/ui/theme';

interface PBSegmentedControlProps {
  items: readonly string[];
  selectedIndex?: number;
  onSelectionChange: (index: number) => void;
  borderRadius?: { container?: number; selection?: number };
  colors?: { container?: string; selection?: string; selectedText?: string; text?: string };
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Extends the touch target to 44 points. */
const HIT_SLOP = { top: 8, bottom: 8 };
const TIMING = { duration: 170, easing: Easing.in(Easing.quad) };

export function PBSegmentedControl({
  items,
  selectedIndex = 0,
  onSelectionChange,
  borderRadius = {},
  colors: customColors = {},
  titleStyle,
  style,
}: PBSegmentedControlProps) {
  const colors = useTheme();
  const {
    container = colors.card,
    selection = colors.fill,
    selectedText = colors.accent,
    text = colors.text,
  } = customColors;
  const position = useDerivedValue(() => withTiming(selectedIndex, TIMING));
  const beforeStyle = useAnimatedStyle(() => ({ flexGrow: position.get() }));
  const afterStyle = useAnimatedStyle(() => ({ flexGrow: items.length - 1 - position.get() }));

  return (
    <View
      role="tablist"
      style={[
        styles.control,
        { backgroundColor: container, borderRadius: borderRadius.container ?? 999 },
        style,
      ]}
    >
      <View pointerEvents="none" style={styles.highlightContainer}>
        <Animated.View style={beforeStyle} />
        <View
          style={[
            styles.highlight,
            { backgroundColor: selection, borderRadius: borderRadius.selection ?? 999 },
          ]}
        />
        <Animated.View style={afterStyle} />
      </View>
      {items.map((item, index) => {
        const isSelected = index === selectedIndex;

        return (
          <Pressable
            key={item}
            role="tab"
            aria-selected={isSelected}
            hitSlop={HIT_SLOP}
            onPress={() => onSelectionChange(index)}
            style={styles.cell}
          >
            <HitArea hitSlop={HIT_SLOP} />
            <FitText
              style={[styles.title, titleStyle, { color: isSelected ? selectedText : text }]}
            >
              {item}
            </FitText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignSelf: 'stretch', padding: 2 },
  highlightContainer: { ...StyleSheet.absoluteFill, flexDirection: 'row', padding: 2 },
  highlight: { flexGrow: 1 },
  cell: {
    flexGrow: 1,
    flexBasis: 0,
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 6,
  },
  title: { ...PBTypography.Subheadline15Semibold, textAlign: 'center' },
});
