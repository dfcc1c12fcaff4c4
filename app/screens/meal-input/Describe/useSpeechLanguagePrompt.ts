import { type RefObject, useEffect } from 'react';
import { reportError } from '@/platform/errors/errors';
import { speechRecognition } from '@/platform/speech/speechRecognition';
import { Selectors } from '@/app/state/redux';
import { store, useAppSelector } from '@/app/state/store';
import { PresentationQueue } from '@/app/ui/presentation/PresentationQueue';
import { type SheetHandle } from '@/app/ui/sheets';

type SheetRef = RefObject<SheetHandle | null>;

const enqueueSheet = (sheet: SheetRef) =>
  PresentationQueue.enqueue({
    id: 'modal:speech-to-text-language',
    type: 'modal',
    async run(signal) {
      if (!sheet.current) return;
      signal.addEventListener('abort', sheet.current.close, { once: true });
      await sheet.current.open();
    },
  });

/** Shows the sheet for choosing the speech language, unless it was shown before. */
export async function promptSpeechLanguage(sheet: SheetRef) {
  const { speechToTextLanguageModalShown } = Selectors.UserProperties.getState(store.getState());
  if (speechToTextLanguageModalShown || !speechRecognition.isAvailable()) return;
  await enqueueSheet(sheet).promise;
}

/** Shows the sheet on mount if the user is likely to dictate. */
export function useSpeechLanguagePrompt(sheet: SheetRef, isSpeechLikely: boolean) {
  const { speechToTextLanguageModalShown: wasShown } = useAppSelector(
    Selectors.UserProperties.getState,
  );

  useEffect(() => {
    if (wasShown || !isSpeechLikely || !speechRecognition.isAvailable()) return;
    const { cancel, promise } = enqueueSheet(sheet);
    promise.catch(reportError);
    return cancel;
  }, [wasShown, isSpeechLikely, sheet]);
}
