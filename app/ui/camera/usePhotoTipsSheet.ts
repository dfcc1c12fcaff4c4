import { type RefObject, useEffect } from 'react';
import { reportError } from '@/platform/errors/errors';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import {
  type PresentationHandle,
  PresentationQueue,
} from '@/app/ui/presentation/PresentationQueue';
import { type SheetHandle } from '@/app/ui/sheets';

type ShownFlag = 'goodPhotoModalWasShown' | 'goodWeightPhotoModalWasShown';

/** Shows photo tips once, before the user takes their first photo. */
export function usePhotoTipsSheet(
  sheet: RefObject<SheetHandle | null>,
  flag: ShownFlag,
  isEnabled = true,
) {
  const dispatch = useAppDispatch();
  const wasShown = useAppSelector(state => Selectors.UserProperties.getState(state)[flag]);

  useEffect(() => {
    if (wasShown || !isEnabled) return;
    const task: PresentationHandle = PresentationQueue.enqueue({
      id: `modal:${flag}`,
      type: 'modal',
      async run(signal) {
        if (!sheet.current) return;
        dispatch(Actions.UserProperties.update({ [flag]: true }));
        signal.addEventListener('abort', sheet.current.close, { once: true });
        await sheet.current.open();
      },
    });
    task.promise.catch(reportError);
    // Only cancels a pending task. An open sheet stays until the user or a deep link closes it.
    return task.cancel;
  }, [wasShown, flag, isEnabled, sheet, dispatch]);
}
