import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SelectionGroup } from '@/app/ui/selection';
import { AnswerButton } from './AnswerButton';
import { FlowPage } from './FlowPage';
import { OutlinedAnswer } from './OutlinedAnswer';
import { PageHeader } from './PageHeader';
import { type PageProps } from './types';
import { useAreAnswersAtBottom } from './useAreAnswersAtBottom';

export enum OnboardingPageSelectionMode {
  multiselect = 'multiselect',
  singleSelect = 'singleSelect',
}

export interface AnswerItem {
  /** What is stored. */
  value: string | boolean;
  title: string;
  emoji?: string;
  description?: string;
  label?: string;
}

interface OnboardingPageSelectionProps extends PageProps {
  preTitle?: string;
  title: string;
  description?: string;
  mode?: OnboardingPageSelectionMode;
  items: AnswerItem[];
  /** Answers of several that exclude all others. */
  singleSelectionItems?: AnswerItem[];
  /** Whether the answers may stand at the screen's bottom. */
  canAlignBottom?: boolean;
  /** Whether a single answer waits for the flow's button too, so that it can still be changed. */
  requiresContinue?: boolean;
  onSelect?: (values: AnswerItem['value'][]) => void;
}

/** For a moment the chosen answer is seen before the next page comes. */
const SEEN_MS = 300;

const MOST_LOW_ANSWERS = 6;

/** A question with its answers: a single one leads on by itself. */
export function OnboardingPageSelection({
  preTitle,
  title,
  description,
  mode = OnboardingPageSelectionMode.multiselect,
  items,
  singleSelectionItems,
  canAlignBottom = true,
  requiresContinue = false,
  onSelect,
  pageKey,
  dataKey = pageKey,
  onboardingData,
  updateOnboardingData,
  nextPage,
  analyticEvents,
}: OnboardingPageSelectionProps) {
  const { t } = useTranslation();
  // The items are made anew at each drawing: another language may have been chosen.
  const [selected, setSelected] = useState<unknown[]>(() =>
    [(onboardingData as Record<string, unknown>)[dataKey]].flat(),
  );
  const [isAnswered, setAnswered] = useState(false);
  const isBottomAligned = useAreAnswersAtBottom();
  const isSingle = mode === OnboardingPageSelectionMode.singleSelect;

  function select(answers: AnswerItem[]) {
    const values = answers.map(({ value }) => value);
    setSelected(values);
    onSelect?.(values);
    updateOnboardingData({ [dataKey]: isSingle ? values[0] : values });
    if (!isSingle || requiresContinue) return;
    setAnswered(true);
    analyticEvents.action(pageKey, values);
    setTimeout(nextPage, SEEN_MS);
  }

  return (
    <FlowPage
      buttonAreaHeight={isSingle && !requiresContinue && !isBottomAligned ? 0 : undefined}
      isBottomAligned={isBottomAligned}
      contentStyle={
        isBottomAligned && {
          justifyContent:
            canAlignBottom && items.length <= MOST_LOW_ANSWERS ? 'space-between' : undefined,
        }
      }
    >
      <PageHeader preTitle={preTitle} title={title} description={description} />
      <SelectionGroup
        ItemComponent={requiresContinue ? OutlinedAnswer : AnswerButton}
        data={items}
        getItemData={item => ({
          ...item,
          withCheckmark: !isSingle,
          accessibilityHint: t('accessibility.selectionItemHint'),
        })}
        selectedValues={selected.flatMap(value => items.filter(item => item.value === value))}
        onChangeSelection={select}
        singleSelection={isSingle}
        userCanUnselectItem={!isSingle}
        singleSelectionItems={singleSelectionItems}
        disabled={isAnswered}
      />
    </FlowPage>
  );
}
