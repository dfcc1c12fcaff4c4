import { speechRecognition } from '@/platform/speech/speechRecognition';
import { type SpeechListener } from '@/platform/speech/speechRecognition.types';

interface DictationListener extends Pick<SpeechListener, 'onVolumeChange' | 'onError'> {
  /** All that was said so far. */
  onText: (text: string) => void;
}

export interface Dictation {
  /** Forgets what was said, and goes on listening. */
  restart: () => void;
  stop: () => void;
}

const PAUSE_MS = 300;

const join = (...parts: string[]) =>
  parts
    .map(part => part.trim())
    .filter(Boolean)
    .join(' ');

/** Listens across pauses, after each of which a recogniser ends, until it is stopped. */
export function startDictation(language: string, listener: DictationListener): Dictation {
  const { onText, onVolumeChange, onError } = listener;
  let finalText = '';
  let interimText = '';
  let pause: ReturnType<typeof setTimeout> | undefined;
  let stopListening = () => {};

  function listen() {
    stopListening = speechRecognition.listen(language, {
      onResult(words, isFinal) {
        if (isFinal) finalText = join(finalText, words);
        interimText = isFinal ? '' : words;
        onText(join(finalText, interimText));
      },
      onVolumeChange,
      onError,
      onEnd() {
        // The last guess may never have become final.
        finalText = join(finalText, interimText);
        interimText = '';
        listenAgain();
      },
    });
  }

  function listenAgain() {
    clearTimeout(pause);
    pause = setTimeout(() => {
      try {
        listen();
      } catch (error) {
        onError({ error });
      }
    }, PAUSE_MS);
  }

  listen();

  return {
    restart() {
      stopListening();
      finalText = interimText = '';
      onText('');
      listenAgain();
    },
    stop() {
      clearTimeout(pause);
      stopListening();
    },
  };
}
