import { useState } from 'react';
import { Text } from 'react-native';
import { UnitSelector, NutritionField, Switch, TitleInput } from '@/app/ui/fields';
import { Typography, useTheme } from '@/app/ui/theme';
import { FadeInOut } from '@/app/ui/transitions/FadeInOut';
import { GallerySection } from './GallerySection';

export function FieldsPage() {
  const colors = useTheme();
  const [isOn, setOn] = useState(true);
  const [unit, setUnit] = useState<'grams' | 'servings'>('grams');
  const [title, setTitle] = useState('');

  return (
    <>
      <GallerySection isRow title="Switch, FadeInOut">
        <Switch accessibilityLabel="Reminders" selected={isOn} onPress={setOn} />
        <Switch accessibilityLabel="Reminders off" selected={!isOn} />
        <FadeInOut isVisible={isOn}>
          <Text style={[Typography.Body17Regular, { color: colors.text }]}>Reminders are on</Text>
        </FadeInOut>
      </GallerySection>
      <GallerySection title="TitleInput">
        <TitleInput value={title} placeholder="Meal name" onChangeText={setTitle} />
      </GallerySection>
      <GallerySection title="UnitSelector">
        <UnitSelector
          accessibilityLabel="Amount"
          titles={{ grams: 'Grams', servings: 'Servings' }}
          selected={unit}
          onSelect={setUnit}
        />
      </GallerySection>
      <GallerySection title="NutritionField: filled, empty, fixed">
        <NutritionField nutrient="kcal" initialValue={512} onChangeValue={() => {}} />
        <NutritionField nutrient="carbs" onChangeValue={() => {}} />
        <NutritionField
          nutrient="protein"
          initialValue={41.7}
          editable={false}
          onChangeValue={() => {}}
        />
      </GallerySection>
    </>
  );
}
