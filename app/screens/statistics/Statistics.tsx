import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useDeferredValue, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import {
  AchievementItemVariant,
  AchievementsSection,
  AchievementType,
} from '@/app/ui/achievements';
import { NavBar, PageTitle } from '@/app/ui/bars';
import { type ChartHandle } from '@/app/ui/charts';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens, TABBAR_HEIGHT } from '@/app/ui/navigation/routes';
import { Page } from '@/app/ui/page/Page';
import { DailyCaloriesChart } from './DailyCaloriesChart';
import { DailyKcalBurnedChart } from './DailyKcalBurnedChart';
import { DailyWaterChart } from './DailyWaterChart';

const ACHIEVEMENT_TYPES = Object.values(AchievementType);

/** Achievements, and the calories, burned calories and water of the last four weeks. */
export function Statistics({ route }: ScreenProps<typeof NavigatorScreens.Statistics>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const calories = useRef<ChartHandle>(null);
  const burned = useRef<ChartHandle>(null);
  const water = useRef<ChartHandle>(null);
  const isFromSettings = route.params?.openedFrom === 'settings';
  // The charts below the fold are rendered after the first paint.
  const shouldRenderAll = useDeferredValue(true, false);
  const Bar = isFromSettings ? PageTitle : NavBar;

  useFocusEffect(useCallback(() => AnalyticsEvents.Statistics.shown(), []));

  return (
    <View
      style={styles.screen}
      // Closes open tooltips on any touch, without capturing it.
      onStartShouldSetResponderCapture={() => {
        for (const chart of [calories, burned, water]) chart.current?.hideTooltip();
        return false;
      }}
    >
      <Page
        bar={scrollY => <Bar title={t('statistics.title')} translationY={scrollY} />}
        contentStyle={[
          styles.content,
          { paddingBottom: bottom + 32 + (isFromSettings ? 0 : TABBAR_HEIGHT) },
        ]}
      >
        <AchievementsSection
          visibleItems={ACHIEVEMENT_TYPES}
          variant={AchievementItemVariant.dark}
        />
        <DailyCaloriesChart ref={calories} />
        {shouldRenderAll && <DailyKcalBurnedChart ref={burned} />}
        {shouldRenderAll && <DailyWaterChart ref={water} />}
      </Page>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: 0, paddingTop: 8, gap: 40 },
});
