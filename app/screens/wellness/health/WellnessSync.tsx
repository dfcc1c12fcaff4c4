import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsWellnessAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { isIOS } from '@/platform/os';
import { Images } from '@/app/assets/images';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { ActionButton, IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { AutoSizeText, useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { HealthSync } from './HealthSync';

const HEALTH_APP = isIOS()
  ? ({
      image: Images.onboarding.appleHealthSync,
      title: 'wellness.sync.title',
      text: 'wellness.sync.connectAppleHealth',
      event: AnalyticsWellnessAction.appleHealthScreen,
    } as const)
  : ({
      image: Images.onboarding.healthConnectSync,
      title: 'wellness.sync.titleAndroid',
      text: 'wellness.sync.connectHealthConnect',
      event: AnalyticsWellnessAction.healthConnectScreen,
    } as const);

/** Offers the health integration once, before the wellness tab is first opened. */
export function WellnessSync({
  navigation,
  route,
}: ScreenProps<typeof NavigatorScreens.WellnessSync>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const [isConnecting, setConnecting] = useState(false);
  const isLargeText = useIsLargeText();
  const isShortWindow = height <= 667;

  useEffect(() => {
    dispatch(Actions.UserProperties.update({ wellnessSyncScreenWasShown: true }));
  }, [dispatch]);

  async function connect() {
    setConnecting(true);
    AnalyticsEvents.Wellness.action(HEALTH_APP.event, { value: 'connect' });
    await HealthSync.init();
    // Don't navigate if the user has left this screen meanwhile.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    route.params?.openWellnessTab();
  }

  const texts = (
    <>
      <AutoSizeText
        reservedWidth={48}
        accessibilityRole="header"
        style={[styles.title, { color: colors.text, marginTop: isShortWindow ? 8 : 40 }]}
      >
        {t(HEALTH_APP.title)}
      </AutoSizeText>
      <AutoSizeText
        reservedWidth={48}
        charWidth={0.6}
        style={[styles.text, { color: colors.textSecondary }]}
      >
        {t(HEALTH_APP.text)}
      </AutoSizeText>
    </>
  );

  return (
    <View style={[styles.screen, { backgroundColor: colors.card, paddingTop: top }]}>
      <IconButton
        Icon={Icons.px24.ArrowLeftRounded}
        accessibilityLabel={t('accessibility.backButtonLabel')}
        hitSlop={16}
        onPress={navigation.goBack}
        style={styles.back}
      />
      {isLargeText ? (
        <ScrollView style={styles.scrolled}>{texts}</ScrollView>
      ) : (
        <View style={styles.content}>
          <Image
            aria-hidden
            source={HEALTH_APP.image}
            style={[styles.image, { maxWidth: isShortWindow ? 0.85 * width : width }]}
          />
          {texts}
        </View>
      )}
      <View style={{ paddingHorizontal: 16, paddingBottom: bottom + 16 }}>
        <ActionButton
          title={t('continue')}
          isLoading={isConnecting}
          onPress={() => void connect()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  back: { alignSelf: 'flex-start', marginStart: 16, marginVertical: 10 },
  // With large text, the texts replace the image and scroll.
  scrolled: { flex: 1, marginBottom: 16 },
  content: { flex: 1, alignItems: 'center', paddingBottom: 16 },
  // Shrinks in short windows to leave space for the texts.
  image: {
    flexShrink: 1,
    width: '100%',
    height: undefined,
    aspectRatio: 1,
    resizeMode: 'contain',
  },
  title: { ...Typography.Title28Bold, textAlign: 'center', paddingHorizontal: 24 },
  text: { ...Typography.Body17Regular, textAlign: 'center', marginTop: 12, paddingHorizontal: 24 },
});
