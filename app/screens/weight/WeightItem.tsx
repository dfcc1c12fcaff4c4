import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Images } from '@/app/assets/images';
import { type WeightEntry } from '@/app/state/body/types';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { Gender } from '@/app/state/userProperties/enums';
import { PressableScale } from '@/app/ui/buttons';
import { SwipeToDeleteRow } from '@/app/ui/swipeRow';
import { Typography, useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';
import { useFontScale } from '@/app/ui/text';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { WeightHistoryColumns } from './WeightHistoryColumns';
import { formatWeightChange } from './formatWeightChange';
import { WeightPhoto } from './WeightPhoto';

const WEIGHT_ITEM_HEIGHT = 78;
/** Additional row height per unit of font scale above 1. */
const HEIGHT_PER_FONT_SCALE = 40;
const PHOTO_SIZE = 46;

/** Distance of the texts from the row's start. Aligns separators and column titles with them. */
export const TEXT_OFFSET = PHOTO_SIZE + 16;

const PRESS_ANIMATION = { duration: 120 };

interface WeightItemProps {
  item: WeightEntry;
  /** Weight of the previous entry, in kilograms. */
  prevWeight?: number;
  isMetric: boolean;
  gender?: Gender;
  /** The current year, which is omitted from dates. */
  year: string;
  onItemPress: (item: WeightEntry) => void;
  onDelete: (item: WeightEntry) => void;
}

/** An entry of the weight history. Press to edit, swipe to delete. */
export const WeightItem = memo(function WeightItem({
  item,
  prevWeight,
  isMetric,
  gender,
  year,
  onItemPress,
  onDelete,
}: WeightItemProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const isolate = useBidiIsolate();
  const pressed = useSharedValue(0);
  const height =
    WEIGHT_ITEM_HEIGHT + Math.round(HEIGHT_PER_FONT_SCALE * Math.max(useFontScale() - 1, 0));
  const dimmedStyle = useAnimatedStyle(() => ({ opacity: 1 - 0.36 * pressed.get() }));

  const weight = WeightUtils.formatWeight(t, item.value, isMetric);
  const date = formatDate(item.date, item.date.startsWith(year) ? 'DD MMM' : 'DD MMM, YYYY');
  const change = prevWeight === undefined ? 0 : item.value - prevWeight;
  const changeText =
    prevWeight === undefined
      ? undefined
      : `${isolate(formatWeightChange(change, isMetric))} ${WeightUtils.getUnit(t, isMetric)}`;
  const changeColor =
    change > 0 ? colors.textDanger : change < 0 ? colors.textSuccess : colors.text;

  return (
    <SwipeToDeleteRow height={height} onDelete={() => onDelete(item)}>
      {({ isSwipe }) => (
        <PressableScale
          accessibilityLabel={joinLabel(date, weight, changeText)}
          hitSlop={{ left: 16, right: 16 }}
          onPress={() => !isSwipe.get() && onItemPress(item)}
          onPressIn={() => pressed.set(withTiming(1, PRESS_ANIMATION))}
          onPressOut={() => pressed.set(withTiming(0, PRESS_ANIMATION))}
          containerStyle={styles.container}
        >
          <Animated.View style={[styles.row, { height }, dimmedStyle]}>
            <WeightPhoto
              path={item.imgThumbPath ?? item.imgPath}
              placeholder={gender === Gender.male ? Images.weight.male : Images.weight.female}
              style={[styles.photo, { borderColor: colors.fill }]}
            />
            <WeightHistoryColumns
              weight={weight}
              change={changeText}
              date={date}
              styles={{
                weight: { ...Typography.Body17Semibold, color: colors.text },
                change: { ...Typography.Subheadline15Medium, color: changeColor },
                date: { ...Typography.Subheadline15Regular, color: colors.textSecondary },
              }}
            />
          </Animated.View>
        </PressableScale>
      )}
    </SwipeToDeleteRow>
  );
});

const styles = StyleSheet.create({
  container: { marginHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  photo: {
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
  },
});
