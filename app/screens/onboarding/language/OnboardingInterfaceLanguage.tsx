import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { locales } from '@/app/locales';
import { appLanguages, type LanguageCode, useSpokenLanguage } from '@/app/locales/languages';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { ScrollLine } from '@/app/ui/bars';
import { RoundButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { AnswerButton } from '@/app/ui/pageEngine';
import { SelectionList } from '@/app/ui/selection';
import { Typography, useTheme } from '@/app/ui/theme';

/** Those whose words are there. */
const LANGUAGES = (Object.keys(appLanguages) as LanguageCode[]).filter(code =>
  Object.hasOwn(locales, code),
);

/** Lets somebody choose the language before they answer anything. */
export function OnboardingInterfaceLanguage({
  navigation,
}: ScreenProps<typeof NavigatorScreens.OnboardingLanguage>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const spoken = useSpokenLanguage();
  const translationY = useSharedValue(0);

  useEffect(() => AnalyticsEvents.Onboarding.languageScreenShown(), []);

  /** Without a language, the spoken one was pressed again, which calls off another that is on its way. */
  function choose([code]: LanguageCode[]) {
    dispatch(Actions.UserProperties.update({ languageCode: code ?? spoken }));
    if (code) AnalyticsEvents.Onboarding.selectLanguage(code);
    requestAnimationFrame(navigation.goBack);
  }

  return (
    <View style={[styles.sheet, { backgroundColor: colors.ground }]}>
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
      <SelectionList
        singleSelection
        ItemComponent={AnswerButton}
        data={LANGUAGES}
        getItemData={code => ({
          title: appLanguages[code].name,
          emoji: appLanguages[code].emoji,
          withCheckmark: true,
          accessibilityHint: t('accessibility.onboardingLanguageToggleButtonHint', {
            language: appLanguages[code].name,
          }),
        })}
        selectedValues={[spoken]}
        onChangeSelection={choose}
        style={styles.list}
        contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom + 16 }}
        flatListProps={{
          bounces: false,
          nestedScrollEnabled: true,
          showsVerticalScrollIndicator: false,
          scrollEventThrottle: 16,
          onScroll: ({ nativeEvent }) => translationY.set(nativeEvent.contentOffset.y),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  header: { minHeight: 68, justifyContent: 'center', paddingHorizontal: 64 },
  title: { ...Typography.Body17Semibold, textAlign: 'center' },
  close: { position: 'absolute', end: 16 },
  list: { flex: 1 },
});
