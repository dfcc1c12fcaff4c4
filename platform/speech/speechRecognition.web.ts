import { type SpeechError, type SpeechRecognition } from './speechRecognition.types';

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
const SILENCE_DELAY_MS = 500;

/** Browsers report no volume, so each recognized word counts as a sound. */
function simulateVolume(onVolumeChange: (volume: number) => void) {
  let silenceTimer: ReturnType<typeof setTimeout> | undefined;
  const reportSilence = () => {
    clearTimeout(silenceTimer);
    onVolumeChange(SILENCE);
  };
  return {
    reportSilence,
    reportSound() {
      clearTimeout(silenceTimer);
      onVolumeChange(16 + 32 * Math.random());
      silenceTimer = setTimeout(reportSilence, SILENCE_DELAY_MS);
    },
  };
}

const ERRORS: Record<string, SpeechError> = {
  'not-allowed': 'appMicrophone',
  'audio-capture': 'appMicrophone',
  'service-not-allowed': 'unavailable',
};

/** Errors after which the recognizer ends normally. */
const EXPECTED_ERRORS = ['no-speech', 'aborted'];

export const speechRecognition: SpeechRecognition = {
  isAvailable: () => !!getRecognizerClass(),

  async checkMicrophone() {
    const status = await navigator.permissions
      ?.query({ name: 'microphone' as PermissionName })
      .catch(() => undefined);
    if (status?.state === 'granted') return 'granted';
    return status?.state === 'denied' ? 'denied' : 'undetermined';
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
    const { reportSound, reportSilence } = simulateVolume(onVolumeChange);
    const detach = () => {
      reportSilence();
      recognizer.onresult = recognizer.onerror = recognizer.onend = () => undefined;
    };

    recognizer.lang = language;
    recognizer.interimResults = true;
    // In continuous mode, browsers on Android repeat the whole transcript in every result.
    recognizer.continuous = !/Android/i.test(navigator.userAgent);
    recognizer.onresult = ({ resultIndex, results }) => {
      const newResults = Array.from({ length: results.length }, (_, index) => results[index]).slice(
        resultIndex,
      );
      const getTranscript = (isFinal: boolean) =>
        newResults
          .flatMap(result => (result?.isFinal === isFinal ? result[0]?.transcript : []))
          .join(' ');
      const [finalTranscript, interimTranscript] = [getTranscript(true), getTranscript(false)];
      if (finalTranscript.trim()) onResult(finalTranscript, true);
      if (interimTranscript.trim()) onResult(interimTranscript, false);
      reportSound();
    };
    recognizer.onerror = ({ error, message }) => {
      if (EXPECTED_ERRORS.includes(error)) return;
      detach();
      onError(ERRORS[error] ?? { error: new Error(`Speech recognition: ${error} (${message})`) });
    };
    recognizer.onend = () => {
      reportSilence();
      onEnd();
    };
    recognizer.start();

    return () => {
      detach();
      recognizer.abort();
    };
  },
};
