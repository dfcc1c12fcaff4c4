import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { type MealDietaryTag } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useTheme } from '@/app/ui/theme';
import { DietaryBadgesModal, type DietaryBadgesModalHandle } from './DietaryBadgesModal';
import { DietaryTag } from './DietaryTag';
import { getDisplayedTags, TAG_TEXT_KEYS } from './dietaryTags';

interface MealDietaryTagsProps {
  tags?: MealDietaryTag[];
  isLoading?: boolean;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  loader: {
    width: 48,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/** Shows how the food matches the user's eating style and allergies. */
export function MealDietaryTags({ tags = [], isLoading = false }: MealDietaryTagsProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { eatingStyle, foodAllergies } = useAppSelector(Selectors.UserProperties.getState);
  const modal = useRef<DietaryBadgesModalHandle>(null);
  const displayedTags = getDisplayedTags(tags, eatingStyle, foodAllergies);

  if (isLoading) {
    return (
      <View style={styles.row}>
        <View style={[styles.loader, { backgroundColor: colors.tag }]}>
          <ActivityIndicator size="small" color={colors.textTag} />
        </View>
      </View>
    );
  }
  if (displayedTags.length === 0) return null;

  return (
    <View style={styles.row}>
      {displayedTags.map(({ title, status }) => (
        <DietaryTag
          key={title}
          title={t(TAG_TEXT_KEYS[title])}
          status={status}
          onPress={() => modal.current?.open()}
        />
      ))}
      <DietaryBadgesModal ref={modal} />
    </View>
  );
}
