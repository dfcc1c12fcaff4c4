import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type FlatList, StyleSheet, Text, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsWeightAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type WeightEntry } from '@/app/state/body/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { NAV_BAR_HEIGHT, NavBar } from '@/app/ui/bars';
import { RoundButton } from '@/app/ui/buttons';
import { type ChartHandle } from '@/app/ui/charts';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { useActionMenu } from '@/app/ui/menus';
import { HistoryList } from '@/app/ui/lists/HistoryList';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { Typography, useTheme } from '@/app/ui/theme';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { WeightListHeader } from './Header/WeightListHeader';
import { LogWeightButton } from './LogWeightButton';
import { useDeleteWeight } from './useDeleteWeight';
import { TEXT_OFFSET, WeightItem } from './WeightItem';

/** Height of the floating tab bar, including its margin. */
const TAB_BAR_SPACE = 80;

function Separator() {
  const colors = useTheme();
  return <View style={[styles.separator, { backgroundColor: colors.fill }]} />;
}

function EmptyHistory() {
  const { t } = useTranslation();
  const colors = useTheme();
  return (
    <Text style={[styles.empty, { color: colors.textSecondary }]}>
      {t('hereWillBeYourWeightHistory')}
    </Text>
  );
}

export function Weight({ navigation }: ScreenProps<typeof NavigatorScreens.Weight>) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const showMenu = useActionMenu();
  const list = useRef<FlatList<WeightEntry>>(null);
  const chart = useRef<ChartHandle>(null);
  const translationY = useSharedValue(0);
  const year = useTodayDate().slice(0, 4);
  const deleteWeight = useDeleteWeight();
  const weights = useAppSelector(Selectors.Weights.selectAll);
  const { isMetric, gender } = useAppSelector(Selectors.UserProperties.getState);

  function openLog(from: 'button' | 'context') {
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.openLog, { from });
    // Scroll to the top, where the new entry will appear.
    list.current?.scrollToOffset({ offset: 0, animated: true });
    navigation.navigate(NavigatorScreens.LogWeight);
  }

  const openMenu = () =>
    showMenu([
      { title: t('logWeight'), onPress: () => openLog('context') },
      {
        title: t('editGoal'),
        onPress: () => navigation.navigate(NavigatorScreens.TargetWeight, { openedFrom: 'weight' }),
      },
    ]);

  function openItem({ date }: WeightEntry) {
    Haptics.tap();
    navigation.navigate(NavigatorScreens.LogWeight, { weightId: date });
  }

  function deleteItem({ date, imgPath }: WeightEntry) {
    Haptics.tap();
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.deleteLog, {
      withPhoto: !!imgPath,
      from: 'list',
    });
    deleteWeight(date);
  }

  return (
    <View
      style={[styles.screen, { backgroundColor: colors.card }]}
      // Closes an open tooltip on any touch, without capturing it.
      onStartShouldSetResponderCapture={() => {
        chart.current?.hideTooltip();
        return false;
      }}
    >
      {/* Rendered before the list, so that screen readers reach it first. */}
      <NavBar title={t('weight')} translationY={translationY} style={styles.bar}>
        <RoundButton
          Icon={Icons.px24.More}
          accessibilityLabel={joinLabel(t('logWeight'), t('editGoal'))}
          hitSlop={8}
          onPress={openMenu}
        />
      </NavBar>
      <HistoryList
        ref={list}
        data={weights}
        firstRowOffset={730}
        keyExtractor={({ date }) => date}
        ListHeaderComponent={<WeightListHeader ref={chart} weights={weights} />}
        ListEmptyComponent={EmptyHistory}
        ItemSeparatorComponent={Separator}
        renderItem={({ item, index }) => (
          <WeightItem
            item={item}
            prevWeight={weights[index + 1]?.value}
            isMetric={isMetric}
            gender={gender}
            year={year}
            onItemPress={openItem}
            onDelete={deleteItem}
          />
        )}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => translationY.set(nativeEvent.contentOffset.y)}
        contentContainerStyle={{
          paddingTop: top + NAV_BAR_HEIGHT + 16,
          paddingBottom: bottom + TAB_BAR_SPACE + 72,
        }}
      />
      <LogWeightButton bottom={bottom + TAB_BAR_SPACE} onPress={() => openLog('button')} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1 },
  separator: { height: StyleSheet.hairlineWidth, marginStart: 16 + TEXT_OFFSET },
  empty: { ...Typography.Subheadline15Regular, textAlign: 'center', marginTop: 24 },
});
