import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { type ModeItem } from '../modes';
import { ModePickerToggleButton } from './ModePickerToggleButton';
import { useCenteredItem } from './useCenteredItem';

interface MealInputModePickerProps {
  data: ModeItem[];
  selectedItem?: ModeItem;
  /** Called only if the mode isn't selected yet. */
  onSelect: (item: ModeItem) => void;
}

export function MealInputModePicker({ data, selectedItem, onSelect }: MealInputModePickerProps) {
  const isLarge = useIsCardLayout();
  // Allows the first and the last item to scroll to the center.
  const sideInset = useWindowDimensions().width / 2.5;
  const selectedIndex = data.findIndex(({ value }) => value === selectedItem?.value);
  const { scrollRef, snapProps, itemStyle, setItemWidth, scrollToItem } = useCenteredItem({
    count: data.length,
    selectedIndex,
    sideInset,
  });

  function handlePress(index: number, item: ModeItem) {
    scrollToItem(index);
    if (index !== selectedIndex) onSelect(item);
  }

  return (
    <View accessibilityRole="tablist">
      <ScrollView
        ref={scrollRef}
        horizontal
        {...snapProps}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: sideInset }}
      >
        {data.map((item, index) => (
          <View
            key={item.value}
            onLayout={({ nativeEvent }) => setItemWidth(index, nativeEvent.layout.width)}
            style={itemStyle}
          >
            <ModePickerToggleButton
              title={item.title}
              selected={index === selectedIndex}
              isLarge={isLarge}
              onPress={() => handlePress(index, item)}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
