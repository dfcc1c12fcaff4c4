import {
  type ExpoSpeechRecognitionErrorEvent,
  ExpoSpeechRecognitionModule as recognizer,
  RecognizerIntentExtraLanguageModel,
} from 'expo-speech-recognition';
import { isAndroid } from '@/platform/os';
import { type SpeechError, type SpeechRecognition } from './speechRecognition.types';

/** The module reports volumes from -2 to 10. */
const VOLUME_SCALE = 6.4;

const EXPECTED_ERRORS = ['no-speech', 'speech-timeout'];
/** Android's recognizer disconnects occasionally, and is available again at the next start. */
const SERVER_DISCONNECTED = 11;

/** Errors after which the recognizer ends normally. */
const isExpected = ({ error, code }: ExpoSpeechRecognitionErrorEvent) =>
  EXPECTED_ERRORS.includes(error) || (isAndroid() && code === SERVER_DISCONNECTED);

function toSpeechError({ error, message }: ExpoSpeechRecognitionErrorEvent): SpeechError {
  if (error === 'not-allowed') return 'appMicrophone';
  // On Android, the recognizer is another app with its own microphone permission.
  if (error === 'service-not-allowed') return isAndroid() ? 'googleMicrophone' : 'unavailable';
  if (error === 'language-not-supported') return 'unavailable';
  return { error: new Error(`Speech recognition: ${error} (${message})`) };
}

/** The current listener. It may start before the previous recognition has ended. */
let activeListener: object | undefined;

/** iOS keeps the audio of other apps paused until the audio session is deactivated. */
function releaseAudioSession() {
  if (isAndroid() || activeListener) return;
  try {
    recognizer.setAudioSessionActiveIOS(false, { notifyOthersOnDeactivation: true });
  } catch {
    // The app itself is playing audio. The session is released when that ends.
  }
}

function releaseAudioSessionAtEnd() {
  const end = recognizer.addListener('end', () => {
    end.remove();
    releaseAudioSession();
  });
}

export const speechRecognition: SpeechRecognition = {
  isAvailable: () => recognizer.isRecognitionAvailable(),

  async checkMicrophone() {
    const { granted, canAskAgain } = await recognizer.getPermissionsAsync();
    if (granted) return 'granted';
    return canAskAgain ? 'undetermined' : 'denied';
  },

  requestMicrophone: async () => (await recognizer.requestPermissionsAsync()).granted,

  listen(language, { onResult, onVolumeChange, onEnd, onError }) {
    // Events before the start event belong to the previous recognition, which was just stopped.
    let isRunning = false;
    const subscriptions = [
      recognizer.addListener('start', () => {
        isRunning = true;
      }),
      recognizer.addListener('result', ({ results, isFinal }) => {
        if (isRunning && results[0]?.transcript.trim()) onResult(results[0].transcript, isFinal);
      }),
      recognizer.addListener('volumechange', ({ value }) => onVolumeChange(value * VOLUME_SCALE)),
      recognizer.addListener('end', () => {
        if (!isRunning) return;
        unsubscribe();
        releaseAudioSession();
        onEnd();
      }),
      recognizer.addListener('error', event => {
        if (event.error === 'aborted') return;
        if (isExpected(event)) {
          // After this error, there may be an end event without a start event.
          isRunning = true;
          return;
        }
        unsubscribe();
        releaseAudioSessionAtEnd();
        onError(toSpeechError(event));
      }),
    ];
    activeListener = subscriptions;
    const unsubscribe = () => {
      if (activeListener === subscriptions) activeListener = undefined;
      subscriptions.forEach(subscription => subscription.remove());
    };

    recognizer.start({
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
      releaseAudioSessionAtEnd();
      recognizer.abort();
    };
  },
};
