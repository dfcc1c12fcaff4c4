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
  /** Stored value. */
  value: string | boolean;
  title: string;
  emoji?: string;
  description?: string;
  /** Short text at the end, or the badge of an `OutlinedAnswer`. */
  label?: string;
}

interface OnboardingPageSelectionProps extends PageProps {
  preTitle?: string;
  title: string;
  description?: string;
  mode?: OnboardingPageSelectionMode;
  items: AnswerItem[];
  /** Answers of a multiple choice that deselect all others. */
  singleSelectionItems?: AnswerItem[];
  /** Allows aligning the answers with the bottom of the screen. */
  canAlignBottom?: boolean;
  /** If true, the user confirms a single answer with the button instead of just selecting it. */
  requiresContinue?: boolean;
  onSelect?: (values: AnswerItem['value'][]) => void;
}

/** Delay before the next page, so that the user sees the selected answer. */
const ADVANCE_DELAY_MS = 300;

const MAX_BOTTOM_ANSWERS = 6;

/** Single or multiple choice question. A single answer opens the next page by itself. */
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
  // Stores values and not items, which are new objects on each render.
  const [selected, setSelected] = useState<unknown[]>(() =>
    [(onboardingData as Record<string, unknown>)[dataKey]].flat(),
  );
  const [isAnswered, setAnswered] = useState(false);
  const areAnswersAtBottom = useAreAnswersAtBottom();
  const isSingle = mode === OnboardingPageSelectionMode.singleSelect;

  function select(answers: AnswerItem[]) {
    const values = answers.map(({ value }) => value);
    setSelected(values);
    onSelect?.(values);
    updateOnboardingData({ [dataKey]: isSingle ? values[0] : values });
    if (!isSingle || requiresContinue) return;
    setAnswered(true);
    analyticEvents.action(pageKey, values);
    setTimeout(nextPage, ADVANCE_DELAY_MS);
  }

  return (
    <FlowPage
      // Answers at the bottom leave space for a button even if there is none.
      buttonAreaHeight={isSingle && !requiresContinue && !areAnswersAtBottom ? 0 : undefined}
      isLowered={areAnswersAtBottom}
      contentStyle={
        areAnswersAtBottom && {
          justifyContent:
            canAlignBottom && items.length <= MAX_BOTTOM_ANSWERS ? 'space-between' : undefined,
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
