import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Press } from '@/app/ui/buttons';
import { Typography, useTheme } from '@/app/ui/theme';
import { getCardStyles } from './card';

function useRefineRowStyles() {
  const theme = useTheme();
  const { C1, C3 } = theme;

  return StyleSheet.create({
    ...getCardStyles(theme),
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      minHeight: 72,
      paddingVertical: 12,
      paddingStart: 24,
      paddingEnd: 24,
    },
    question: { ...Typography.Subheadline15Medium, color: C3, flex: 1 },
    pill: {
      height: 36,
      justifyContent: 'center',
      paddingHorizontal: 16,
      borderRadius: 18,
      backgroundColor: C1,
    },
    pillText: { ...Typography.Caption11CapsBold, color: C3 },
  });
}

/** Asks whether the recognition got it right. */
export function RefineRow({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useRefineRowStyles();

  return (
    <Press
      accessibilityLabel={`${t('wantToRefineYourResult')} ${t('fixIt')}`}
      onPress={onPress}
      style={[styles.card, styles.row]}
    >
      <Text style={styles.question}>{t('wantToRefineYourResult')}</Text>
      <View style={styles.pill}>
        <Text style={styles.pillText}>{t('fixIt')}</Text>
      </View>
    </Press>
  );
}
