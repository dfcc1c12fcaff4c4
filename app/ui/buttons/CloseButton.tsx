import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { RoundButton } from './RoundButton';

interface CloseButtonProps {
  onPress: () => void;
  /** Lays the button out in its parent instead of in the sheet's corner. */
  isInBar?: boolean;
}

export function CloseButton({ onPress, isInBar = false }: CloseButtonProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <RoundButton
      Icon={Icons.px24.Cross15}
      accessibilityLabel={t('accessibility.closeButtonLabel')}
      backgroundColor={colors.background}
      hitSlop={8}
      onPress={onPress}
      style={!isInBar && styles.corner}
    />
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 16, end: 16 } });
