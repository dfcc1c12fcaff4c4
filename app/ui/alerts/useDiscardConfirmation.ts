import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { showAlert } from '@/platform/alerts/alert';

/** Asks for confirmation before unsaved input is discarded, with one alert at a time. */
export function useDiscardConfirmation() {
  const { t } = useTranslation();
  const isOpen = useRef(false);

  return function confirmDiscard(subject: 'meal' | 'changes', discard: () => void) {
    if (isOpen.current) return;
    isOpen.current = true;
    const closeThen = (action?: () => void) => () => {
      isOpen.current = false;
      action?.();
    };
    const isMeal = subject === 'meal';
    showAlert(
      t(isMeal ? 'productCancelAlert.title' : 'discardChanges'),
      isMeal ? t('productCancelAlert.description') : undefined,
      [
        {
          text: t(isMeal ? 'productCancelAlert.discard' : 'discard'),
          style: 'destructive',
          onPress: closeThen(discard),
        },
        {
          text: t(isMeal ? 'productCancelAlert.keep' : 'cancel'),
          style: 'cancel',
          onPress: closeThen(),
        },
      ],
      { cancelable: true, onDismiss: closeThen() },
    );
  };
}
