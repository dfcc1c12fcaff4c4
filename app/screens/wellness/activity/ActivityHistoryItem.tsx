import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/platform/os';
import { type PhysicalActivity } from '@/app/state/body/types';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { Icons } from '@/app/ui/icons';
import { SwipeToDeleteRow } from '@/app/ui/swipeRow';
import { TextGroup } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { ActivityRow, TEXT_OFFSET } from './ActivityRow';
import { describeActivity } from './describeActivity';

const HealthBadge = isIOS() ? Icons.px48.AppleHealth : Icons.px48.HealthConnect;

interface ActivityHistoryItemProps {
  item: PhysicalActivity;
  /** Hides the separator above the row. */
  isFirst: boolean;
  /** Called when the row has collapsed. */
  onDelete: () => void;
}

/** An activity of the day. Those imported from Apple Health or Health Connect can't be deleted. */
export function ActivityHistoryItem({ item, isFirst, onDelete }: ActivityHistoryItemProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const today = useTodayDate();
  const { Icon, titleKey, name } = describeActivity(item);

  const row = (
    <ActivityRow
      Icon={Icon}
      badge={
        item.fromHealthApp && (
          <View style={styles.badge}>
            <HealthBadge width={24} height={24} />
          </View>
        )
      }
      title={titleKey ? t(titleKey) : name}
      description={t('minKcal', { min: item.durationInMinutes, kcal: item.caloriesBurned })}
      time={formatDate(item.date, DateTimeStrings.getNearTimeFormat(item.date, today))}
    />
  );

  return (
    <View>
      {item.fromHealthApp ? (
        <TextGroup>{row}</TextGroup>
      ) : (
        <SwipeToDeleteRow height="auto" onDelete={onDelete}>
          {row}
        </SwipeToDeleteRow>
      )}
      {!isFirst && <View style={[styles.line, { backgroundColor: colors.border }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', end: -4, bottom: -2 },
  line: {
    position: 'absolute',
    top: 0,
    start: TEXT_OFFSET,
    end: 0,
    height: StyleSheet.hairlineWidth,
  },
});
