import { useTranslation } from 'react-i18next';
import { Pressable, Text, View } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import {
  type LanguageData,
  languagesForRecognizeSpeech,
  type SpeechLanguageCode,
} from '@/app/locales/languages';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { ContextMenu } from '@/app/ui/menus';
import { useLanguageProps } from '@/app/ui/text/useLanguageProps';
import { useTheme } from '@/app/ui/theme';
import { useSpeechToTextLanguageModalStyles } from './SpeechToTextLanguageModal.styles';

const LANGUAGES = Object.entries(languagesForRecognizeSpeech) as [
  SpeechLanguageCode,
  LanguageData,
][];

export function SpeechLanguageRow() {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useSpeechToTextLanguageModalStyles();
  const dispatch = useAppDispatch();
  const { speechToTextLanguageCode: current } = useAppSelector(Selectors.UserProperties.getState);
  const { name, code: language } =
    languagesForRecognizeSpeech[current] ?? languagesForRecognizeSpeech.en;
  const getLanguageProps = useLanguageProps();

  function select(code: SpeechLanguageCode) {
    dispatch(Actions.UserProperties.update({ speechToTextLanguageCode: code }));
    AnalyticsEvents.Meal.selectSpeechLanguage(code);
  }

  const entries = LANGUAGES.map(([code, language]) => ({
    title: language.name,
    language: language.code,
    isSelected: code === current,
    onPress: () => select(code),
  }));

  return (
    <View style={styles.container}>
      <ContextMenu accessibilityLabel={t('speechToTextLanguageModal.title')} entries={entries}>
        {open => (
          <Pressable
            {...getLanguageProps(language)}
            accessibilityRole="button"
            onPress={open}
            style={styles.row}
          >
            <Text style={styles.language}>{name}</Text>
            <Icons.px24.ChevronRight fill={colors.muted} />
          </Pressable>
        )}
      </ContextMenu>
    </View>
  );
}
