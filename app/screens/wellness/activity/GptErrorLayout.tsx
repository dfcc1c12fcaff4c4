import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { announceContentChange } from '@/platform/alerts/announce';
import { ActionButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

/** Shown if the request failed, or if no activity was recognized in the description. */
export function GptErrorLayout({ reset }: { reset: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const title = t('addActivity.gptErrorTitle');

  useEffect(() => announceContentChange(title), [title]);

  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      style={[styles.layout, { paddingBottom: bottom + 16 }]}
    >
      <View style={styles.middle}>
        <Icons.px64.Warning />
        <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <Text style={[styles.description, { color: colors.textSecondary }]}>
          {t('addActivity.gptErrorDescription')}
        </Text>
      </View>
      <ActionButton title={t('tryAgain')} onPress={reset} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layout: { ...StyleSheet.absoluteFill, paddingHorizontal: 16 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  title: { ...Typography.Title24Medium, textAlign: 'center', marginTop: 16 },
  description: { ...Typography.Body17Regular, textAlign: 'center', marginTop: 8 },
});
