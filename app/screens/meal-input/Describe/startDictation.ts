import { speechRecognition } from '@/platform/speech/speechRecognition';
import { type SpeechListener } from '@/platform/speech/speechRecognition.types';

interface DictationListener extends Pick<SpeechListener, 'onVolumeChange' | 'onError'> {
  /** Called with the whole text so far. */
  onText: (text: string) => void;
}

export interface Dictation {
  /** Clears the text and keeps listening. */
  restart: () => void;
  stop: () => void;
}

const RESTART_DELAY_MS = 300;

const joinTexts = (...parts: string[]) =>
  parts
    .map(part => part.trim())
    .filter(Boolean)
    .join(' ');

/** Listens until it is stopped. Restarts the speech recognizer, which ends after each pause. */
export function startDictation(language: string, listener: DictationListener): Dictation {
  const { onText, onVolumeChange, onError } = listener;
  let finalText = '';
  let interimText = '';
  let restartTimer: ReturnType<typeof setTimeout> | undefined;
  let stopListening = () => {};

  function listen() {
    stopListening = speechRecognition.listen(language, {
      onResult(text, isFinal) {
        if (isFinal) finalText = joinTexts(finalText, text);
        interimText = isFinal ? '' : text;
        onText(joinTexts(finalText, interimText));
      },
      onVolumeChange,
      onError,
      onEnd() {
        // The last interim result may never become final.
        finalText = joinTexts(finalText, interimText);
        interimText = '';
        restartListening();
      },
    });
  }

  function restartListening() {
    clearTimeout(restartTimer);
    restartTimer = setTimeout(() => {
      try {
        listen();
      } catch (error) {
        onError({ error });
      }
    }, RESTART_DELAY_MS);
  }

  listen();

  return {
    restart() {
      stopListening();
      finalText = interimText = '';
      onText('');
      restartListening();
    },
    stop() {
      clearTimeout(restartTimer);
      stopListening();
    },
  };
}
