import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ITEM_HEIGHT, type WheelItem, WheelPicker } from '@/app/ui/pickers';
import { Typography } from '@/app/ui/theme';
import { MacroValue } from './MacroValue';
import { type MacroKey } from './macroUnits';

interface MacroWheelsProps {
  wheels: { key: MacroKey; value: number; items: WheelItem<number>[] }[];
  unit: string;
  onValueChange: (key: MacroKey, value: number) => void;
}

const ROW_HEIGHT = ITEM_HEIGHT + 16;

export function MacroWheels({ wheels, unit, onValueChange }: MacroWheelsProps) {
  const { t } = useTranslation();

  return (
    <View style={styles.row}>
      <View style={styles.units}>
        {wheels.map(({ key, value }) => (
          <MacroValue key={key} value={value} unit={unit} />
        ))}
      </View>
      {wheels.map(({ key, value, items }) => (
        <WheelPicker
          key={key}
          accessibilityLabel={t(key)}
          accessibilityValueText={`${value} ${unit}`}
          items={items}
          initialValue={value}
          itemHeight={ROW_HEIGHT}
          style={styles.wheel}
          itemTextStyle={Typography.Body17Bold}
          onSelected={item => onValueChange(key, item.value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Three rows, to save space in the sheet.
  wheel: { height: 3 * ROW_HEIGHT },
  units: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: ROW_HEIGHT,
    flexDirection: 'row',
    borderRadius: 14,
    backgroundColor: 'rgba(17, 15, 13, 0.04)',
  },
});
