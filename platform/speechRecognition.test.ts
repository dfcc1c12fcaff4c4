import { expect, test, vi } from 'vitest';
// @ts-expect-error With its ending it is the phone's variant, not the browser's.
import { speechRecognition } from './speechRecognition.ts';

const { handlers } = vi.hoisted(() => ({
  handlers: new Map<string, (event?: object) => void>(),
}));

vi.mock('expo-speech-recognition', () => ({
  RecognizerIntentExtraLanguageModel: {},
  ExpoSpeechRecognitionModule: {
    addListener(name: string, handler: () => void) {
      handlers.set(name, handler);
      return { remove: () => handlers.delete(name) };
    },
    start: () => {},
  },
}));

test.each([
  ['the recogniser lacks the microphone', 'service-not-allowed', 9, 'googleMicrophone'],
  ['the app lacks the microphone', 'not-allowed', -1, 'appMicrophone'],
  ['nobody speaks', 'no-speech', 7, 'end'],
  ['the recogniser goes away before it has started', 'network', 11, 'end'],
  ['a recognition that was stopped before ends late', 'aborted', -1, undefined],
])('%s', (_, error, code, outcome) => {
  const tell = vi.fn();
  speechRecognition.listen('en-US', {
    onWords: () => {},
    onLevel: () => {},
    onEnd: () => tell('end'),
    onProblem: tell,
  });
  handlers.get('error')?.({ error, code, message: '' });
  handlers.get('end')?.();
  expect(tell.mock.calls).toEqual(outcome ? [[outcome]] : []);
});
