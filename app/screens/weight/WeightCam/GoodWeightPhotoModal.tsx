import { Image } from 'expo-image';
import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenSize, ScreenSizeUtils } from '@/framework/utils/ScreenSize';
import { Images } from '@/app/assets/images';
import { ActionButton } from '@/app/ui/buttons';
import { Sheet, type SheetHandle, useSheetHandle } from '@/app/ui/sheets';
import { HyphenatedText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

const { good1, good2, good3, bad1, bad2, bad3 } = Images.weight.examples;

const EXAMPLES = [
  { title: 'photoWeightExampleModal.goodExample', images: [good1, good2, good3] },
  { title: 'photoWeightExampleModal.badExample', images: [bad1, bad2, bad3] },
] as const;

export function GoodWeightPhotoModal({ ref }: { ref: Ref<SheetHandle> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const sheet = useSheetHandle(ref);
  const close = () => sheet.current?.close();

  return (
    <Sheet ref={sheet} accessibilityLabel={t('photoWeightExampleModal.title')}>
      <View style={[styles.content, { paddingBottom: bottom + 16 }]}>
        <HyphenatedText
          accessibilityRole="header"
          maxFontScale={1.4}
          style={[styles.title, { color: colors.text }]}
        >
          {t('photoWeightExampleModal.title')}
        </HyphenatedText>
        <HyphenatedText style={[styles.description, { color: colors.textSecondary }]}>
          {t('photoWeightExampleModal.description')}
        </HyphenatedText>
        {EXAMPLES.map(({ title, images }) => (
          <View key={title} style={styles.examples}>
            <Text style={[styles.subtitle, { color: colors.text }]}>{t(title)}</Text>
            <View style={styles.row}>
              {images.map(image => (
                <Image key={image} source={image} style={styles.image} />
              ))}
            </View>
          </View>
        ))}
        <ActionButton
          title={t('photoWeightExampleModal.gotIt')}
          onPress={close}
          style={styles.button}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 16 },
  title: { ...Typography.Title28Bold, textAlign: 'center', marginBottom: 8 },
  description: { ...Typography.Callout16Regular, textAlign: 'center' },
  examples: { marginTop: 24, gap: 12 },
  subtitle: Typography.Body17Semibold,
  row: { flexDirection: 'row', gap: 12 },
  image: { flex: 1, aspectRatio: 1, borderRadius: 16 },
  // Keeps the button within the sheet on short screens.
  button: { marginTop: ScreenSizeUtils.greaterThan(ScreenSize.iPhoneSe1stGen) ? 48 : 16 },
});
