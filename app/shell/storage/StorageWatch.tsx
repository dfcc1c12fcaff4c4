import { type ReactNode, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type getPersistor } from '@/app/state/store';
import { ActionButton } from '@/app/ui/buttons';
import { Typography, useTheme } from '@/app/ui/theme';
import { getStorageTexts } from './storageTexts';

interface StorageWatchProps {
  persistor: Awaited<ReturnType<typeof getPersistor>>;
  children: ReactNode;
}

/** Takes no entries while what is stored can't be read, and says so while saving fails. */
export function StorageWatch({ persistor, children }: StorageWatchProps) {
  const status = useSyncExternalStore(persistor.subscribe, persistor.getStatus);

  if (status === 'unreadable') return <UnreadableStore onRetry={() => void persistor.restore()} />;
  return (
    <View style={styles.fill}>
      {children}
      {status === 'notSaved' && <NotSavedNote />}
    </View>
  );
}

const useStorageTexts = () => getStorageTexts(useTranslation().i18n.language);

const styles = StyleSheet.create({ fill: { flex: 1 } });

function UnreadableStore({ onRetry }: { onRetry: () => void }) {
  const texts = useStorageTexts();
  const theme = useTheme();

  return (
    <View style={[styles.fill, { justifyContent: 'center', padding: 24, gap: 8 }]}>
      <Text style={[Typography.Title28Bold, { color: theme.C3, textAlign: 'center' }]}>
        {texts.unreadableTitle}
      </Text>
      <Text style={[Typography.Callout16Regular, { color: theme.C5, textAlign: 'center' }]}>
        {texts.unreadable}
      </Text>
      <ActionButton fixedToBottom title={texts.retry} onPress={onRetry} />
    </View>
  );
}

function NotSavedNote() {
  const texts = useStorageTexts();
  const theme = useTheme();
  const { top } = useSafeAreaInsets();

  return (
    <View
      role="alert"
      style={{
        position: 'absolute',
        start: 16,
        end: 16,
        top: top + 8,
        padding: 12,
        borderRadius: 16,
        backgroundColor: theme.C3,
        pointerEvents: 'none',
      }}
    >
      <Text style={[Typography.Callout16Regular, { color: theme.C2 }]}>{texts.notSaved}</Text>
    </View>
  );
}
