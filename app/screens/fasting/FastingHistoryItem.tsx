import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Images } from '@/app/assets/images';
import { type FastingRecord } from '@/app/state/fasting/types';
import { keepUnitsTogether } from '@/app/ui/text/keepUnitsTogether';
import { RichText, TextGroup } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import {
  getDurationWithoutSeconds,
  exceedsSafeDuration,
  selectImageByResult,
  toHoursAndMinutes,
} from './fastingTimes';
import { useFastingDateRange } from './useFastingDateRange';

const { thumbDownSmall, thumbUpSmall, cupSmall } = Images.fasting;

export function FastingHistoryItem({ item, isLast }: { item: FastingRecord; isLast: boolean }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { hours, minutes } = toHoursAndMinutes(getDurationWithoutSeconds(item));
  const dates = useFastingDateRange(item);

  return (
    <TextGroup style={styles.row}>
      <View style={styles.texts}>
        <RichText
          text={keepUnitsTogether(t('fasting.hrsMin', { hrs: hours, min: minutes }))}
          tags={{ mono: Typography.Rounded20Semibold }}
          style={[styles.duration, { color: colors.text }]}
        />
        <Text style={[styles.dates, { color: colors.textSecondary }]}>{dates}</Text>
      </View>
      {!exceedsSafeDuration(item) && (
        <View style={[styles.badge, { backgroundColor: colors.background }]}>
          <Image
            source={selectImageByResult(item, [thumbDownSmall, thumbUpSmall, cupSmall])}
            contentFit="contain"
            style={styles.image}
          />
        </View>
      )}
      {!isLast && <View style={[styles.divider, { backgroundColor: colors.border }]} />}
    </TextGroup>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 4 },
  texts: { flex: 1, gap: 2 },
  duration: Typography.Title20Semibold,
  dates: Typography.Footnote13Regular,
  badge: {
    width: 48,
    height: 48,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  image: { width: 28, height: 28 },
  divider: {
    position: 'absolute',
    start: 4,
    end: -12,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
  },
});
