import { useEffect, useState } from 'react';
import { drafts } from '@/app/state/drafts';
import { deleteDraftAfterSave } from '@/app/state/deleteDraftAfterSave';
import { type FlowProgress } from '@/app/ui/pageEngine';
import { type OnboardingData } from './answers/OnboardingData';

/** A questionnaire on its way, with what its pages were put together from. */
interface OnboardingDraft<Origin> extends FlowProgress<OnboardingData> {
  origin: Origin;
}

type Name = 'questionnaire' | 'webQuestionnaire';

/**
 * Lets a questionnaire outlive a reload and a closed app, with each answer as it is given and the way
 * back. It is forgotten with its screen: once the app is open, or somebody has left it.
 */
export function useOnboardingDraft<Origin>(name: Name) {
  const [kept] = useState(() => drafts.get(name) as OnboardingDraft<Origin> | undefined);

  useEffect(() => () => void deleteDraftAfterSave(name), [name]);

  return {
    kept,
    keep: (origin: Origin) => (progress: FlowProgress<OnboardingData>) =>
      drafts.save(name, { ...progress, origin } satisfies OnboardingDraft<Origin>),
  };
}
