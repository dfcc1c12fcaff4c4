import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { RoundButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';

/** Leaves a layout that lies over the camera. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <RoundButton
      Icon={Icons.px24.Xmark15Semibold}
      accessibilityLabel={t('accessibility.closeButtonLabel')}
      iconColor={colors.text}
      backgroundColor={colors.ground}
      hitSlop={8}
      onPress={onPress}
      style={styles.place}
    />
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', top: 16, end: 16 } });
