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

function showSpeechError(problem: SpeechError) {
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
  const latestStart = useRef<object>(undefined);
  const isMounted = useRef(false);
  const [isRecording, setRecording] = useState(false);
  const [metering, setMetering] = useState(SILENCE);

  function stopRecording() {
    dictation.current?.stop();
    setRecording(false);
    setMetering(SILENCE);
  }

  function handleSpeechError(problem: SpeechError) {
    stopRecording();
    showSpeechError(problem);
  }

  // Users don't expect the app to listen in the background.
  useAppState({ onBackground: stopRecording });

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      latestStart.current = undefined;
      dictation.current?.stop();
      // The form may only be hidden by `Activity`, which keeps its state.
      setRecording(false);
    };
  }, []);

  return {
    isRecording,
    metering,
    async startRecording(language: string) {
      // The form may have been unmounted while the language sheet was open.
      if (!isMounted.current) return;
      if (!speechRecognition.isAvailable()) {
        showSpeechError('unavailable');
        return;
      }
      const currentStart = (latestStart.current = {});
      const isGranted = await requestMicrophonePermission();
      // The user may have left or pressed again while the permission was requested.
      if (!isGranted || latestStart.current !== currentStart) return;
      try {
        dictation.current = startDictation(language, {
          onText,
          onVolumeChange: setMetering,
          onError: handleSpeechError,
        });
        setRecording(true);
      } catch (error) {
        handleSpeechError({ error });
      }
    },
    stopRecording,
    restartRecording: () => dictation.current?.restart(),
  };
}
