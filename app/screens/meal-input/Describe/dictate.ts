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
export function dictate(language: string, listener: DictationListener): Dictation {
  const { onText, onVolumeChange, onError } = listener;
  let said = '';
  let guess = '';
  let pause: ReturnType<typeof setTimeout> | undefined;
  let silence = () => {};

  function listen() {
    silence = speechRecognition.listen(language, {
      onResult(words, isFinal) {
        if (isFinal) said = join(said, words);
        guess = isFinal ? '' : words;
        onText(join(said, guess));
      },
      onVolumeChange,
      onError,
      onEnd() {
        // The last guess may never have become final.
        said = join(said, guess);
        guess = '';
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
      silence();
      said = guess = '';
      onText('');
      listenAgain();
    },
    stop() {
      clearTimeout(pause);
      silence();
    },
  };
}
