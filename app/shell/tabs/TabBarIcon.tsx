import { type IconComponent } from '@/app/ui/icons';
import { useTheme, withAlpha } from '@/app/ui/theme';

interface TabBarIconProps {
  Icon: IconComponent;
  focused: boolean;
}

export function TabBarIcon({ Icon, focused }: TabBarIconProps) {
  const colors = useTheme();
  return <Icon fill={focused ? colors.textStrong : withAlpha(colors.textStrong, 0.24)} />;
}
