import { use } from 'react';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { ToastContext } from './ToastContext';

export function useToast() {
  const colors = useTheme();
  const { toast } = use(ToastContext);
  const { Checkmark, ExclamationMarkCircle } = Icons.px24;

  return {
    toast,
    showSuccess: (message: string) =>
      toast({ message, Icon: Checkmark, iconColor: colors.success }),
    showError: (message: string) =>
      toast({ message, Icon: ExclamationMarkCircle, backgroundColor: colors.error }),
  };
}
