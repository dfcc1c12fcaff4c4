/*
 * Shows the steps and the burned calories of the selected day as two cards side by side, or
 * stacked with large text. HealthCards reads both numbers from the store and formats them, and
 * HealthCard supplies the shared frame, touch target and accessibility label. Each number is
 * passed twice, as visible children and as a spoken valueLabel, and the two have to be changed
 * together. Presses are wrapped with haptic feedback here and then handed to the callbacks of the
 * parent.
 */
import { type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, Text, View } from 'react-native';
import { GOAL_STEPS } from '@/app/state/body/types';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { IconButton, ScalablePress } from '@/app/ui/buttons';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { HomeIcons, type IconComponent } from '@/app/ui/icons';
import { FitText, stripTags } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { useHealthSlideStyles } from './HealthSlide.styles';
import { StepsValue } from './StepsValue';
import { useSummarySliderStyles } from './SummarySlider.styles';

/**
 * Also the props of SummarySlider and HealthSlide, which pass them down, so a callback added here
 * has to be supplied by whoever renders the slider.
 */
export interface HealthCardsProps {
  selectedDate: string;
  onStepsPress: () => void;
  onActivityPress: () => void;
  onAddActivityPress: () => void;
}

export function HealthCards({
  selectedDate,
  onStepsPress,
  onActivityPress,
  onAddActivityPress,
}: HealthCardsProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useHealthSlideStyles();
  // Takes the count inside the selector, so the component re-renders when this number changes and
  // not whenever another part of the day's entry does.
  const steps = useAppSelector(
    state => Selectors.Steps.selectStepsByDate(state, selectedDate).count,
  );
  // Unlike the steps selector, this one is a factory: it is called with the date and returns the
  // selector that receives the state.
  const burned = useAppSelector(Selectors.Global.selectBurnedCaloriesByDate(selectedDate));
  // Rounded and formatted once for both the card and its spoken label, so they can't differ. A
  // value of 249.6 is shown and read as 250.
  const burnedText = numberToStringWithSpaces(Math.round(burned));

  return (
    <View style={styles.cards}>
      <HealthCard
        Icon={HomeIcons.Steps}
        title={t('steps')}
        hint={t('stepTrackerModal.description')}
        valueLabel={`${numberToStringWithSpaces(steps)} / ${numberToStringWithSpaces(GOAL_STEPS)}`}
        onPress={withHapticTap(onStepsPress)}
      >
        <StepsValue value={steps} goal={GOAL_STEPS} />
      </HealthCard>
      <HealthCard
        Icon={HomeIcons.Activity}
        title={t('activity')}
        hint={t('activityHistory.title')}
        valueLabel={`${burnedText} ${t('kCalories')}`}
        onPress={withHapticTap(onActivityPress)}
        button={
          <IconButton
            Icon={HomeIcons.Plus}
            accessibilityLabel={t('addActivity.addActivity')}
            accessibilityHint={stripTags(t('addActivity.description'))}
            fillColor={colors.success}
            hitSlop={4}
            onPress={withHapticTap(onAddActivityPress)}
            style={styles.add}
          />
        }
      >
        <View style={styles.burned}>
          <Text style={styles.burnedValue}>{burnedText}</Text>
          <Text style={styles.unit}>{t('kCalories')}</Text>
        </View>
      </HealthCard>
    </View>
  );
}

interface HealthCardProps {
  Icon: IconComponent;
  title: string;
  hint: string;
  /**
   * Spoken after the title in place of the children, whose texts are covered by the label of the
   * Pressable around them.
   */
  valueLabel: string;
  onPress: () => void;
  /** Rendered on top of the card, outside of its touch target. */
  button?: ReactNode;
  children: ReactNode;
}

/**
 * The button is a sibling of the Pressable, not its child. A tap on it therefore doesn't also open
 * the card, and screen readers can reach it as a separate control. The card style of the slider
 * comes before the local one, so the local style can override its minimum height.
 */
function HealthCard({ Icon, title, hint, valueLabel, onPress, button, children }: HealthCardProps) {
  const joinLabel = useJoinLabel();
  const { card } = useSummarySliderStyles();
  const styles = useHealthSlideStyles();

  return (
    <ScalablePress style={[card, styles.card]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={joinLabel(title, valueLabel)}
        accessibilityHint={hint}
        onPress={onPress}
        style={styles.pressArea}
      >
        <View style={styles.header}>
          <Icon />
          <FitText style={styles.title}>{title}</FitText>
        </View>
        {children}
      </Pressable>
      {button}
    </ScalablePress>
  );
}
