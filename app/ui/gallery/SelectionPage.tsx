import { useState } from 'react';
import { SelectionGroup, ToggleButton } from '@/app/ui/selection';
import { useTheme } from '@/app/ui/theme';
import { GallerySection } from './GallerySection';

const MEALS = ['Breakfast', 'Lunch', 'Dinner'];
const ALLERGIES = ['Milk', 'Eggs', 'None'];
const EMOJIS: Record<string, string> = { Milk: '🥛', Eggs: '🥚', None: '✅' };

function OutlinedToggle(props: Parameters<typeof ToggleButton<string>>[0]) {
  const colors = useTheme();

  return (
    <ToggleButton
      {...props}
      backgroundColor={[colors.card, colors.card]}
      borderColor={[colors.card, colors.dark]}
      animateTextColor={false}
    />
  );
}

export function SelectionPage() {
  const [meals, setMeals] = useState(['Lunch']);
  const [allergies, setAllergies] = useState(['Milk', 'Eggs']);

  return (
    <>
      <GallerySection title="SelectionGroup of ToggleButton, one choice">
        <SelectionGroup
          singleSelection
          ItemComponent={ToggleButton}
          data={MEALS}
          getItemData={title => ({ title, description: 'Every day', withCheckmark: true })}
          selectedValues={meals}
          onChangeSelection={setMeals}
        />
      </GallerySection>
      <GallerySection title="Outlined, several choices or none">
        <SelectionGroup
          ItemComponent={OutlinedToggle}
          data={ALLERGIES}
          getItemData={title => ({ title: `<bold>${title}</bold>`, emoji: EMOJIS[title] })}
          selectedValues={allergies}
          onChangeSelection={setAllergies}
          singleSelectionItems={['None']}
        />
      </GallerySection>
      <GallerySection title="Disabled">
        <ToggleButton disabled data={{ title: 'Snack' }} item="Snack" onPress={() => {}} />
      </GallerySection>
    </>
  );
}
