/*
 * Lets the user choose the language for speech recognition from a context menu. The row itself
 * opens the menu through the function it is given, and a choice is saved in the user properties,
 * from where the row reads it back.
 */
import { useTranslation } from 'react-i18next';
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
import { CustomRowButton } from '../rows/CustomRowButton';

/**
 * Object.entries types its keys as plain strings, so the cast restores the language codes. The
 * list is built once, as it does not depend on props or state.
 */
const LANGUAGES = Object.entries(languagesForRecognizeSpeech) as [
  SpeechLanguageCode,
  LanguageData,
][];

export function SpeechRow() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { speechToTextLanguageCode } = useAppSelector(Selectors.UserProperties.getState);

  function choose(code: SpeechLanguageCode) {
    dispatch(Actions.UserProperties.update({ speechToTextLanguageCode: code }));
    AnalyticsEvents.Settings.selectSpeechLanguage(code);
  }

  // The table key is what gets compared and saved, while the code inside the data goes to the menu
  // entry as its language. Until a choice is saved, the row shows the name stored under 'en' and
  // no entry is marked as selected.
  return (
    <ContextMenu
      accessibilityLabel={t('settings.speech')}
      entries={LANGUAGES.map(([code, { name, code: language }]) => ({
        title: name,
        language,
        isSelected: code === speechToTextLanguageCode,
        onPress: () => choose(code),
      }))}
    >
      {open => (
        <CustomRowButton
          Icon={Icons.px24.Microphone}
          title={t('settings.speech')}
          detail={languagesForRecognizeSpeech[speechToTextLanguageCode ?? 'en'].name}
          onPress={open}
        />
      )}
    </ContextMenu>
  );
}
