import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Images } from '@/app/assets/images';
import { Icons } from '@/app/ui/icons';
import { AutoSizeText } from '@/app/ui/text';
import { Fonts, Typography, useTheme } from '@/app/ui/theme';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';

/** Footer of a shared meal. */
export function Logo() {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={styles.mealFooter}>
      <Image source={Images.brand.blackLogo} fadeDuration={0} style={styles.brand} />
      <AutoSizeText
        style={[Typography.Caption11Regular, styles.centered, { color: colors.textSecondary }]}
      >
        {t('yourSmartNutritionAssistant')}
      </AutoSizeText>
    </View>
  );
}

/** Footer of a shared streak. */
export function ShareLogo() {
  const { t } = useTranslation();
  const isolate = useBidiIsolate();
  const colors = useTheme();

  return (
    <View style={styles.streakFooter}>
      <Icons.ShareLogo fill={colors.text} />
      <Text allowFontScaling={false} style={[styles.name, { color: colors.text }]}>
        {`${isolate('Dovu')} - ${t('productDescriptor')}`}
      </Text>
      <AutoSizeText
        style={[Typography.Caption12Regular, styles.centered, { color: colors.textSecondary }]}
      >
        {t('yourSmartNutritionAssistant')}
      </AutoSizeText>
    </View>
  );
}

const styles = StyleSheet.create({
  mealFooter: { alignItems: 'center', gap: 6, marginTop: 62, marginBottom: 24 },
  brand: { width: 124, height: 36 },
  centered: { textAlign: 'center' },
  streakFooter: { alignItems: 'center', marginTop: 'auto', marginBottom: 32 },
  name: {
    fontFamily: Fonts.SfProText.bold,
    fontSize: 14,
    lineHeight: 17,
    letterSpacing: -0.4,
    textAlign: 'center',
    marginTop: 8,
  },
});
