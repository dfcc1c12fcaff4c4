import { StyleSheet, View } from 'react-native';
import { SelectionGroup } from '@/app/ui/selection';
import { SmallToggleButton } from './SmallToggleButton';

interface UnitSelectorProps<Way extends string> {
  accessibilityLabel: string;
  /** Title of each unit. */
  titles: Record<Way, string>;
  selected: Way;
  onSelect: (way: Way) => void;
}

/** Selects the unit of an amount: grams, servings, and so on. */
export function UnitSelector<Way extends string>({
  accessibilityLabel,
  titles,
  selected,
  onSelect,
}: UnitSelectorProps<Way>) {
  return (
    <View role="radiogroup" aria-label={accessibilityLabel} style={styles.box}>
      <SelectionGroup
        singleSelection
        userCanUnselectItem={false}
        itemsDistribution="row"
        ItemComponent={SmallToggleButton<Way>}
        data={Object.keys(titles) as Way[]}
        getItemData={way => ({ title: titles[way] })}
        selectedValues={[selected]}
        onChangeSelection={([way]) => way && onSelect(way)}
        style={styles.chips}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1 }, chips: { rowGap: 4 } });
