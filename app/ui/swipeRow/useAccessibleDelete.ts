import { useTranslation } from 'react-i18next';
import { type ViewProps } from 'react-native';
import { type RowSwipeState } from './rowMotion';

interface WaysToDelete {
  /** For rows whose text isn't pressable. */
  textEvents?: ViewProps;
  /** Makes the delete button focusable before the row is swiped. */
  buttonEvents?: ViewProps;
}

/** Alternative to swiping: adds a delete action for screen readers. */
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
