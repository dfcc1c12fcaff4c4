import { beforeEach, expect, test, vi } from 'vitest';
import { speechRecognition } from '../../platform/speechRecognition';

const phone = vi.hoisted(() => ({ system: '', listeners: [] }));

vi.mock('../../platform/os', () => ({ isAndroid: () => phone.system === 'android' }));
vi.mock('expo-speech-recognition', () => ({
  RecognizerIntentExtraLanguageModel: {},
  ExpoSpeechRecognitionModule: {
    addListener(name, hear) {
      const listener = { name, hear };
      phone.listeners.push(listener);
      return { remove: () => phone.listeners.splice(phone.listeners.indexOf(listener), 1) };
    },
    start() {},
    abort() {},
  },
}));

function tell(name, event) {
  for (const listener of [...phone.listeners]) if (listener.name === name) listener.hear(event);
}

function listen() {
  const heard = { onWords: vi.fn(), onLevel: vi.fn(), onEnd: vi.fn(), onProblem: vi.fn() };
  return { ...heard, stop: speechRecognition.listen('en-US', heard) };
}

beforeEach(() => void phone.listeners.splice(0));

test.each([
  // There the recogniser is another app, which says so when it lacks the microphone.
  ['android', 'service-not-allowed', 'googleMicrophone'],
  ['android', 'not-allowed', 'appMicrophone'],
  ['ios', 'service-not-allowed', 'unavailable'],
  ['ios', 'not-allowed', 'appMicrophone'],
])('on %s, "%s" is told as %s', (system, error, problem) => {
  phone.system = system;
  const { onProblem, onEnd } = listen();
  tell('error', { error, message: '' });
  tell('end');
  expect(onProblem.mock.calls).toEqual([[problem]]);
  expect(onEnd).not.toHaveBeenCalled();
});

test('the late end of a stopped recognition does not end the next one', () => {
  listen().stop();
  const { onEnd, onWords } = listen();
  tell('error', { error: 'aborted', message: '' });
  tell('end');
  tell('start');
  tell('result', { isFinal: true, results: [{ transcript: 'two eggs' }] });
  expect(onEnd).not.toHaveBeenCalled();
  expect(onWords.mock.calls).toEqual([['two eggs', true]]);
  tell('end');
  expect(onEnd).toHaveBeenCalledTimes(1);
});
