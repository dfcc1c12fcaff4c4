import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { type DietShares } from '@/app/state/userProperties/types';
import { Sheet, type SheetHandle, useSheetHandle } from '@/app/ui/sheets';
import { MacronutrientsModalContent } from './MacronutrientsModalContent';

interface MacronutrientsModalProps {
  ref: Ref<SheetHandle>;
  onSave: (split: DietShares, goal: number) => void;
}

/** Edits the split of the daily calories into carbs, protein and fat. */
export function MacronutrientsModal({ ref, onSave }: MacronutrientsModalProps) {
  const { t } = useTranslation();
  const sheet = useSheetHandle(ref);
  const close = () => sheet.current?.close();

  return (
    <Sheet
      ref={sheet}
      accessibilityLabel={t('nutritionGoalsModal.title')}
      radius={40}
      hasDragHandle={false}
    >
      <MacronutrientsModalContent onSave={onSave} onClose={close} />
    </Sheet>
  );
}
