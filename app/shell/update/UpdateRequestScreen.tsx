import { usePreventRemove } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, Text, View } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Images } from '@/app/assets/images';
import { ActionButton, IconButton } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { HyphenatedText } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { openUpdate } from './openUpdate';
import { isHardUpdate } from './isHardUpdate';
import { useUpdateRequestStyles } from './UpdateRequestScreen.styles';

type Props = ScreenProps<typeof NavigatorScreens.UpdateRequest>;

/** Prompts the user to update the app. A required update can't be dismissed. */
export function UpdateRequestScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useUpdateRequestStyles();
  const isHard = isHardUpdate(route.params?.isHardUpdate);
  const variant = isHard ? 'hard' : 'soft';

  useEffect(() => {
    AnalyticsEvents.UpdateRequest.shown(isHard);
    navigation.setOptions({ gestureEnabled: !isHard });
  }, [isHard, navigation]);

  // Also blocks the back buttons of phones and browsers.
  usePreventRemove(isHard, () => {});

  function close() {
    Haptics.tap();
    navigation.goBack();
  }

  function openStore() {
    AnalyticsEvents.UpdateRequest.action(isHard);
    openUpdate();
  }

  return (
    <View style={styles.screen}>
      {!isHard && (
        <IconButton
          Icon={Icons.px24.AppearanceCross}
          accessibilityLabel={t('accessibility.closeButtonLabel')}
          fillColor={colors.black}
          onPress={close}
          style={styles.close}
        />
      )}
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Image source={Images.home.updateRequest} contentFit="cover" style={styles.image} />
        <View style={styles.texts}>
          <HyphenatedText accessibilityRole="header" maxFontScale={1.4} style={styles.title}>
            {t(`updateRequest.${variant}.title`)}
          </HyphenatedText>
          <Text style={styles.description}>{t(`updateRequest.${variant}.description`)}</Text>
        </View>
      </ScrollView>
      <ActionButton fixedToBottom title={t('updateRequest.buttonTitle')} onPress={openStore} />
    </View>
  );
}
