import { Image } from 'expo-image';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Images } from '@/app/assets/images';
import { Sheet, type SheetHandle } from '@/app/ui/sheets';
import { Typography, useTheme } from '@/app/ui/theme';
import { BigScanButton } from './BigScanButton';

function useBigLogButtonModalStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    content: { alignItems: 'center' },
    title: {
      ...Typography.Title28Bold,
      color: colors.text,
      textAlign: 'center',
      marginTop: 26,
      marginBottom: 8,
      marginHorizontal: 16,
    },
    description: {
      ...Typography.Callout16Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      marginBottom: 32,
      marginHorizontal: 16,
    },
    image: { width: '100%', aspectRatio: 381 / 143 },
  });
}

interface BigLogButtonModalProps {
  ref: Ref<SheetHandle>;
  onAddMeal: () => void;
}

const trackStep = AnalyticsEvents.Main.BigLogButtonModal.action;

/** Invites new users to log their first meal. */
export function BigLogButtonModal({ ref, onAddMeal }: BigLogButtonModalProps) {
  const { t } = useTranslation();
  const styles = useBigLogButtonModalStyles();
  const sheet = useRef<SheetHandle>(null);

  useImperativeHandle(ref, () => ({
    async open() {
      trackStep('Opened');
      await sheet.current?.open();
      trackStep('Closed');
    },
    close: () => sheet.current?.close(),
  }));

  function handleAdd() {
    sheet.current?.close();
    trackStep('Add');
    onAddMeal();
  }

  const title = t('meal.bigLogButtonModal.title');

  return (
    <Sheet ref={sheet} accessibilityLabel={title} backdropOpacity={0.2} radius={40}>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{t('meal.bigLogButtonModal.description')}</Text>
        <BigScanButton isAnimationEnabled={false} onPress={handleAdd} />
        <Image source={Images.home.firstMeal} contentFit="cover" style={styles.image} />
      </View>
    </Sheet>
  );
}
