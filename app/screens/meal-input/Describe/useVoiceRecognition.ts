import { useEffect, useRef, useState } from 'react';
import { i18n } from '@/framework/i18n/i18n';
import { useAppState } from '@/framework/utils/useAppState';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';
import { speechRecognition } from '@/platform/speech/speechRecognition';
import { type SpeechError } from '@/platform/speech/speechRecognition.types';
import {
  requestMicrophonePermission,
  showMicrophoneDeniedAlert,
} from './requestMicrophonePermission';
import { startDictation, type Dictation } from './startDictation';

const SILENCE = -2;

function explain(problem: SpeechError) {
  if (problem === 'appMicrophone') {
    void showMicrophoneDeniedAlert();
  } else if (problem === 'googleMicrophone') {
    showAlert(i18n.t('allowGoogleMicrophoneTitle'), i18n.t('allowGoogleMicrophone'));
  } else if (problem === 'unavailable') {
    showAlert(i18n.t('speechRecognitionNotAvailable'));
  } else {
    reportError(problem.error, 'warning');
    showAlert(i18n.t('auth.genericError'));
  }
}

/** Dictates until it is stopped or fails, or the component unmounts. */
export function useVoiceRecognition(onText: (text: string) => void) {
  const dictation = useRef<Dictation>(undefined);
  /** Identifies the last press that started a dictation. */
  const start = useRef<object>(undefined);
  const isThere = useRef(false);
  const [isRecording, setRecording] = useState(false);
  const [metering, setMetering] = useState(SILENCE);

  function stopRecording() {
    dictation.current?.stop();
    setRecording(false);
    setMetering(SILENCE);
  }

  function fail(problem: SpeechError) {
    stopRecording();
    explain(problem);
  }

  // Users don't expect the app to listen in the background.
  useAppState({ onBackground: stopRecording });

  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
      start.current = undefined;
      dictation.current?.stop();
      setRecording(false);
    };
  }, []);

  return {
    isRecording,
    metering,
    async startRecording(language: string) {
      // The form may have been unmounted while the language sheet was open.
      if (!isThere.current) return;
      if (!speechRecognition.isAvailable()) {
        explain('unavailable');
        return;
      }
      const own = (start.current = {});
      const isGiven = await requestMicrophonePermission();
      // The user may have left or pressed again while the permission was requested.
      if (!isGiven || start.current !== own) return;
      try {
        dictation.current = startDictation(language, {
          onText,
          onVolumeChange: setMetering,
          onError: fail,
        });
        setRecording(true);
      } catch (error) {
        fail({ error });
      }
    },
    stopRecording,
    restartRecording: () => dictation.current?.restart(),
  };
}
