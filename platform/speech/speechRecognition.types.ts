/** Why nobody listens any more. Silence is no problem: the recogniser just ends. */
export type SpeechProblem =
  'appMicrophone' | 'googleMicrophone' | 'unavailable' | { error: unknown };

export interface SpeechListener {
  /** A guess stands for all that was said since the last final words, and replaces the guess before. */
  onResult: (words: string, isFinal: boolean) => void;
  /** From 0 to 64; below 0 nothing is heard. */
  onVolumeChange: (level: number) => void;
  /** The recogniser has stopped by itself, after a pause for example. */
  onEnd: () => void;
  /** Comes instead of `onEnd`. */
  onError: (problem: SpeechProblem) => void;
}

export interface SpeechRecognition {
  isAvailable: () => boolean;
  checkMicrophone: () => Promise<'granted' | 'askable' | 'refused'>;
  requestMicrophone: () => Promise<boolean>;
  /** Gives a function that stops it for good: the listener hears nothing after that. */
  listen: (language: string, listener: SpeechListener) => () => void;
}
