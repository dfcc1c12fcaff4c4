import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { GOAL_STEPS } from '@/app/state/body/types';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { SlimmingYoga } from '@/app/screens/yoga';
import { NavBar } from '@/app/ui/bars';
import { Icons } from '@/app/ui/icons';
import { NavigatorScreens, TABBAR_HEIGHT } from '@/app/ui/navigation/routes';
import { Page } from '@/app/ui/page/Page';
import { BaseModal, type SheetHandle } from '@/app/ui/sheets';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { SyncWithHealthTile } from '../health/SyncWithHealthTile';
import { useIsHealthStoreSupported } from '../health/useIsHealthStoreSupported';
import { StepTrackerModal } from '../StepTrackerModal/StepTrackerModal';
import { Stories } from '../stories/Stories';
import { useAddWater } from '../water/useAddWater';
import { WaterTile } from './WaterTile';
import { WellnessActivityTile } from './WellnessActivityTile';

export function Wellness() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const today = useTodayDate();
  const { modal, addWater } = useAddWater(today);
  const stepTracker = useRef<SheetHandle>(null);
  const { healthEnabled, wellnessScreenWasShowed } = useAppSelector(
    Selectors.UserProperties.getState,
  );
  const isHealthStoreSupported = useIsHealthStoreSupported();
  const steps = useAppSelector(state => Selectors.Steps.selectStepsByDate(state, today).count);
  const burned = useAppSelector(Selectors.Global.selectBurnedCaloriesByDate(today));

  const trackVisit = useEffectEvent(() => {
    AnalyticsEvents.Wellness.shown();
    if (!wellnessScreenWasShowed) {
      dispatch(Actions.UserProperties.update({ wellnessScreenWasShowed: true }));
    }
  });
  useEffect(() => trackVisit(), []);

  return (
    <>
      <Page
        bar={scrollY => <NavBar title={t('tabs.wellness')} translationY={scrollY} />}
        contentStyle={[styles.content, { paddingBottom: bottom + TABBAR_HEIGHT + 24 }]}
      >
        <View style={styles.fullWidth}>
          <Stories />
        </View>
        <AutoSizeText accessibilityRole="header" style={[styles.heading, { color: colors.text }]}>
          {t('wellness.todayHealth')}
        </AutoSizeText>
        <WaterTile
          day={today}
          onPress={() => navigation.navigate(NavigatorScreens.WaterLog)}
          onAddPress={() => void addWater()}
        />
        {isHealthStoreSupported && !healthEnabled && <SyncWithHealthTile />}
        <View style={styles.tiles}>
          <WellnessActivityTile
            title={t('steps')}
            value={steps}
            description={t('goalSteps', { value: numberToStringWithSpaces(GOAL_STEPS) })}
            Icon={Icons.px24.ShoeprintsFill}
            onPress={() => void stepTracker.current?.open()}
          />
          <WellnessActivityTile
            title={t('activity')}
            value={burned}
            description={t('caloriesBurned')}
            Icon={Icons.px24.FigureRun}
            onPress={() => navigation.navigate(NavigatorScreens.ActivityHistory)}
            onPlusPress={() => navigation.navigate(NavigatorScreens.AddActivity)}
          />
        </View>
        <View style={styles.fullWidth}>
          <SlimmingYoga />
        </View>
      </Page>
      <BaseModal ref={modal} />
      <StepTrackerModal ref={stepTracker} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingTop: 8 },
  fullWidth: { marginHorizontal: -16 },
  heading: { ...Typography.Title20Semibold, marginTop: 24, marginBottom: 4 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
});
