import { useTranslation } from 'react-i18next';
import { type ViewProps } from 'react-native';
import { type RowSwipeState } from './rowSwipeState';

interface AccessibleDeleteProps {
  /** For rows whose text isn't pressable. */
  textProps?: ViewProps;
  /** Only in browsers: makes the delete button focusable before the row is swiped. */
  deleteAreaProps?: ViewProps;
}

/** Alternative to swiping: adds a delete action for screen readers. */
export function useAccessibleDelete(
  _swipeState: RowSwipeState,
  onDelete: () => void,
): AccessibleDeleteProps {
  const { t } = useTranslation();
  return {
    textProps: {
      accessible: true,
      accessibilityActions: [{ name: 'delete', label: t('accessibility.deleteLabel') }],
      onAccessibilityAction: onDelete,
    },
  };
}
