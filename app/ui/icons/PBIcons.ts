import { Icons } from '@/app/ui/icons';

export const PBIcons = {
  ArrowLeftRounded: Icons.px24.ArrowLeftRounded,
  CloseRounded: Icons.px24.Cross15,
};
