import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/app/ui/icons';
import { circle } from '@/app/ui/theme';
import { type PauseButtonProps } from './PauseButton';

/** Pauses a story for keyboard and screen reader users. Visible only while focused. */
export function PauseButton({ isPaused, onPress }: PauseButtonProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const [isFocused, setFocused] = useState(false);
  const Icon = isPaused ? Icons.px56.Play : Icons.px56.Pause;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(isPaused ? 'accessibility.playLabel' : 'accessibility.pauseLabel')}
      onPress={onPress}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[styles.button, { top: top + 27 }, !isFocused && styles.hidden]}
    >
      <Icon width={20} height={20} fill="#FFFFFF" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { ...circle(32), position: 'absolute', start: 16, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
