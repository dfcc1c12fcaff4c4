import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Pictures } from '@/app/assets/pictures';
import { ActionButton } from '@/app/ui/buttons';
import { Sheet, type SheetHandle, useSheetHandle } from '@/app/ui/sheets';
import { useGoodPhotoModalStyles } from './GoodPhotoModal.styles';
import { PhotoExample } from './PhotoExample';

/** Shows how to hold the camera over a meal, and how not to. */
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
          <PhotoExample
            picture={Pictures.meal.goodExample}
            badge={Pictures.meal.goodBadge}
            caption={t('photoExampleModal.goodExample')}
          />
          <PhotoExample
            picture={Pictures.meal.badExample}
            badge={Pictures.meal.badBadge}
            caption={t('photoExampleModal.badExample')}
          />
        </View>
        <ActionButton title={t('photoExampleModal.gotIt')} onPress={handleUnderstood} />
      </View>
    </Sheet>
  );
}
