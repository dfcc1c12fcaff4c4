import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { PBSegmentedControl } from '../developer/controls/PBSegmentedControl';

interface SegmentedControlProps {
  items: readonly string[];
  /** Called at each press, also on the segment that is selected. */
  onSelectionChange: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Switches what a screen shows; it begins with the first. */
export function SegmentedControl({ items, onSelectionChange, style }: SegmentedControlProps) {
  const colors = useTheme();
  const [selectedIndex, setSelectedIndex] = useState(0);

  function select(index: number) {
    onSelectionChange(index);
    setSelectedIndex(index);
  }

  return (
    <PBSegmentedControl
      items={items}
      selectedIndex={selectedIndex}
      onSelectionChange={select}
      borderRadius={{ container: 12, selection: 10 }}
      colors={{
        container: colors.background,
        selection: colors.card,
        selectedText: colors.text,
        text: colors.text,
      }}
      titleStyle={Typography.Footnote13Regular}
      style={[styles.control, style]}
    />
  );
}

const styles = StyleSheet.create({ control: { minHeight: 40 } });
