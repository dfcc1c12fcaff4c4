import { beforeEach, expect, test, vi } from 'vitest';
// @ts-expect-error With its ending it is the phone's variant, not the browser's.
import { speechRecognition } from './speechRecognition.ts';

type Hear = (event?: object) => void;

const phone = vi.hoisted(() => ({
  system: 'android',
  listeners: [] as { name: string; hear: Hear }[],
  setAudioSessionActiveIOS: vi.fn(),
}));

vi.mock('@/platform/os', () => ({ isAndroid: () => phone.system === 'android' }));
vi.mock('expo-speech-recognition', () => ({
  RecognizerIntentExtraLanguageModel: {},
  ExpoSpeechRecognitionModule: {
    addListener(name: string, hear: Hear) {
      const listener = { name, hear };
      phone.listeners.push(listener);
      return { remove: () => phone.listeners.splice(phone.listeners.indexOf(listener), 1) };
    },
    start() {},
    abort() {},
    setAudioSessionActiveIOS: phone.setAudioSessionActiveIOS,
  },
}));

function tell(name: string, event?: object) {
  for (const listener of [...phone.listeners]) if (listener.name === name) listener.hear(event);
}

function listen() {
  const heard = { onResult: vi.fn(), onVolumeChange: vi.fn(), onEnd: vi.fn(), onError: vi.fn() };
  return { ...heard, stop: speechRecognition.listen('en-US', heard) };
}

beforeEach(() => {
  phone.listeners.splice(0);
  phone.setAudioSessionActiveIOS.mockClear();
});

test.each([
  // There the recogniser is another app, which says so when it lacks the microphone.
  ['android', 'the recogniser lacks the microphone', 'service-not-allowed', 9, 'googleMicrophone'],
  ['ios', 'there is no recogniser', 'service-not-allowed', -1, 'unavailable'],
  ['android', 'the app lacks the microphone', 'not-allowed', -1, 'appMicrophone'],
  ['ios', 'nobody there knows the language', 'language-not-supported', -1, 'unavailable'],
  ['ios', 'the app lacks the microphone', 'not-allowed', -1, 'appMicrophone'],
  ['android', 'nobody speaks', 'no-speech', 7, 'end'],
  ['android', 'the recogniser goes away before it has started', 'network', 11, 'end'],
  ['android', 'a recognition that was stopped before ends late', 'aborted', -1, undefined],
])('on %s, %s', (system, _, error, code, outcome) => {
  phone.system = system;
  const { onError, onEnd } = listen();
  tell('error', { error, code, message: '' });
  tell('end');
  const told = [...onError.mock.calls.flat(), ...onEnd.mock.calls.map(() => 'end')];
  expect(told).toEqual(outcome ? [outcome] : []);
});

test('the late end of a stopped recognition does not end the next one', () => {
  listen().stop();
  const { onEnd, onResult } = listen();
  tell('error', { error: 'aborted', message: '' });
  tell('end');
  tell('start');
  tell('result', { isFinal: true, results: [{ transcript: 'two eggs' }] });
  expect(onEnd).not.toHaveBeenCalled();
  expect(onResult.mock.calls).toEqual([['two eggs', true]]);
  tell('end');
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('music goes on once nobody listens any more, and not before', () => {
  phone.system = 'ios';
  const stopFirst = listen().stop;
  tell('start');
  stopFirst();
  const { stop } = listen();
  tell('end');
  expect(phone.setAudioSessionActiveIOS).not.toHaveBeenCalled();
  tell('start');
  stop();
  tell('end');
  expect(phone.setAudioSessionActiveIOS.mock.calls[0]?.[0]).toBe(false);
});
