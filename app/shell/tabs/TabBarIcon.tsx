import { type IconComponent } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';

interface TabBarIconProps {
  Icon: IconComponent;
  focused: boolean;
}

export function TabBarIcon({ Icon, focused }: TabBarIconProps) {
  const theme = useTheme();
  return <Icon fill={focused ? theme.R4_01 : theme.R4_03} />;
}
