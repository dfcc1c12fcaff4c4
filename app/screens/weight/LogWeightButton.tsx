import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Press } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

interface LogWeightButtonProps {
  bottom: number;
  onPress: () => void;
}

/** Floats over the history. */
export function LogWeightButton({ bottom, onPress }: LogWeightButtonProps) {
  const { t } = useTranslation();
  const { C4, C9 } = useTheme();

  return (
    <Press
      withHaptic
      accessibilityLabel={t('logWeight')}
      onPress={onPress}
      placeStyle={[styles.place, { bottom }]}
      style={[styles.pill, { backgroundColor: C4, boxShadow: `0 8px 24px ${withAlpha(C4, 0.24)}` }]}
    >
      <Icons.px24.Plus fill={C9} />
      <Text style={[styles.title, { color: C9 }]}>{t('logWeight')}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center' },
  pill: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 20,
    paddingEnd: 24,
    borderRadius: 28,
  },
  title: Typography.Body17Semibold,
});
