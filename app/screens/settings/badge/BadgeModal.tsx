/*
 * Shows the details of one badge in a floating sheet that a parent controls through a ref. `open`
 * receives the badge type and stores it in state, from which the texts and images are looked up in
 * `BADGES`, so one mounted modal can show either badge. The button in the sheet and the `close` of
 * the handle share one function, so both report the same event.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { ActionButton } from '@/app/ui/buttons';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { Sheet, type SheetHandle } from '@/app/ui/sheets';
import { Typography, useTheme } from '@/app/ui/theme';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';
import { BADGES, BadgeType } from './badges';

export interface BadgeModalHandle {
  open: (data: { badgeType: BadgeType }) => void;
  close: () => void;
}

const { BadgeModal: events } = AnalyticsEvents.Main.Streak;

export function BadgeModal({ ref }: { ref: Ref<BadgeModalHandle> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isWideLayout = useIsWideLayout();
  // The image scales with the window and keeps the ratio of 307 to 163. In a window 393 points
  // wide, it is 393 - 86 = 307 wide and 163 high.
  const imageWidth = useWindowDimensions().width - 86;
  const sheet = useRef<SheetHandle>(null);
  // This value only bridges the time until the first `open`. It has to be a valid badge, because
  // the lookup in `BADGES` below runs on the first render, too.
  const [badgeType, setBadgeType] = useState(BadgeType.silver);
  const { title, description, image, background } = BADGES[badgeType];

  function close() {
    sheet.current?.close();
    events.action('closed');
  }

  useImperativeHandle(ref, () => ({
    open(data) {
      setBadgeType(data.badgeType);
      // The result is not awaited, so the event below is reported without waiting for the sheet.
      void sheet.current?.open();
      events.action('opened');
    },
    close: withHapticTap(close),
  }));

  return (
    <Sheet ref={sheet} isFloating hasDragHandle={false} accessibilityLabel={t(title)}>
      <View style={styles.content}>
        <Image source={background} resizeMode="stretch" style={styles.background} />
        <View style={[styles.handle, { backgroundColor: colors.muted }]} />
        <Image
          source={image}
          resizeMode="contain"
          style={{ width: imageWidth, height: imageWidth * (163 / 307) }}
        />
        <Text
          accessibilityRole="header"
          style={[styles.title, !isWideLayout && styles.smallTitle, { color: colors.text }]}
        >
          {t(title)}
        </Text>
        <Text style={[styles.description, { color: colors.textSecondary }]}>{t(description)}</Text>
        <ActionButton title={t('streak.gotIt')} onPress={close} style={styles.button} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 494, alignItems: 'center', gap: 12, padding: 16, paddingTop: 24 },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  handle: { position: 'absolute', top: 8, width: 40, height: 4, borderRadius: 2 },
  title: { ...Typography.LargeTitle34Bold, textAlign: 'center' },
  smallTitle: Typography.Title28Bold,
  description: { ...Typography.Title20Semibold, textAlign: 'center', marginBottom: 28 },
  button: { marginTop: 'auto' },
});
