import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useAdjustableProps } from '@/app/ui/gestures/useAdjustableProps';
import { useWheel } from './useWheel';
import { WheelPickerItem } from './WheelPickerItem';

export const ITEM_HEIGHT = 46;
export const ITEMS_VISIBLE = 7;

/** In lower windows, such as a phone in landscape mode, only three rows fit. */
const SHORT_WINDOW_HEIGHT = 550;
export const MIN_ROWS = 3;

export interface WheelItem<Value> {
  title: string;
  value: Value;
}

interface WheelPickerProps<Value> {
  items: readonly WheelItem<Value>[];
  initialValue?: Value;
  /** Makes the wheel controlled: it returns to this item if another one is selected. */
  value?: Value;
  /** Called with the new item when the user releases the wheel. */
  onSelected: (item: WheelItem<Value>, index: number) => void;
  accessibilityLabel: string;
  /** Replaces the selected title as the `accessibilityValue`, for example with the full date. */
  accessibilityValueText?: string;
  alignItems?: 'center' | 'flex-start' | 'flex-end';
  itemsVisible?: number;
  itemHeight?: number;
  itemTextStyle?: StyleProp<TextStyle>;
  /** Shrinks titles that are too long for the wheel. Not needed for numbers. */
  adjustsFontSizeToFit?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function WheelPicker<Value>({
  items,
  initialValue,
  value,
  onSelected,
  accessibilityLabel,
  accessibilityValueText,
  alignItems = 'center',
  itemsVisible = ITEMS_VISIBLE,
  itemHeight = ITEM_HEIGHT,
  itemTextStyle,
  adjustsFontSizeToFit = false,
  style,
}: WheelPickerProps<Value>) {
  const findIndex = (searched: Value | undefined) =>
    Math.max(
      0,
      items.findIndex(item => item.value === searched),
    );
  const { position, selected, centerIndex, pan, step } = useWheel({
    itemsCount: items.length,
    itemHeight,
    initialIndex: findIndex(value ?? initialValue),
    controlledIndex: value === undefined ? undefined : findIndex(value),
    onSelected: index => onSelected(items[index]!, index),
  });
  const adjustableProps = useAdjustableProps(step);
  const isShortWindow = useWindowDimensions().height < SHORT_WINDOW_HEIGHT;
  const rowsPerSide = Math.trunc(itemsVisible / 2);
  const start = Math.max(0, centerIndex - rowsPerSide);

  return (
    <GestureDetector gesture={pan}>
      <View
        accessible
        tabIndex={0}
        accessibilityRole="adjustable"
        accessibilityLabel={accessibilityLabel}
        aria-valuemin={0}
        aria-valuemax={items.length - 1}
        aria-valuenow={selected}
        aria-valuetext={accessibilityValueText ?? items[selected]?.title ?? ''}
        {...adjustableProps}
        style={[
          styles.wheel,
          { height: itemHeight * itemsVisible },
          style,
          isShortWindow && { height: itemHeight * MIN_ROWS },
        ]}
      >
        {/* Browsers lose a touch when the row that it started on unmounts. */}
        <View aria-hidden pointerEvents="none" style={{ height: itemHeight }}>
          {items.slice(start, centerIndex + rowsPerSide + 1).map((item, offset) => (
            <WheelPickerItem
              key={start + offset}
              title={item.title}
              index={start + offset}
              position={position}
              itemHeight={itemHeight}
              rowsPerSide={rowsPerSide}
              alignItems={alignItems}
              textStyle={itemTextStyle}
              adjustsFontSizeToFit={adjustsFontSizeToFit}
            />
          ))}
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  wheel: { flexGrow: 1, flexBasis: 0, overflow: 'hidden', justifyContent: 'center' },
});
