import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AnalyticsFastingAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { FastingStatus } from '@/app/state/fasting/types';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { PageTitle } from '@/app/ui/bars';
import { PressableScale } from '@/app/ui/buttons';
import { SwitchIndicator } from '@/app/ui/fields';
import { Page } from '@/app/ui/page/Page';
import { useAutoSizeStyle, useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

type FastingMode = (typeof fastingModeTable)[keyof typeof fastingModeTable];

/** Lists the fasting plans. Selecting one also changes the planned end of the current window. */
export function FastingModes() {
  const { t } = useTranslation();

  return (
    <Page bar={scrollY => <PageTitle title={t('fasting.fastingPlans')} translationY={scrollY} />}>
      <View role="radiogroup" style={styles.tiles}>
        {Object.values(fastingModeTable).map(mode => (
          <FastingModeItem key={mode.key} item={mode} />
        ))}
      </View>
    </Page>
  );
}

function FastingModeItem({ item }: { item: FastingMode }) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const dispatch = useAppDispatch();
  const { modeKey, startDate, status } = useAppSelector(Selectors.Fasting.getState);
  const isSelected = modeKey === item.key;
  const isLargeText = useIsLargeText();
  const { width } = useWindowDimensions();
  const tileWidth = isLargeText ? width - 2 * MARGIN : (width - 2 * MARGIN - GAP) / 2;
  const autoSize = useAutoSizeStyle({ availableWidth: tileWidth - 2 * PADDING, charWidth: 0.6 });
  const titleStyle = autoSize(styles.title, WIDEST_TITLE);
  const description = t(item.descriptionKey);

  function choose() {
    const hours = status === FastingStatus.fasting ? item.fastingHours : item.eatingHours;
    const plannedEndDate = dayjs(startDate).add(hours, 'hour').valueOf();
    AnalyticsEvents.Fasting.action(AnalyticsFastingAction.changePlan, item.key);
    dispatch(Actions.Fasting.update({ modeKey: item.key, plannedEndDate }));
  }

  return (
    <PressableScale
      accessibilityRole="radio"
      accessibilityLabel={joinLabel(item.title, description)}
      aria-checked={isSelected}
      withHaptic
      onPress={choose}
      containerStyle={[styles.container, isLargeText && styles.fullWidth]}
      style={[styles.tile, { backgroundColor: colors.background }]}
    >
      <View style={styles.top}>
        <Text style={[titleStyle, { color: colors.text }]}>{item.title}</Text>
        <Text style={titleStyle}>{item.emoji}</Text>
      </View>
      <Text style={[styles.description, { color: colors.textSecondary }]}>{description}</Text>
      <View style={styles.switch}>
        <SwitchIndicator selected={isSelected} />
      </View>
    </PressableScale>
  );
}

/** Determines the size of all titles. */
const WIDEST_TITLE = '14:10🍏';
/** Margin of the page. */
const MARGIN = 16;
const GAP = 8;
const PADDING = 16;

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingTop: 16 },
  // Two tiles per row, with equal heights.
  container: { flexGrow: 1, flexBasis: '45%' },
  fullWidth: { flexBasis: '100%' },
  tile: { flexGrow: 1, minHeight: 220, borderRadius: 24, padding: PADDING },
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  title: Typography.Rounded34Semibold,
  description: { ...Typography.Footnote13Regular, marginTop: 8, marginBottom: 12 },
  switch: { marginTop: 'auto', alignSelf: 'flex-end' },
});
