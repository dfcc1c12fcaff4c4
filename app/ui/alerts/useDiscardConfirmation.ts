import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { showAlert } from '@/platform/alerts/alert';

/** Asks for confirmation before unsaved input is discarded, with one alert at a time. */
export function useDiscardConfirmation() {
  const { t } = useTranslation();
  const isAsked = useRef(false);

  return function ask(what: 'meal' | 'changes', discard: () => void) {
    if (isAsked.current) return;
    isAsked.current = true;
    const thenForget = (act?: () => void) => () => {
      isAsked.current = false;
      act?.();
    };
    const isMeal = what === 'meal';
    showAlert(
      t(isMeal ? 'productCancelAlert.title' : 'discardChanges'),
      isMeal ? t('productCancelAlert.description') : undefined,
      [
        {
          text: t(isMeal ? 'productCancelAlert.discard' : 'discard'),
          style: 'destructive',
          onPress: thenForget(discard),
        },
        {
          text: t(isMeal ? 'productCancelAlert.keep' : 'cancel'),
          style: 'cancel',
          onPress: thenForget(),
        },
      ],
      { cancelable: true, onDismiss: thenForget() },
    );
  };
}
