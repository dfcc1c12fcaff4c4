import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconButton, ScalablePress } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 16, end: 16 },
  circle: { width: 36, height: 36, borderRadius: 18 },
});

/** Leaves a layout that lies over the camera. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { C1, C4 } = useTheme();

  return (
    <ScalablePress style={styles.place}>
      <IconButton
        Icon={Icons.px24.Xmark15Semibold}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        fillColor={C4}
        hitSlop={8}
        onPress={onPress}
        style={[styles.circle, { backgroundColor: C1 }]}
      />
    </ScalablePress>
  );
}
