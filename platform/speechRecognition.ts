import {
  type ExpoSpeechRecognitionErrorEvent,
  ExpoSpeechRecognitionModule as recogniser,
  RecognizerIntentExtraLanguageModel,
} from 'expo-speech-recognition';
import { isAndroid } from './os';
import { type SpeechProblem, type SpeechRecognition } from './speechRecognition.types';

const LEVEL_SCALE = 6.4;

/** Problems that aren't any: the recogniser ends by itself after them. */
const QUIET = ['no-speech', 'speech-timeout', 'aborted'];

function toProblem({ error, message }: ExpoSpeechRecognitionErrorEvent): SpeechProblem {
  // The app's own permission was checked before, so on Android it is the recogniser that lacks it.
  if (error === 'not-allowed') return isAndroid() ? 'googleMicrophone' : 'appMicrophone';
  if (error === 'service-not-allowed') return 'unavailable';
  return { error: new Error(`Speech recognition: ${error} (${message})`) };
}

export const speechRecognition: SpeechRecognition = {
  isAvailable: () => recogniser.isRecognitionAvailable(),

  async checkMicrophone() {
    const { granted, canAskAgain } = await recogniser.getPermissionsAsync();
    if (granted) return 'granted';
    return canAskAgain ? 'askable' : 'refused';
  },

  requestMicrophone: async () => (await recogniser.requestPermissionsAsync()).granted,

  listen(language, { onWords, onLevel, onEnd, onProblem }) {
    // What comes before the start is the end of a recognition that was stopped just now.
    let isRunning = false;
    const subscriptions = [
      recogniser.addListener('start', () => {
        isRunning = true;
      }),
      recogniser.addListener('result', ({ results, isFinal }) => {
        if (isRunning && results[0]?.transcript.trim()) onWords(results[0].transcript, isFinal);
      }),
      recogniser.addListener('volumechange', ({ value }) => onLevel(value * LEVEL_SCALE)),
      recogniser.addListener('end', () => {
        if (!isRunning) return;
        unsubscribe();
        onEnd();
      }),
      recogniser.addListener('error', event => {
        if (QUIET.includes(event.error)) return;
        unsubscribe();
        onProblem(toProblem(event));
      }),
    ];
    const unsubscribe = () => subscriptions.forEach(subscription => subscription.remove());

    recogniser.start({
      lang: language,
      interimResults: true,
      continuous: true,
      maxAlternatives: 3,
      volumeChangeEventOptions: { enabled: true },
      androidIntentOptions: {
        EXTRA_LANGUAGE_MODEL: RecognizerIntentExtraLanguageModel.LANGUAGE_MODEL_FREE_FORM,
      },
    });

    return () => {
      unsubscribe();
      recogniser.abort();
    };
  },
};
