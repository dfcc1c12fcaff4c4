import { Image } from 'expo-image';
import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Images } from '@/app/assets/images';
import { ActionButton } from '@/app/ui/buttons';
import { Sheet, type SheetHandle, useSheetHandle } from '@/app/ui/sheets';
import { Typography, useTheme } from '@/app/ui/theme';

function useGoodPhotoModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: {
      alignItems: 'center',
      paddingTop: 16,
      paddingHorizontal: 16,
      paddingBottom: bottom + 16,
    },
    title: { ...Typography.Title28Bold, color: colors.text, textAlign: 'center', marginBottom: 8 },
    description: {
      ...Typography.Callout16Regular,
      color: colors.textSecondary,
      textAlign: 'center',
    },
    examples: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      gap: 16,
      marginTop: 32,
      marginBottom: 64,
    },
    example: { flex: 1, alignItems: 'center' },
    image: { width: '100%', aspectRatio: 1, borderRadius: 24 },
    badge: { width: 32, height: 32, marginTop: -16, marginBottom: 8 },
    caption: { ...Typography.Callout16Medium, color: colors.text, textAlign: 'center' },
  });
}

const { goodExample, goodBadge, badExample, badBadge } = Images.meal;

const EXAMPLES = [
  { image: goodExample, badge: goodBadge, caption: 'photoExampleModal.goodExample' },
  { image: badExample, badge: badBadge, caption: 'photoExampleModal.badExample' },
] as const;

export function GoodPhotoModal({ ref }: { ref: Ref<SheetHandle> }) {
  const { t } = useTranslation();
  const styles = useGoodPhotoModalStyles();
  const sheet = useSheetHandle(ref);
  const title = t('photoExampleModal.title');

  function handleUnderstood() {
    AnalyticsEvents.Camera.closeTutorial();
    sheet.current?.close();
  }

  return (
    <Sheet ref={sheet} accessibilityLabel={title} radius={24}>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{t('photoExampleModal.description')}</Text>
        <View style={styles.examples}>
          {EXAMPLES.map(({ image, badge, caption }) => (
            <View key={caption} style={styles.example}>
              <Image source={image} style={styles.image} />
              <Image source={badge} style={styles.badge} />
              <Text style={styles.caption}>{t(caption)}</Text>
            </View>
          ))}
        </View>
        <ActionButton title={t('photoExampleModal.gotIt')} onPress={handleUnderstood} />
      </View>
    </Sheet>
  );
}
