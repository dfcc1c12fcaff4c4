import { beforeEach, expect, test, vi } from 'vitest';
// @ts-expect-error The extension selects the native variant instead of the `.web` one.
import { speechRecognition } from './speechRecognition.ts';

type Listener = (event?: object) => void;

const phone = vi.hoisted(() => ({
  system: 'android',
  listeners: [] as { name: string; callback: Listener }[],
  setAudioSessionActiveIOS: vi.fn(),
}));

vi.mock('@/platform/os', () => ({ isAndroid: () => phone.system === 'android' }));
vi.mock('expo-speech-recognition', () => ({
  RecognizerIntentExtraLanguageModel: {},
  ExpoSpeechRecognitionModule: {
    addListener(name: string, callback: Listener) {
      const listener = { name, callback };
      phone.listeners.push(listener);
      return { remove: () => phone.listeners.splice(phone.listeners.indexOf(listener), 1) };
    },
    start() {},
    abort() {},
    setAudioSessionActiveIOS: phone.setAudioSessionActiveIOS,
  },
}));

function emit(name: string, event?: object) {
  for (const listener of [...phone.listeners]) if (listener.name === name) listener.callback(event);
}

function listen() {
  const callbacks = {
    onResult: vi.fn(),
    onVolumeChange: vi.fn(),
    onEnd: vi.fn(),
    onError: vi.fn(),
  };
  return { ...callbacks, stop: speechRecognition.listen('en-US', callbacks) };
}

beforeEach(() => {
  phone.listeners.splice(0);
  phone.setAudioSessionActiveIOS.mockClear();
});

test.each([
  [
    'android',
    'the recognizer has no microphone permission',
    'service-not-allowed',
    9,
    'googleMicrophone',
  ],
  ['ios', 'there is no recognizer', 'service-not-allowed', -1, 'unavailable'],
  ['android', 'the app has no microphone permission', 'not-allowed', -1, 'appMicrophone'],
  ['ios', 'the language is not supported', 'language-not-supported', -1, 'unavailable'],
  ['ios', 'the app has no microphone permission', 'not-allowed', -1, 'appMicrophone'],
  ['android', 'the user is silent', 'no-speech', 7, 'end'],
  ['android', 'the recognizer disconnects before it has started', 'network', 11, 'end'],
  ['android', 'the previous recognition ends late', 'aborted', -1, undefined],
])('on %s, calls only the right callback if %s', (system, _, error, code, outcome) => {
  phone.system = system;
  const { onError, onEnd } = listen();
  emit('error', { error, code, message: '' });
  emit('end');
  const outcomes = [...onError.mock.calls.flat(), ...onEnd.mock.calls.map(() => 'end')];
  expect(outcomes).toEqual(outcome ? [outcome] : []);
});

test('a late end event of a stopped recognition does not end the next one', () => {
  listen().stop();
  const { onEnd, onResult } = listen();
  emit('error', { error: 'aborted', message: '' });
  emit('end');
  emit('start');
  emit('result', { isFinal: true, results: [{ transcript: 'two eggs' }] });
  expect(onEnd).not.toHaveBeenCalled();
  expect(onResult.mock.calls).toEqual([['two eggs', true]]);
  emit('end');
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('releases the audio session only when no recognition is running', () => {
  phone.system = 'ios';
  const stopFirst = listen().stop;
  emit('start');
  stopFirst();
  const { stop } = listen();
  emit('end');
  expect(phone.setAudioSessionActiveIOS).not.toHaveBeenCalled();
  emit('start');
  stop();
  emit('end');
  expect(phone.setAudioSessionActiveIOS.mock.calls[0]?.[0]).toBe(false);
});
