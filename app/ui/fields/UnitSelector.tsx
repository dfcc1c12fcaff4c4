import { StyleSheet, View } from 'react-native';
import { SelectionGroup } from '@/app/ui/selection';
import { SmallToggleButton } from './SmallToggleButton';

interface UnitSelectorProps<Unit extends string> {
  accessibilityLabel: string;
  titles: Record<Unit, string>;
  selected: Unit;
  onSelect: (unit: Unit) => void;
}

/** Selects the unit of an amount: grams, servings, and so on. */
export function UnitSelector<Unit extends string>({
  accessibilityLabel,
  titles,
  selected,
  onSelect,
}: UnitSelectorProps<Unit>) {
  return (
    <View role="radiogroup" aria-label={accessibilityLabel} style={styles.box}>
      <SelectionGroup
        singleSelection
        userCanUnselectItem={false}
        itemsDistribution="row"
        ItemComponent={SmallToggleButton<Unit>}
        data={Object.keys(titles) as Unit[]}
        getItemData={unit => ({ title: titles[unit] })}
        selectedValues={[selected]}
        onChangeSelection={([unit]) => unit && onSelect(unit)}
        style={styles.chips}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1 }, chips: { rowGap: 4 } });
