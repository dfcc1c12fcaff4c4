import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsWellnessAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { SheetNavBar } from '@/app/ui/bars';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { FormSheetContainer } from '@/app/ui/page/FormSheetContainer';
import { keepUnitsTogether } from '@/app/ui/text/keepUnitsTogether';
import { useAnnounceOnChange } from '@/app/ui/text/useAnnounceOnChange';
import { Typography, useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { ActivityHistoryItem } from './ActivityHistoryItem';
import { StepsItem } from './StepsItem';

/** Calories burned by the steps and activities of a day. */
export function ActivityHistory({
  navigation,
  route,
}: ScreenProps<typeof NavigatorScreens.ActivityHistory>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const formatDate = useFormatDate();
  const dispatch = useAppDispatch();
  const today = useTodayDate();
  const day = route.params?.selectedDate ?? today;
  const isToday = day === today;
  const steps = useAppSelector(state => Selectors.Steps.selectStepsByDate(state, day));
  const { activities, totalCaloriesBurned: activityKcal } = useAppSelector(state =>
    Selectors.PhysicalActivities.selectActivitiesByDate(state, day),
  );
  const translationY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    translationY.set(contentOffset.y);
  });

  useEffect(() => AnalyticsEvents.Wellness.action(AnalyticsWellnessAction.activityDailyLog), []);

  function remove(id: string) {
    Haptics.tap();
    dispatch(Actions.PhysicalActivities.removeOne(id));
  }

  const date = formatDate(day, 'MMM D, YYYY');
  const value = numberToStringWithSpaces(steps.caloriesBurned + activityKcal);
  const total = isToday
    ? t('activityHistory.totalBurnedToday', { value })
    : t('activityHistory.totalBurnedOnDate', { value, date });
  useAnnounceOnChange(activityKcal, total, day);

  return (
    <FormSheetContainer>
      <SheetNavBar
        title={t('activityHistory.title')}
        translationY={translationY}
        onClosePress={navigation.goBack}
      />
      <Animated.ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
      >
        <Text style={[styles.total, { color: colors.text }]}>{keepUnitsTogether(total)}</Text>
        {steps.count > 0 && (
          <StepsItem steps={steps} dateLabel={isToday ? t('activityHistory.today') : date} />
        )}
        {activities.map((activity, index) => (
          <ActivityHistoryItem
            key={activity.id}
            item={activity}
            isFirst={index === 0}
            onDelete={() => remove(activity.id)}
          />
        ))}
      </Animated.ScrollView>
    </FormSheetContainer>
  );
}

const styles = StyleSheet.create({
  total: { ...Typography.Title20Semibold, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 },
});
