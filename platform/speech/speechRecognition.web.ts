import { type SpeechProblem, type SpeechRecognition } from './speechRecognition.types';

interface BrowserRecogniser {
  lang: string;
  continuous: boolean;
  interimResults: boolean;
  onresult: (event: { resultIndex: number; results: SpeechRecognitionResultList }) => void;
  onerror: (event: { error: string; message?: string }) => void;
  onend: () => void;
  start: () => void;
  abort: () => void;
}

type RecogniserClass = new () => BrowserRecogniser;

const getRecogniserClass = () => {
  const browser = globalThis as {
    SpeechRecognition?: RecogniserClass;
    webkitSpeechRecognition?: RecogniserClass;
  };
  return browser.SpeechRecognition ?? browser.webkitSpeechRecognition;
};

const SILENCE = -2;
const LULL_MS = 500;

/** A browser tells no level: each word that it understands counts as a sound. */
function reportSounds(onLevel: (level: number) => void) {
  let lull: ReturnType<typeof setTimeout> | undefined;
  const hush = () => {
    clearTimeout(lull);
    onLevel(SILENCE);
  };
  return {
    hush,
    sound() {
      clearTimeout(lull);
      onLevel(16 + 32 * Math.random());
      lull = setTimeout(hush, LULL_MS);
    },
  };
}

const PROBLEMS: Record<string, SpeechProblem> = {
  'not-allowed': 'appMicrophone',
  'audio-capture': 'appMicrophone',
  'service-not-allowed': 'unavailable',
};

/** Problems that aren't any: the recogniser ends by itself after them. */
const QUIET = ['no-speech', 'aborted'];

export const speechRecognition: SpeechRecognition = {
  isAvailable: () => !!getRecogniserClass(),

  async checkMicrophone() {
    const status = await navigator.permissions
      ?.query({ name: 'microphone' as PermissionName })
      .catch(() => undefined);
    if (status?.state === 'granted') return 'granted';
    return status?.state === 'denied' ? 'refused' : 'askable';
  },

  async requestMicrophone() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      stream.getTracks().forEach(track => track.stop());
      return true;
    } catch {
      return false;
    }
  },

  listen(language, { onWords, onLevel, onEnd, onProblem }) {
    const Recogniser = getRecogniserClass();
    if (!Recogniser) throw new Error('This browser has no speech recognition');
    const recogniser = new Recogniser();
    const { sound, hush } = reportSounds(onLevel);
    const detach = () => {
      hush();
      recogniser.onresult = recogniser.onerror = recogniser.onend = () => undefined;
    };

    recogniser.lang = language;
    recogniser.interimResults = true;
    // Browsers on Android repeat all that was said with every result of a continuous recognition.
    recogniser.continuous = !/Android/i.test(navigator.userAgent);
    recogniser.onresult = ({ resultIndex, results }) => {
      const news = Array.from({ length: results.length }, (_, at) => results[at]).slice(
        resultIndex,
      );
      const read = (isFinal: boolean) =>
        news
          .flatMap(result => (result?.isFinal === isFinal ? result[0]?.transcript : []))
          .join(' ');
      const [said, guess] = [read(true), read(false)];
      if (said.trim()) onWords(said, true);
      if (guess.trim()) onWords(guess, false);
      sound();
    };
    recogniser.onerror = ({ error, message }) => {
      if (QUIET.includes(error)) return;
      detach();
      onProblem(
        PROBLEMS[error] ?? { error: new Error(`Speech recognition: ${error} (${message})`) },
      );
    };
    recogniser.onend = () => {
      hush();
      onEnd();
    };
    recogniser.start();

    return () => {
      detach();
      recogniser.abort();
    };
  },
};
