import { type RefObject, useRef, useState } from 'react';
import { AnalyticsMealInputEntryAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { reportError } from '@/platform/errors/errors';
import { languagesForRecognizeSpeech } from '@/app/locales/languages';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { type MealCapture } from '@/app/ui/navigation/routeParams';
import { type SheetHandle } from '@/app/ui/sheets';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { promptSpeechLanguage } from './useSpeechLanguagePrompt';
import { useVoiceRecognition } from './useVoiceRecognition';

function getSpeechLanguage() {
  const { speechToTextLanguageCode } = Selectors.UserProperties.getState(store.getState());
  return (languagesForRecognizeSpeech[speechToTextLanguageCode] ?? languagesForRecognizeSpeech.en)
    .fullCode;
}

/** Description of a meal. Typing and dictation change the same text. */
export function useDescription(languageSheet: RefObject<SheetHandle | null>, firstWords = '') {
  const isCardLayout = useIsCardLayout();
  const reported = useRef(new Set<AnalyticsMealInputEntryAction>());
  const [text, setText] = useState(firstWords);
  const [isDictated, setDictated] = useState(false);
  const voice = useVoiceRecognition(heard => {
    setText(heard);
    setDictated(heard !== '');
  });

  function reportOnce(way: AnalyticsMealInputEntryAction) {
    if (reported.current.has(way)) return;
    reported.current.add(way);
    AnalyticsEvents.Meal.startInput(way);
  }

  async function speak() {
    try {
      if (isCardLayout) await promptSpeechLanguage(languageSheet);
      reportOnce(AnalyticsMealInputEntryAction.audio);
      setDictated(false);
      await voice.startRecording(getSpeechLanguage());
    } catch (error) {
      reportError(error);
    }
  }

  const capture: MealCapture = isDictated
    ? { speechUserDescription: text }
    : { userDescription: text };

  return {
    text,
    capture,
    type(next: string) {
      reportOnce(AnalyticsMealInputEntryAction.text);
      setText(next);
    },
    speak: () => void speak(),
    isRecording: voice.isRecording,
    metering: voice.metering,
    stop: voice.stopRecording,
    restart: voice.restartRecording,
  };
}
