import { type ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ExpandableContent, HorizontalSeparator } from '@/app/ui/developer/controls';

export interface DevRow {
  title: string;
  /** Shown as JSON when the row is expanded. */
  value: unknown;
}

interface DevRowsProps {
  rows: readonly DevRow[];
  header?: ReactElement;
}

/** Limits the text's length, since years of meals are too much to render. */
const MAX_LENGTH = 50_000;

export function formatJson(value: unknown): string {
  const json = JSON.stringify(value, null, 2) ?? '';
  if (json.length <= MAX_LENGTH) return json;
  return `${json.slice(0, MAX_LENGTH)}\n… and ${json.length - MAX_LENGTH} more characters`;
}

export function DevRows({ rows, header }: DevRowsProps) {
  const { bottom } = useSafeAreaInsets();

  return (
    <FlatList
      data={rows}
      keyExtractor={({ title }, index) => `${index} ${title}`}
      ListHeaderComponent={header}
      ItemSeparatorComponent={HorizontalSeparator}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      renderItem={({ item }) => (
        <ExpandableContent title={item.title} content={() => formatJson(item.value)} />
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 24, paddingHorizontal: 16 } });
