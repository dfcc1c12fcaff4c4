import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AnalyticsResultAndFixAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';

const { track } = AnalyticsEvents.Meal.FirstThreeMeals;

interface FixCommentOptions {
  isUnrecognised: boolean;
  onSubmit: (comment: string) => void;
}

/** The person's words, from the opening of the sheet until they are sent or given up. */
export function useFixComment({ isUnrecognised, onSubmit }: FixCommentOptions) {
  const [comment, setComment] = useState('');
  const isSubmitted = useRef(false);

  const open = useEffectEvent(() => track('Fix Opened', { from_error_screen: isUnrecognised }));
  const leave = useEffectEvent(() => {
    if (!isSubmitted.current) track('Fix Abandoned', { comment });
  });
  useEffect(() => {
    open();
    return () => leave();
  }, []);

  return {
    comment,
    setComment,
    submit() {
      if (isSubmitted.current) return;
      isSubmitted.current = true;
      track('Fix Submitted', { comment });
      AnalyticsEvents.ResultAndFix.action(AnalyticsResultAndFixAction.FixedResult, {
        value: comment,
      });
      onSubmit(comment);
    },
  };
}
