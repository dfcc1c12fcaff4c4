import { type SpeechProblem, type SpeechRecognition } from './speechRecognition.types';

interface BrowserRecognizer {
  lang: string;
  continuous: boolean;
  interimResults: boolean;
  onresult: (event: { resultIndex: number; results: SpeechRecognitionResultList }) => void;
  onerror: (event: { error: string; message?: string }) => void;
  onend: () => void;
  start: () => void;
  abort: () => void;
}

type RecognizerClass = new () => BrowserRecognizer;

const getRecognizerClass = () => {
  const browser = globalThis as {
    SpeechRecognition?: RecognizerClass;
    webkitSpeechRecognition?: RecognizerClass;
  };
  return browser.SpeechRecognition ?? browser.webkitSpeechRecognition;
};

const SILENCE = -2;
const LULL_MS = 500;

/** Browsers report no volume, so each recognized word counts as a sound. */
function reportSounds(onVolumeChange: (level: number) => void) {
  let lull: ReturnType<typeof setTimeout> | undefined;
  const hush = () => {
    clearTimeout(lull);
    onVolumeChange(SILENCE);
  };
  return {
    hush,
    sound() {
      clearTimeout(lull);
      onVolumeChange(16 + 32 * Math.random());
      lull = setTimeout(hush, LULL_MS);
    },
  };
}

const PROBLEMS: Record<string, SpeechProblem> = {
  'not-allowed': 'appMicrophone',
  'audio-capture': 'appMicrophone',
  'service-not-allowed': 'unavailable',
};

/** Errors after which the recognizer ends normally. */
const QUIET = ['no-speech', 'aborted'];

export const speechRecognition: SpeechRecognition = {
  isAvailable: () => !!getRecognizerClass(),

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

  listen(language, { onResult, onVolumeChange, onEnd, onError }) {
    const Recognizer = getRecognizerClass();
    if (!Recognizer) throw new Error('This browser has no speech recognition');
    const recognizer = new Recognizer();
    const { sound, hush } = reportSounds(onVolumeChange);
    const detach = () => {
      hush();
      recognizer.onresult = recognizer.onerror = recognizer.onend = () => undefined;
    };

    recognizer.lang = language;
    recognizer.interimResults = true;
    // In continuous mode, browsers on Android repeat the whole transcript in every result.
    recognizer.continuous = !/Android/i.test(navigator.userAgent);
    recognizer.onresult = ({ resultIndex, results }) => {
      const news = Array.from({ length: results.length }, (_, index) => results[index]).slice(
        resultIndex,
      );
      const read = (isFinal: boolean) =>
        news
          .flatMap(result => (result?.isFinal === isFinal ? result[0]?.transcript : []))
          .join(' ');
      const [said, guess] = [read(true), read(false)];
      if (said.trim()) onResult(said, true);
      if (guess.trim()) onResult(guess, false);
      sound();
    };
    recognizer.onerror = ({ error, message }) => {
      if (QUIET.includes(error)) return;
      detach();
      onError(PROBLEMS[error] ?? { error: new Error(`Speech recognition: ${error} (${message})`) });
    };
    recognizer.onend = () => {
      hush();
      onEnd();
    };
    recognizer.start();

    return () => {
      detach();
      recognizer.abort();
    };
  },
};
