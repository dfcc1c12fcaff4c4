import {
  type ExpoSpeechRecognitionErrorEvent,
  ExpoSpeechRecognitionModule as recogniser,
  RecognizerIntentExtraLanguageModel,
} from 'expo-speech-recognition';
import { isAndroid } from '@/platform/os';
import { type SpeechProblem, type SpeechRecognition } from './speechRecognition.types';

const LEVEL_SCALE = 6.4;

const QUIET = ['no-speech', 'speech-timeout'];
/** Android's recognizer disconnects occasionally, and is available again at the next start. */
const SERVER_DISCONNECTED = 11;

/** Errors after which the recognizer ends normally. */
const isQuiet = ({ error, code }: ExpoSpeechRecognitionErrorEvent) =>
  QUIET.includes(error) || (isAndroid() && code === SERVER_DISCONNECTED);

function toProblem({ error, message }: ExpoSpeechRecognitionErrorEvent): SpeechProblem {
  if (error === 'not-allowed') return 'appMicrophone';
  // On Android, the recognizer is another app with its own microphone permission.
  if (error === 'service-not-allowed') return isAndroid() ? 'googleMicrophone' : 'unavailable';
  if (error === 'language-not-supported') return 'unavailable';
  return { error: new Error(`Speech recognition: ${error} (${message})`) };
}

/** The current listener. It may start before the previous recognition has ended. */
let listening: object | undefined;

/** iOS keeps the audio of other apps paused until the audio session is deactivated. */
function giveAudioBack() {
  if (isAndroid() || listening) return;
  try {
    recogniser.setAudioSessionActiveIOS(false, { notifyOthersOnDeactivation: true });
  } catch {
    // The app itself is playing audio. The session is released when that ends.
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
    // Events before the start event belong to the previous recognition, which was just stopped.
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
          // This error can replace the start event.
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
