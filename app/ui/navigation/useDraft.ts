import { StackActions, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { drafts, type DraftKey } from '@/app/state/drafts';
import { deleteDraftAfterSave } from '@/app/state/deleteDraftAfterSave';
import { useDiscardConfirmation } from '@/app/ui/alerts/useDiscardConfirmation';
import { useOnScreenRemoved } from './useOnScreenRemoved';

/**
 * Persists the screen's unsaved input across reloads and restarts, and asks for confirmation before
 * a link replaces the screen. Pass `undefined` if there is nothing to keep.
 */
export function useDraft(name: DraftKey, entered: unknown, what: 'meal' | 'changes') {
  const navigation = useNavigation();
  const ask = useDiscardConfirmation();

  usePreventRemove(entered !== undefined, ({ data: { action } }) => {
    const goOn = () => navigation.dispatch(action);
    if (action.type !== 'NAVIGATE') return goOn();
    ask(what, () => {
      // Closes this screen first, so that a confirmation of the screen below is visible.
      navigation.dispatch({ ...StackActions.pop(), target: navigation.getState()?.key });
      goOn();
    });
  });

  useEffect(() => drafts.save(name, entered), [name, entered]);

  useOnScreenRemoved(() => void deleteDraftAfterSave(name));
}
