import { Image } from 'expo-image';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Images } from '@/app/assets/images';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { ActionButton } from '@/app/ui/buttons';
import { Sheet, type SheetHandle } from '@/app/ui/sheets';
import { SpeechLanguageRow } from './SpeechLanguageRow';
import { useSpeechToTextLanguageModalStyles } from './SpeechToTextLanguageModal.styles';

/** Lets the user choose the speech language. Shown once. */
export function SpeechToTextLanguageModal({ ref }: { ref: Ref<SheetHandle> }) {
  const { t } = useTranslation();
  const styles = useSpeechToTextLanguageModalStyles();
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  const title = t('speechToTextLanguageModal.title');
  const close = () => sheet.current?.close();

  useImperativeHandle(ref, () => ({
    async open() {
      await sheet.current?.open();
      dispatch(Actions.UserProperties.update({ speechToTextLanguageModalShown: true }));
    },
    close,
  }));

  return (
    <Sheet ref={sheet} accessibilityLabel={title} radius={40}>
      <View style={styles.content}>
        <Image source={Images.meal.voice} style={styles.image} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{t('speechToTextLanguageModal.description')}</Text>
        <SpeechLanguageRow />
        <ActionButton title={t('continue')} onPress={close} />
      </View>
    </Sheet>
  );
}
