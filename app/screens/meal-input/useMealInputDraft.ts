import { useState } from 'react';
import { drafts } from '@/app/state/drafts';
import {
  MealInputDescribeMode,
  MealInputEntryMode,
  type MealInputEntryParams,
} from '@/app/ui/navigation/routeParams';
import { useDraft } from '@/app/ui/navigation/useDraft';

type MealInput = Pick<MealInputEntryParams, 'description' | 'form'>;

const { describe, manual } = MealInputEntryMode;

/** Saves unfinished input as a draft, whichever mode is open. */
export function useMealInputDraft(
  mode: MealInputEntryMode,
  selectedDate?: string,
  initialInput?: MealInput,
) {
  const [{ description, form }, setInput] = useState<MealInput>(initialInput ?? {});
  const hasInput = description !== undefined || form !== undefined;
  const entry = { mode, selectedDate, description, form } satisfies MealInputEntryParams;
  useDraft('entry', hasInput ? entry : undefined, 'meal');

  return (changes: MealInput) => setInput(last => ({ ...last, ...changes }));
}

/** Returns the meal that was being entered when the app was closed or reloaded. */
export function getMealInputDraft(): MealInputEntryParams | undefined {
  const draft = drafts.get('entry') as MealInputEntryParams | undefined;
  if (!draft) return undefined;
  // The last mode can also be a camera. The draft then opens in a mode that shows its input.
  const isManual = draft.description === undefined || (draft.mode === manual && !!draft.form);
  return {
    ...draft,
    mode: isManual ? manual : describe,
    describeMode: MealInputDescribeMode.text,
  };
}
