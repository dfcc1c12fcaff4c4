/*
 * Shows a bordered button with a provider's icon and title. It doesn't know the provider: the
 * caller passes the icon, the text and the action.
 */
import { StyleSheet, Text } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { type IconComponent } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface SocialButtonProps {
  title: string;
  /**
   * Capitalised because JSX treats lowercase tags as built-in elements, not as components.
   */
  Icon: IconComponent;
  disabled: boolean;
  onPress: () => void;
}

export function SocialButton({ title, Icon, disabled, onPress }: SocialButtonProps) {
  const colors = useTheme();

  return (
    <PressableScale
      accessibilityLabel={title}
      disabled={disabled}
      withHaptic
      onPress={onPress}
      style={[
        styles.button,
        { backgroundColor: colors.card, borderColor: colors.border },
        disabled && styles.disabled,
      ]}
    >
      <Icon />
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
    </PressableScale>
  );
}

/**
 * flexShrink lets a long translated title wrap beside the icon instead of overflowing the button.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 64,
    borderRadius: 20,
    borderWidth: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
  disabled: { opacity: 0.66 },
  title: { ...Typography.Body17Semibold, flexShrink: 1 },
});
