import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Notifications } from '@/framework/notifications/Notifications';
import { reportError } from '@/platform/errors/errors';
import { Images } from '@/app/assets/images';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PressableScale } from '@/app/ui/buttons';
import { SwitchIndicator } from '@/app/ui/fields';
import { RichText, stripTags } from '@/app/ui/text';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

/** Offers to enable notifications. The whole card is one switch. */
export function NoNotificationsBanner() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { isEnabled } = useAppSelector(Selectors.Notifications.getState);
  const text = t('fasting.enableNotificationsToReachYourFastingGoals');

  if (isEnabled) return null;

  return (
    <PressableScale
      accessibilityRole="switch"
      accessibilityLabel={stripTags(text)}
      accessibilityState={{ checked: false }}
      aria-checked={false}
      withHaptic
      onPress={() => {
        Notifications.toggle(true).catch(error => reportError(error));
      }}
      style={[styles.card, { backgroundColor: colors.background }]}
    >
      <Image source={Images.fasting.noNotifications} contentFit="contain" style={styles.image} />
      <RichText
        text={text}
        tags={{ bold: Typography.Footnote13Semibold }}
        style={[styles.text, { color: colors.text }]}
      />
      <SwitchIndicator
        selected={false}
        colors={{ inactiveBackground: withAlpha(colors.black, 0.08) }}
      />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 20,
    marginTop: 8,
  },
  image: { width: 40, height: 40 },
  text: { ...Typography.Footnote13Regular, flex: 1 },
});
