import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey } from '@/app/locales/buildTranslations';
import { Typography, useTheme } from '@/app/ui/theme';

interface MarkedListProps {
  data: readonly TextKey[];
  accentColor: string;
}

/** A list with diamond-shaped bullets. */
export function MarkedList({ data, accentColor }: MarkedListProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={styles.list}>
      {data.map(key => (
        <View key={key} style={styles.item}>
          <View style={[styles.mark, { backgroundColor: accentColor }]} />
          <Text style={[styles.text, { color: colors.text }]}>{t(key)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingStart: 3 },
  mark: { width: 10, height: 10, borderRadius: 2, transform: [{ rotate: '45deg' }] },
  text: { ...Typography.Body17Regular, flex: 1 },
});
