import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { PageTitle } from '@/app/ui/bars';
import { LanguageList } from '@/app/ui/selection';
import { useTheme } from '@/app/ui/theme';

export function InterfaceLanguage() {
  const { t } = useTranslation();
  const colors = useTheme();
  const scrollY = useSharedValue(0);

  return (
    <View style={{ flex: 1, backgroundColor: colors.card }}>
      <PageTitle title={t('interfaceLanguage')} translationY={scrollY} />
      <LanguageList
        translationY={scrollY}
        onChosen={code => code && AnalyticsEvents.Settings.selectLanguage(code)}
      />
    </View>
  );
}
