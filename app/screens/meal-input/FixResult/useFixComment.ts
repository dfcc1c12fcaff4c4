import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AnalyticsResultAndFixAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';

const { track } = AnalyticsEvents.Meal.FirstThreeMeals;

interface FixCommentOptions {
  isUnrecognized: boolean;
  first?: string;
  onType?: (comment: string) => void;
  onSubmit: (comment: string) => void;
}

/** Comment of a correction. Tracks whether it is submitted or abandoned. */
export function useFixComment({ isUnrecognized, first = '', onType, onSubmit }: FixCommentOptions) {
  const [comment, setComment] = useState(first);
  const isSubmitted = useRef(false);

  const tell = useEffectEvent((typed: string) => onType?.(typed));
  useEffect(() => tell(comment), [comment]);
  useEffect(() => () => tell(''), []);

  const open = useEffectEvent(() => track('Fix Opened', { from_error_screen: isUnrecognized }));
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
