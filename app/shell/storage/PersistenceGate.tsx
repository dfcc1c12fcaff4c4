import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { isInForeground } from '@/platform/foreground';
import { type getPersistor } from '@/app/state/store';
import { ActionButton } from '@/app/ui/buttons';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { openUpdate } from '../update/openUpdate';
import { getStorageTexts } from '@/app/locales/storageErrorMessages';
import { useBeforeUnloadPrompt } from './useBeforeUnloadPrompt';
import { UNREADABLE_TEXT } from './unreadableText';
import { useDataLossAlert } from './useDataLossAlert';

interface PersistenceGateProps {
  persistor: Awaited<ReturnType<typeof getPersistor>>;
  children: ReactNode;
}

/** Blocks the app if its data can't be read, and shows a warning while changes aren't saved. */
export function PersistenceGate({ persistor, children }: PersistenceGateProps) {
  const texts = useStorageTexts();
  const status = useSyncExternalStore(persistor.status.subscribe, persistor.status.get);
  useUpdateInBackground(status);
  useDataLossAlert(persistor);
  useBeforeUnloadPrompt(status === 'notSaved');
  const insets = useSafeAreaInsets();

  if (status === 'unreadable') return <StorageErrorScreen persistor={persistor} />;
  if (status === 'outdated') return <UpdateRequiredScreen />;
  const warning = status === 'notSaved' || status === 'notKept' ? texts[status] : undefined;
  return (
    <View style={styles.fill}>
      {warning && <StorageWarningBanner text={warning} />}
      <SafeAreaInsetsContext value={warning ? { ...insets, top: 0 } : insets}>
        <View style={styles.fill}>{children}</View>
      </SafeAreaInsetsContext>
    </View>
  );
}

/** Updates a browser tab in the background if it became outdated after it was opened. */
function useUpdateInBackground(status: string) {
  const isOutdated = status === 'outdated';
  const [wasInitiallyOutdated] = useState(isOutdated);

  useEffect(() => {
    if (!isOutdated || wasInitiallyOutdated) return undefined;
    if (!isInForeground()) openUpdate();
    const listener = AppState.addEventListener('change', state => {
      if (state !== 'active') openUpdate();
    });
    return () => listener.remove();
  }, [isOutdated, wasInitiallyOutdated]);
}

const useStorageTexts = () => getStorageTexts(useTranslation().i18n.language);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  message: { flexGrow: 1, justifyContent: 'center', gap: 8, padding: 24 },
  button: { marginHorizontal: 16 },
});

function StorageErrorScreen({ persistor }: Pick<PersistenceGateProps, 'persistor'>) {
  const { unreadableTitle, retry, ...texts } = useStorageTexts();
  return (
    <BlockingMessage
      title={unreadableTitle}
      text={texts[UNREADABLE_TEXT]}
      button={retry}
      onPress={() => void persistor.restore()}
    />
  );
}

const UpdateRequiredScreen = () => {
  const { t } = useTranslation();
  return (
    <BlockingMessage
      title={t('updateRequest.hard.title')}
      text={useStorageTexts().unreadable}
      button={t('updateRequest.buttonTitle')}
      onPress={openUpdate}
    />
  );
};

interface BlockingMessageProps {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

function BlockingMessage({ title, text, button, onPress }: BlockingMessageProps) {
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.fill, { paddingTop: top, paddingBottom: bottom + 16 }]}>
      <ScrollView contentContainerStyle={styles.message}>
        <AutoSizeText
          maxFontScale={1.4}
          style={[Typography.Title28Bold, { color: colors.text, textAlign: 'center' }]}
        >
          {title}
        </AutoSizeText>
        <Text
          style={[
            Typography.Callout16Regular,
            { color: colors.textSecondary, textAlign: 'center' },
          ]}
        >
          {text}
        </Text>
      </ScrollView>
      <ActionButton title={button} onPress={onPress} style={styles.button} />
    </View>
  );
}

/** Takes its own space above the screens: it can stay for hours and would cover back buttons. */
function StorageWarningBanner({ text }: { text: string }) {
  const colors = useTheme();
  const { top } = useSafeAreaInsets();

  return (
    <View
      role="alert"
      style={{
        padding: 12,
        paddingTop: top + 12,
        paddingHorizontal: 16,
        backgroundColor: colors.background,
      }}
    >
      <Text style={[Typography.Subheadline15Regular, { color: colors.text }]}>{text}</Text>
    </View>
  );
}
