import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Images } from '@/app/assets/images';
import { ActionButton } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Sheet, type SheetHandle } from '@/app/ui/sheets';
import { Typography, useTheme } from '@/app/ui/theme';

function useDietaryBadgesModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: {
      alignItems: 'center',
      paddingTop: 20,
      paddingHorizontal: 16,
      paddingBottom: bottom + 16,
    },
    image: { width: 104, height: 104 },
    title: { ...Typography.Title22Bold, color: colors.text, textAlign: 'center', marginTop: 16 },
    description: {
      ...Typography.Body17Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      marginTop: 8,
      marginHorizontal: 8,
    },
    button: { marginTop: 44 },
  });
}

export interface DietaryBadgesModalHandle {
  open: () => void;
  close: () => void;
}

/** Explains where the dietary tags come from, and that they can be wrong. */
export function DietaryBadgesModal({ ref }: { ref: Ref<DietaryBadgesModalHandle> }) {
  const { t } = useTranslation();
  const styles = useDietaryBadgesModalStyles();
  const sheet = useRef<SheetHandle>(null);

  useImperativeHandle(ref, () => ({
    open() {
      Haptics.tap();
      void sheet.current?.open();
    },
    close() {
      Haptics.tap();
      sheet.current?.close();
    },
  }));

  return (
    <Sheet ref={sheet} accessibilityLabel={t('dietaryBadgesModal.title')} radius={40}>
      <View style={styles.content}>
        <Image source={Images.meal.pointer} style={styles.image} />
        <Text accessibilityRole="header" style={styles.title}>
          {t('dietaryBadgesModal.title')}
        </Text>
        <Text style={styles.description}>{t('dietaryBadgesModal.description')}</Text>
        <ActionButton
          title={t('dietaryBadgesModal.gotIt')}
          onPress={() => sheet.current?.close()}
          style={styles.button}
        />
      </View>
    </Sheet>
  );
}
