import { useEffect, useState } from 'react';
import { drafts } from '@/app/state/drafts';
import { deleteDraftAfterSave } from '@/app/state/deleteDraftAfterSave';
import { newId } from '@/app/state/newId';
import { type FlowProgress } from '@/app/ui/pageEngine';
import { type OnboardingData } from './answers/OnboardingData';

interface OnboardingDraft<Origin> extends FlowProgress<OnboardingData> {
  /** Determines the pages: the variant of the questionnaire, or the answers from the website. */
  origin: Origin;
  /** Distinguishes the draft from that of the screen it replaces, which is deleted later. */
  id?: string;
}

type DraftName = 'questionnaire' | 'webQuestionnaire';

/** Persists all answers until the screen unmounts, so that they survive a restart. */
export function useOnboardingDraft<Origin>(name: DraftName) {
  const [id] = useState(newId);
  const [draft] = useState(() => drafts.get(name) as OnboardingDraft<Origin> | undefined);

  useEffect(() => () => void deleteDraftAfterSave(name), [name]);

  return {
    draft,
    saveDraft: (origin: Origin) => (progress: FlowProgress<OnboardingData>) =>
      drafts.save(name, { ...progress, origin, id } satisfies OnboardingDraft<Origin>),
  };
}
