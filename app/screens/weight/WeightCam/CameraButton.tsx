import { ActivityIndicator, View } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { type IconComponent } from '@/app/ui/icons';
import { circle, useTheme, withAlpha } from '@/app/ui/theme';

interface CameraButtonProps {
  Icon: IconComponent;
  accessibilityLabel: string;
  size: number;
  disabled?: boolean;
  isLoading?: boolean;
  onPress: () => void;
}

export function CameraButton({
  Icon,
  size,
  isLoading = false,
  ...pressableProps
}: CameraButtonProps) {
  const colors = useTheme();

  return (
    <PressableScale hitSlop={8} accessibilityState={{ busy: isLoading }} {...pressableProps}>
      <View style={[circle(size), { backgroundColor: withAlpha(colors.onDark, 0.16) }]}>
        {isLoading ? <ActivityIndicator color={colors.onDark} /> : <Icon fill={colors.onDark} />}
      </View>
    </PressableScale>
  );
}
