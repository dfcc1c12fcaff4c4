import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type LanguageCode } from '@/app/locales/languages';
import { ScrollLine } from '@/app/ui/bars';
import { RoundButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { AnswerButton } from '@/app/ui/pageEngine';
import { LanguageList } from '@/app/ui/selection';
import { Typography, useTheme } from '@/app/ui/theme';

export function OnboardingInterfaceLanguage({
  navigation,
}: ScreenProps<typeof NavigatorScreens.OnboardingLanguage>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const translationY = useSharedValue(0);

  useEffect(() => AnalyticsEvents.Onboarding.languageScreenShown(), []);

  function close(code?: LanguageCode) {
    if (code) AnalyticsEvents.Onboarding.selectLanguage(code);
    // Lets the selection render first.
    requestAnimationFrame(navigation.goBack);
  }

  return (
    <View style={[styles.sheet, { backgroundColor: colors.background }]}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {t('interfaceLanguage')}
        </Text>
        <RoundButton
          Icon={Icons.px24.Cross15}
          accessibilityLabel={t('accessibility.closeButtonLabel')}
          onPress={navigation.goBack}
          style={styles.close}
        />
        <ScrollLine translationY={translationY} />
      </View>
      <LanguageList
        ItemComponent={AnswerButton}
        translationY={translationY}
        getHint={language => t('accessibility.onboardingLanguageToggleButtonHint', { language })}
        onChosen={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  header: { minHeight: 68, justifyContent: 'center', paddingHorizontal: 64 },
  title: { ...Typography.Body17Semibold, textAlign: 'center' },
  close: { position: 'absolute', end: 16 },
});
