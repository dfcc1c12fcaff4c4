import { use } from 'react';
import { useTranslation } from 'react-i18next';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { ToastContext } from '@/app/ui/toasts';

/** Tells that a form can't be taken as it stands. */
export function useRefusal() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { toast } = use(ToastContext);

  return () =>
    toast({
      message: t('mealEdit.invalidValueEntered'),
      Icon: Icons.px24.ExclamationMarkCircle,
      backgroundColor: colors.error,
    });
}
