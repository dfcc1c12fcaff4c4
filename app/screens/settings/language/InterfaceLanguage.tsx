import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { i18n } from '@/framework/i18n/i18n';
import { appLanguages, type LanguageCode, useSpokenLanguage } from '@/app/locales/languages';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { PageTitle } from '@/app/ui/bars';
import { SelectionList, ToggleButton } from '@/app/ui/selection';
import { useTheme } from '@/app/ui/theme';

const getLanguages = () =>
  (Object.keys(appLanguages) as LanguageCode[]).filter(code => i18n.hasTable(code));

/** Switches all words and dates at once, this page's too. */
export function InterfaceLanguage() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const spoken = useSpokenLanguage();
  const scrolled = useSharedValue(0);

  /** Without a language, the spoken one was pressed again, which calls off another that is on its way. */
  function choose([code]: LanguageCode[]) {
    dispatch(Actions.UserProperties.update({ languageCode: code ?? spoken }));
    if (code) AnalyticsEvents.Settings.selectLanguage(code);
  }

  return (
    <View style={[styles.screen, { backgroundColor: colors.card }]}>
      <PageTitle title={t('interfaceLanguage')} translationY={scrolled} />
      <SelectionList
        singleSelection
        ItemComponent={ToggleButton}
        data={getLanguages()}
        getItemData={code => ({
          title: appLanguages[code].name,
          emoji: appLanguages[code].emoji,
          withCheckmark: true,
        })}
        selectedValues={[spoken]}
        onChangeSelection={choose}
        style={styles.list}
        contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom + 16 }}
        flatListProps={{
          bounces: false,
          showsVerticalScrollIndicator: false,
          scrollEventThrottle: 16,
          onScroll: ({ nativeEvent }) => scrolled.set(nativeEvent.contentOffset.y),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, list: { flex: 1 } });
