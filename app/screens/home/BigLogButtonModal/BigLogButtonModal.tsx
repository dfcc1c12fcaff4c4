import { Image } from 'expo-image';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Pictures } from '@/app/assets/pictures';
import { Sheet, type SheetHandle } from '@/app/ui/sheets';
import { useBigLogButtonModalStyles } from './BigLogButtonModal.styles';
import { BigScanButton } from './BigScanButton';

interface BigLogButtonModalProps {
  ref: Ref<SheetHandle>;
  onAddMeal: () => void;
}

const trackStep = AnalyticsEvents.Main.BigLogButtonModal.action;

/** Invites somebody new to log a first meal. */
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
        <Image source={Pictures.home.firstMeal} contentFit="cover" style={styles.picture} />
      </View>
    </Sheet>
  );
}
