/*
 * Shows a card that invites the user to connect the health store of their platform. HEALTH_STORE
 * fixes the texts and the image when the module loads, and a press starts HealthSync. The card
 * doesn't track the outcome: HealthSlide replaces it with the health cards once healthEnabled is
 * set in the user properties.
 */
import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Pressable, Text, View } from 'react-native';
import { isIOS } from '@/platform/os';
import { Images } from '@/app/assets/images';
import { HealthSync } from '@/app/screens/wellness';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { useHealthSlideStyles } from './HealthSlide.styles';
import { useSummarySliderStyles } from './SummarySlider.styles';

/**
 * Chosen once, as the platform can't change while the app runs. The const assertions keep the
 * translation keys as literal types instead of plain strings.
 */
const HEALTH_STORE = isIOS()
  ? ({
      title: 'main.health.connectToAppleHealth',
      hint: 'syncWithAppleHealthTileDescription',
      image: Images.home.appleHealth,
    } as const)
  : ({
      title: 'main.health.connectToHealthConnect',
      hint: 'syncWithHealthConnectTileDescription',
      image: Images.home.healthConnect,
    } as const);

export function ConnectCard() {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const { card } = useSummarySliderStyles();
  const styles = useHealthSlideStyles();

  // The pill looks like a button but is plain text, so its word is joined to the title in the
  // label of the surrounding Pressable. The result of init is discarded with void, so nothing here
  // waits for the connection.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={joinLabel(t(HEALTH_STORE.title), t('main.health.connect'))}
      accessibilityHint={t(HEALTH_STORE.hint)}
      onPress={withHapticTap(() => void HealthSync.init())}
      style={({ pressed }) => [card, styles.connect, pressed && styles.pressed]}
    >
      <View style={styles.connectTexts}>
        <Text numberOfLines={2} style={styles.connectTitle}>
          {t(HEALTH_STORE.title)}
        </Text>
        <View style={styles.pill}>
          <Text style={styles.pillText}>{t('main.health.connect')}</Text>
        </View>
      </View>
      <Image source={HEALTH_STORE.image} contentFit="contain" style={styles.image} />
    </Pressable>
  );
}
