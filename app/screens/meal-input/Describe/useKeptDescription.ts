import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { begun } from '@/app/state/begun';
import { useDiscardQuestion } from '@/app/ui/alerts/useDiscardQuestion';
import {
  MealInputDescribeMode,
  MealInputEntryMode,
  type MealInputEntryParams,
} from '@/app/ui/navigation/routeParams';
import { useEntryNavigation } from '../useEntryNavigation';

interface KeptDescription {
  text: string;
  selectedDate?: string;
}

/** Lets half a description outlive a reload and a closed app, and asks before a link takes it away. */
export function useKeptDescription(description: KeptDescription | undefined) {
  const navigation = useNavigation();
  const { close } = useEntryNavigation();
  const ask = useDiscardQuestion();
  const { text, selectedDate } = description ?? {};

  usePreventRemove(!!description, ({ data: { action } }) => {
    const goOn = () => navigation.dispatch(action);
    if (action.type !== 'NAVIGATE') return goOn();
    ask('meal', () => {
      close();
      goOn();
    });
  });

  useEffect(() => {
    begun.keep('description', text && { text, selectedDate });
  }, [text, selectedDate]);
}

/** Not when another way to enter the meal comes between: the words are still there then. */
export const forgetDescription = () => begun.keep('description', undefined);

/** What was being described when the app was closed or loaded anew. */
export function takeKeptDescription(): MealInputEntryParams | undefined {
  const { text, selectedDate } = (begun.take('description') ?? {}) as Partial<KeptDescription>;
  return text
    ? {
        mode: MealInputEntryMode.describe,
        describeMode: MealInputDescribeMode.text,
        description: text,
        selectedDate,
      }
    : undefined;
}
