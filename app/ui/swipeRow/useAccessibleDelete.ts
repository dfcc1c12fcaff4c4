import { useTranslation } from 'react-i18next';
import { type ViewProps } from 'react-native';
import { type RowSwipeState } from './rowMotion';

interface WaysToDelete {
  /** For the row's texts, where they are no control. */
  textEvents?: ViewProps;
  /** For the place of the delete button, which is there before the row is pulled aside. */
  buttonEvents?: ViewProps;
}

/** For those who can't pull a row aside: screen readers offer its deletion among its actions. */
export function useAccessibleDelete(_motion: RowSwipeState, onDelete: () => void): WaysToDelete {
  const { t } = useTranslation();
  return {
    textEvents: {
      accessible: true,
      accessibilityActions: [{ name: 'delete', label: t('accessibility.deleteLabel') }],
      onAccessibilityAction: onDelete,
    },
  };
}
