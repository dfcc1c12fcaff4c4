import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appLanguages } from '@/app/locales/languages';
import { PageTitle } from '@/app/ui/bars';
import { SelectionList, ToggleButton } from '@/app/ui/selection';
import { useTheme } from '@/app/ui/theme';

const LANGUAGES = Object.values(appLanguages);

export function ListPage() {
  const colors = useTheme();
  const [selected, setSelected] = useState(LANGUAGES.slice(0, 1));

  return (
    <View style={[styles.page, { backgroundColor: colors.card }]}>
      <PageTitle title="SelectionList" />
      <SelectionList
        singleSelection
        ItemComponent={ToggleButton}
        data={LANGUAGES}
        getItemData={({ name, emoji }) => ({ title: name, emoji, withCheckmark: true })}
        selectedValues={selected}
        onChangeSelection={setSelected}
        style={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, list: { flex: 1 } });
