import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { circle, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { ActivityRow } from './ActivityRow';
import { getBurnedKcal, type PhysicalActivityItem } from './physicalActivityItems';
import { DEFAULT_DURATION_MINUTES } from './DurationPicker';

interface AddActivityItemProps {
  item: PhysicalActivityItem;
  onPress: () => void;
}

/** An activity of the list, with the calories that 30 minutes of it burn. */
export function AddActivityItem({ item, onPress }: AddActivityItemProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const title = t(item.titleKey);
  const description = t('minKcal', {
    min: DEFAULT_DURATION_MINUTES,
    kcal: getBurnedKcal(item, DEFAULT_DURATION_MINUTES),
  });

  return (
    <PressableScale
      withHaptic
      accessibilityLabel={joinLabel(title, description)}
      onPress={onPress}
      scaleValue={0.97}
      style={styles.item}
    >
      <ActivityRow Icon={item.icon} title={title} description={description}>
        <View style={[styles.plus, { backgroundColor: colors.fill }]}>
          <Icons.px24.Plus fill={colors.text} />
        </View>
      </ActivityRow>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  item: { minHeight: 104 },
  plus: circle(36),
});
