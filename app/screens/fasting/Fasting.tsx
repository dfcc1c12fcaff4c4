import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type FlatList, StyleSheet, Text, View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { WidgetBridge } from '@/platform/widget';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { type FastingRecord } from '@/app/state/fasting/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { NavBar } from '@/app/ui/bars';
import { PressableScale } from '@/app/ui/buttons';
import { HistoryList } from '@/app/ui/lists/HistoryList';
import { NavigatorScreens, TABBAR_HEIGHT } from '@/app/ui/navigation/routes';
import { FitText, HyphenatedText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { FastingButton } from './FastingButton';
import { FastingHistoryItem } from './FastingHistoryItem';
import { FastingTimer } from './FastingTimer';
import { NoNotificationsBanner } from './NoNotificationsBanner';

/** Updates the home-screen widget, if the build includes one. */
function useWidget() {
  const { status, startDate, plannedEndDate, modeKey } = useAppSelector(Selectors.Fasting.getState);
  const { isFastingOnboardingCompleted } = useAppSelector(Selectors.UserProperties.getState);

  useEffect(() => {
    if (!isFastingOnboardingCompleted) return;
    WidgetBridge.updateFastingState({
      status,
      startDate: new Date(startDate).toISOString(),
      plannedEndDate: new Date(plannedEndDate).toISOString(),
    });
  }, [status, startDate, plannedEndDate, modeKey, isFastingOnboardingCompleted]);
}

/** The current fast or eating window, followed by the fasting history. */
export function Fasting() {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const translationY = useSharedValue(0);
  const list = useRef<FlatList<FastingRecord>>(null);
  const history = useAppSelector(Selectors.FastingHistory.selectAll);
  const { status } = useAppSelector(Selectors.Fasting.getState);
  useWidget();
  // Scroll to the top when a fast or an eating window starts.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: true }), [status]);
  // Memoized explicitly, as `useFocusEffect` runs again whenever its callback changes.
  useFocusEffect(useCallback(() => AnalyticsEvents.Fasting.shown(), []));

  return (
    <View style={[styles.screen, { backgroundColor: colors.card }]}>
      <FastingModeNavBar translationY={translationY} />
      <HistoryList
        ref={list}
        data={history}
        firstRowOffset={475}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <FastingHistoryItem item={item} isLast={index === history.length - 1} />
        )}
        ListHeaderComponent={
          <View>
            <NoNotificationsBanner />
            <FastingTimer />
            <FastingButton />
            {history.length > 0 && (
              <HyphenatedText
                accessibilityRole="header"
                style={[styles.heading, { color: colors.text }]}
              >
                {t('fasting.yourFasts')}
              </HyphenatedText>
            )}
          </View>
        }
        ListEmptyComponent={
          <Text style={[styles.empty, { color: colors.textSecondary }]}>
            {t('fasting.hereWillBeYourFastingHistory')}
          </Text>
        }
        onScroll={({ nativeEvent }) => translationY.set(nativeEvent.contentOffset.y)}
        contentContainerStyle={{
          paddingHorizontal: 12,
          paddingBottom: bottom + TABBAR_HEIGHT + 24,
        }}
      />
    </View>
  );
}

function FastingModeNavBar({ translationY }: { translationY: SharedValue<number> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const navigation = useNavigation();
  const { modeKey } = useAppSelector(Selectors.Fasting.getState);

  return (
    <NavBar title={t('fasting.title')} translationY={translationY}>
      <PressableScale
        accessibilityHint={t('fasting.fastingPlans')}
        hitSlop={8}
        withHaptic
        onPress={() => navigation.navigate(NavigatorScreens.FastingModes)}
        containerStyle={styles.planContainer}
        style={[styles.plan, { backgroundColor: colors.background }]}
      >
        <FitText style={[styles.planText, { color: colors.text }]}>
          {t('fasting.plan', { value: fastingModeTable[modeKey].title })}
        </FitText>
      </PressableScale>
    </NavBar>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  heading: { ...Typography.Title20Semibold, marginTop: 40, marginBottom: 8, marginHorizontal: 4 },
  empty: {
    ...Typography.Subheadline15Regular,
    textAlign: 'center',
    marginTop: 72,
    marginHorizontal: 24,
  },
  planContainer: { maxWidth: '50%' },
  plan: { borderRadius: 999, paddingVertical: 8, paddingHorizontal: 16 },
  planText: Typography.Subheadline15Semibold,
});
