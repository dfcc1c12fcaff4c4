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
export function useDescription(languageSheet: RefObject<SheetHandle | null>, initialText = '') {
  const isCardLayout = useIsCardLayout();
  const trackedActions = useRef(new Set<AnalyticsMealInputEntryAction>());
  const [text, setText] = useState(initialText);
  const [isDictated, setDictated] = useState(false);
  const voice = useVoiceRecognition(transcript => {
    setText(transcript);
    setDictated(transcript !== '');
  });

  function trackOnce(action: AnalyticsMealInputEntryAction) {
    if (trackedActions.current.has(action)) return;
    trackedActions.current.add(action);
    AnalyticsEvents.Meal.startInput(action);
  }

  async function dictate() {
    try {
      // Part of the card layout's experiment. Other users are only prompted when the form opens.
      if (isCardLayout) await promptSpeechLanguage(languageSheet);
      trackOnce(AnalyticsMealInputEntryAction.audio);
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
    changeText(next: string) {
      trackOnce(AnalyticsMealInputEntryAction.text);
      setText(next);
    },
    dictate: () => void dictate(),
    isRecording: voice.isRecording,
    metering: voice.metering,
    stop: voice.stopRecording,
    restart: voice.restartRecording,
  };
}
