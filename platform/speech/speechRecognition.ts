import {
  type ExpoSpeechRecognitionErrorEvent,
  ExpoSpeechRecognitionModule as recogniser,
  RecognizerIntentExtraLanguageModel,
} from 'expo-speech-recognition';
import { isAndroid } from '@/platform/os';
import { type SpeechProblem, type SpeechRecognition } from './speechRecognition.types';

const LEVEL_SCALE = 6.4;

const QUIET = ['no-speech', 'speech-timeout'];
/** Android's recogniser goes away now and then, and is there again at the next start. */
const SERVER_DISCONNECTED = 11;

/** Problems that aren't any: the recogniser ends by itself after them. */
const isQuiet = ({ error, code }: ExpoSpeechRecognitionErrorEvent) =>
  QUIET.includes(error) || (isAndroid() && code === SERVER_DISCONNECTED);

function toProblem({ error, message }: ExpoSpeechRecognitionErrorEvent): SpeechProblem {
  if (error === 'not-allowed') return 'appMicrophone';
  // On Android the recogniser is an app of its own, which needs the microphone too.
  if (error === 'service-not-allowed') return isAndroid() ? 'googleMicrophone' : 'unavailable';
  if (error === 'language-not-supported') return 'unavailable';
  return { error: new Error(`Speech recognition: ${error} (${message})`) };
}

/** Whoever listens now; one may begin before the last has ended. */
let listening: object | undefined;

/** iOS keeps the music of other apps off until it hears that nobody listens any more. */
function giveAudioBack() {
  if (isAndroid() || listening) return;
  try {
    recogniser.setAudioSessionActiveIOS(false, { notifyOthersOnDeactivation: true });
  } catch {
    // Something in the app plays: the audio goes back when that ends.
  }
}

function giveAudioBackAtEnd() {
  const end = recogniser.addListener('end', () => {
    end.remove();
    giveAudioBack();
  });
}

export const speechRecognition: SpeechRecognition = {
  isAvailable: () => recogniser.isRecognitionAvailable(),

  async checkMicrophone() {
    const { granted, canAskAgain } = await recogniser.getPermissionsAsync();
    if (granted) return 'granted';
    return canAskAgain ? 'askable' : 'refused';
  },

  requestMicrophone: async () => (await recogniser.requestPermissionsAsync()).granted,

  listen(language, { onResult, onVolumeChange, onEnd, onError }) {
    // What comes before the start is the end of a recognition that was stopped just now.
    let isRunning = false;
    const subscriptions = [
      recogniser.addListener('start', () => {
        isRunning = true;
      }),
      recogniser.addListener('result', ({ results, isFinal }) => {
        if (isRunning && results[0]?.transcript.trim()) onResult(results[0].transcript, isFinal);
      }),
      recogniser.addListener('volumechange', ({ value }) => onVolumeChange(value * LEVEL_SCALE)),
      recogniser.addListener('end', () => {
        if (!isRunning) return;
        unsubscribe();
        giveAudioBack();
        onEnd();
      }),
      recogniser.addListener('error', event => {
        if (event.error === 'aborted') return;
        if (isQuiet(event)) {
          // It may come in place of the start.
          isRunning = true;
          return;
        }
        unsubscribe();
        giveAudioBackAtEnd();
        onError(toProblem(event));
      }),
    ];
    listening = subscriptions;
    const unsubscribe = () => {
      if (listening === subscriptions) listening = undefined;
      subscriptions.forEach(subscription => subscription.remove());
    };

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
      giveAudioBackAtEnd();
      recogniser.abort();
    };
  },
};
