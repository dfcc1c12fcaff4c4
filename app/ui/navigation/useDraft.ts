import { StackActions, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { drafts, type DraftKey } from '@/app/state/drafts';
import { deleteDraftAfterSave } from '@/app/state/deleteDraftAfterSave';
import { useDiscardConfirmation } from '@/app/ui/alerts/useDiscardConfirmation';
import { useOnScreenRemoved } from './useOnScreenRemoved';

/**
 * Lets what somebody is entering into a screen outlive a reload and a closed app, and asks before a link
 * takes it away. Undefined is nothing. The screen's own ways out ask what they want to.
 */
export function useDraft(name: DraftKey, entered: unknown, what: 'meal' | 'changes') {
  const navigation = useNavigation();
  const ask = useDiscardConfirmation();

  usePreventRemove(entered !== undefined, ({ data: { action } }) => {
    const goOn = () => navigation.dispatch(action);
    if (action.type !== 'NAVIGATE') return goOn();
    ask(what, () => {
      // What lies under this screen asks where it can be seen.
      navigation.dispatch({ ...StackActions.pop(), target: navigation.getState()?.key });
      goOn();
    });
  });

  useEffect(() => drafts.save(name, entered), [name, entered]);

  useOnScreenRemoved(() => void deleteDraftAfterSave(name));
}
