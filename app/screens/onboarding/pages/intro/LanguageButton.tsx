import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { LanguageUtils, useResolvedLanguage } from '@/app/locales/languages';
import { PressableScale } from '@/app/ui/buttons';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { Typography, useTheme } from '@/app/ui/theme';

export function LanguageButton() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { code, emoji } = LanguageUtils.getCurrentLanguageData(useResolvedLanguage());

  function openLanguages() {
    AnalyticsEvents.Onboarding.languageButtonPressed();
    navigation.navigate(NavigatorScreens.OnboardingLanguage);
  }

  return (
    <PressableScale
      accessibilityLabel={t('accessibility.onboardingLanguageButtonLabel', { language: code })}
      accessibilityHint={t('accessibility.onboardingLanguageButtonHint')}
      hitSlop={8}
      onPress={openLanguages}
      containerStyle={[styles.container, { top: top + 12 }]}
      style={[styles.pill, { backgroundColor: colors.card }]}
    >
      <Text style={[styles.text, { color: colors.text }]}>{emoji}</Text>
      <Text style={[styles.text, styles.code, { color: colors.text }]}>{code}</Text>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', end: 16 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 999,
  },
  text: Typography.Body17Medium,
  code: { textTransform: 'uppercase' },
});
