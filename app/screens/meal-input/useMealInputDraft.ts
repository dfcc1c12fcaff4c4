import { useState } from 'react';
import { drafts } from '@/app/state/drafts';
import {
  MealInputDescribeMode,
  MealInputEntryMode,
  type MealInputEntryParams,
} from '@/app/ui/navigation/routeParams';
import { useDraft } from '@/app/ui/navigation/useDraft';

type Entered = Pick<MealInputEntryParams, 'description' | 'form'>;

const { describe, manual } = MealInputEntryMode;

/** Saves unfinished input as a draft, whichever mode is open. */
export function useMealInputDraft(
  mode: MealInputEntryMode,
  selectedDate?: string,
  first?: Entered,
) {
  const [{ description, form }, setEntered] = useState<Entered>(first ?? {});
  const isBegun = description !== undefined || form !== undefined;
  const entry = { mode, selectedDate, description, form } satisfies MealInputEntryParams;
  useDraft('entry', isBegun ? entry : undefined, 'meal');

  return (entered: Entered) => setEntered(last => ({ ...last, ...entered }));
}

/** Returns the meal that was being entered when the app was closed or reloaded. */
export function getMealInputDraft(): MealInputEntryParams | undefined {
  const kept = drafts.get('entry') as MealInputEntryParams | undefined;
  if (!kept) return undefined;
  // A draft that was saved in a camera mode opens with its form.
  const isFormShown = kept.description === undefined || (kept.mode === manual && !!kept.form);
  return {
    ...kept,
    mode: isFormShown ? manual : describe,
    describeMode: MealInputDescribeMode.text,
  };
}
