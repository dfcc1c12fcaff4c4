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
export function useDraft(name: DraftKey, draft: unknown, subject: 'meal' | 'changes') {
  const navigation = useNavigation();
  const confirmDiscard = useDiscardConfirmation();

  usePreventRemove(draft !== undefined, ({ data: { action } }) => {
    const continueNavigation = () => navigation.dispatch(action);
    // Only links remove the screen with `NAVIGATE`. Its buttons and the back gesture don't.
    if (action.type !== 'NAVIGATE') return continueNavigation();
    confirmDiscard(subject, () => {
      // Closes this screen first, so that a confirmation of the screen below is visible.
      navigation.dispatch({ ...StackActions.pop(), target: navigation.getState()?.key });
      continueNavigation();
    });
  });

  useEffect(() => drafts.save(name, draft), [name, draft]);

  useOnScreenRemoved(() => void deleteDraftAfterSave(name));
}
