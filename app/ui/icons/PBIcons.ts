import { Icons } from '@/app/ui/icons';

/** The drawings of the framework's own controls. */
export const PBIcons = {
  ArrowLeftRounded: Icons.px24.ArrowLeftRounded,
  CloseRounded: Icons.px24.Cross15,
};
