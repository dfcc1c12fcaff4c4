/** `googleMicrophone`: on Android, the recognizer lacks its own permission for the microphone. */
export type SpeechError = 'appMicrophone' | 'googleMicrophone' | 'unavailable' | { error: unknown };

export interface SpeechListener {
  /** Interim results contain everything since the last final one. */
  onResult: (transcript: string, isFinal: boolean) => void;
  /** From 0 to 64. Negative values mean silence. */
  onVolumeChange: (volume: number) => void;
  /** The recognizer has stopped on its own, for example after a pause. */
  onEnd: () => void;
  /** Called instead of `onEnd`. */
  onError: (error: SpeechError) => void;
}

export interface SpeechRecognition {
  isAvailable: () => boolean;
  checkMicrophone: () => Promise<'granted' | 'undetermined' | 'denied'>;
  requestMicrophone: () => Promise<boolean>;
  /** Returns a function that stops the recognition. The callbacks aren't called after that. */
  listen: (language: string, listener: SpeechListener) => () => void;
}
