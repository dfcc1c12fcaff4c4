import { useEffect, useState } from 'react';
import { drafts } from '@/app/state/drafts';
import { deleteDraftAfterSave } from '@/app/state/deleteDraftAfterSave';
import { type FlowProgress } from '@/app/ui/pageEngine';
import { type OnboardingData } from './answers/OnboardingData';

interface OnboardingDraft<Origin> extends FlowProgress<OnboardingData> {
  /** Determines the pages: the variant of the questionnaire, or the answers from the website. */
  origin: Origin;
}

type DraftName = 'questionnaire' | 'webQuestionnaire';

/** Persists all answers until the screen unmounts, so that they survive a restart. */
export function useOnboardingDraft<Origin>(name: DraftName) {
  const [draft] = useState(() => drafts.get(name) as OnboardingDraft<Origin> | undefined);

  useEffect(() => () => void deleteDraftAfterSave(name), [name]);

  return {
    draft,
    saveDraft: (origin: Origin) => (progress: FlowProgress<OnboardingData>) =>
      drafts.save(name, { ...progress, origin } satisfies OnboardingDraft<Origin>),
  };
}
