import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { PBSegmentedControl } from '../developer/controls/PBSegmentedControl';

interface SegmentedControlProps {
  items: readonly string[];
  /** Also called when the selected segment is pressed. */
  onSelectionChange: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Uncontrolled segmented control that starts with the first segment. */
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
