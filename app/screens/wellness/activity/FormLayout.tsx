import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, {
  FadeIn,
  FadeOut,
  type SharedValue,
  useAnimatedScrollHandler,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type PhysicalActivity } from '@/app/state/body/types';
import { BaseModal, type BaseModalHandle } from '@/app/ui/sheets';
import { useTheme } from '@/app/ui/theme';
import { TEXT_OFFSET } from './ActivityRow';
import { AddActivityItem } from './AddActivityItem';
import {
  getBurnedKcal,
  type PhysicalActivityItem,
  physicalActivityItems,
} from './physicalActivityItems';
import { DurationPicker, DEFAULT_DURATION_MINUTES } from './DurationPicker';
import { FormLayoutHeader } from './FormLayoutHeader';

interface FormLayoutProps {
  translationY: SharedValue<number>;
  inputInitialValue: string;
  onEstimate: (text: string) => void;
  onSave: (activity: Omit<PhysicalActivity, 'id' | 'date'>) => void;
}

/** A text field for describing an activity, followed by the list of activities. */
export function FormLayout({
  translationY,
  inputInitialValue,
  onEstimate,
  onSave,
}: FormLayoutProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const durationModal = useRef<BaseModalHandle>(null);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    translationY.set(contentOffset.y);
  });

  async function choose(item: PhysicalActivityItem) {
    Keyboard.dismiss();
    let durationInMinutes = DEFAULT_DURATION_MINUTES;
    const isChosen = await durationModal.current?.confirm({
      title: t(item.titleKey),
      description: t('physicalActivityDurationModal.description'),
      children: <DurationPicker onSelected={minutes => (durationInMinutes = minutes)} />,
      confirmTitle: t('save'),
    });
    if (!isChosen) return;
    const caloriesBurned = getBurnedKcal(item, durationInMinutes);
    onSave({ key: item.key, durationInMinutes, caloriesBurned });
  }

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={StyleSheet.absoluteFill}>
      <Animated.ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={handleScroll}
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
      >
        <FormLayoutHeader inputInitialValue={inputInitialValue} onEstimate={onEstimate} />
        {[...physicalActivityItems.values()].map((item, index) => (
          <View key={`activity_${item.key}`}>
            {index > 0 && <View style={[styles.line, { backgroundColor: colors.border }]} />}
            <AddActivityItem item={item} onPress={() => void choose(item)} />
          </View>
        ))}
      </Animated.ScrollView>
      <BaseModal ref={durationModal} closeOnBackdropPress />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  line: { marginStart: TEXT_OFFSET, height: StyleSheet.hairlineWidth },
});
