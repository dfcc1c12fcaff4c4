import { StyleSheet, View } from 'react-native';
import { SelectionGroup } from '@/app/ui/selection';
import { SmallToggleButton } from './SmallToggleButton';

interface UnitSelectorProps<Way extends string> {
  accessibilityLabel: string;
  /** The ways to count, by what they are called. */
  titles: Record<Way, string>;
  selected: Way;
  onSelect: (way: Way) => void;
}

/** The way in which the amount beside it is counted. */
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
