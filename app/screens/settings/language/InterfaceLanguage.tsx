import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { i18n } from '@/framework/i18n/i18n';
import { appLanguages, type LanguageCode } from '@/app/locales/languages';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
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
  const { languageCode } = useAppSelector(Selectors.UserProperties.getState);
  const scrolled = useSharedValue(0);

  function choose([code]: LanguageCode[]) {
    // The chosen one was pressed again.
    if (!code) return;
    dispatch(Actions.UserProperties.update({ languageCode: code }));
    AnalyticsEvents.Settings.selectLanguage(code);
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
        selectedValues={[languageCode ?? 'en']}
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
