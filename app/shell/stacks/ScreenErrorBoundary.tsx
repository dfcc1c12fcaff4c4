import { Component, type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { reportError } from '@/platform/errors/errors';
import { restartApp } from '@/platform/launch/restart';
import { ActionButton, RoundButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface ErrorFallbackProps {
  onRetry: () => void;
  /** Only for screens above the tabs. */
  onClose?: () => void;
}

interface ErrorBoundaryProps extends ErrorFallbackProps {
  children: ReactNode;
}

class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  override render() {
    const { children, ...fallbackProps } = this.props;
    return this.state.hasFailed ? <ErrorFallback {...fallbackProps} /> : children;
  }
}

/** Catches render and loading errors of one screen, so that the rest of the app keeps working. */
export function ScreenErrorBoundary({ onClose, children }: Omit<ErrorBoundaryProps, 'onRetry'>) {
  const [retries, setRetries] = useState(0);

  function retry() {
    // If it fails twice, the code may be outdated, so the app is reloaded.
    if (retries > 0) void restartApp().catch(reportError);
    else setRetries(retries + 1);
  }

  return (
    <ErrorBoundary key={retries} onRetry={retry} onClose={onClose}>
      {children}
    </ErrorBoundary>
  );
}

function ErrorFallback({ onRetry, onClose }: ErrorFallbackProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top } = useSafeAreaInsets();

  return (
    <View role="alert" style={[styles.screen, { backgroundColor: colors.card }]}>
      <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
        {t('screenError.title')}
      </Text>
      <Text style={[styles.description, { color: colors.textSecondary }]}>
        {t('screenError.description')}
      </Text>
      <ActionButton title={t('screenError.reopen')} onPress={onRetry} />
      {onClose && (
        <View style={[styles.close, { top: top + 12 }]}>
          <RoundButton
            Icon={Icons.px24.Cross}
            accessibilityLabel={t('accessibility.closeButtonLabel')}
            onPress={onClose}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 24, gap: 8 },
  close: { position: 'absolute', end: 12 },
  title: { ...Typography.Title28Bold, textAlign: 'center' },
  description: { ...Typography.Callout16Regular, textAlign: 'center', marginBottom: 24 },
});
