import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AnalyticsResultAndFixAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';

const { track } = AnalyticsEvents.Meal.FirstThreeMeals;

interface FixCommentOptions {
  isUnrecognized: boolean;
  initialComment?: string;
  /** Saves the comment as a draft. An empty one, also passed when the sheet closes, deletes it. */
  onType?: (comment: string) => void;
  onSubmit: (comment: string) => void;
}

/** Comment of a correction. Tracks whether it is submitted or abandoned. */
export function useFixComment({
  isUnrecognized,
  initialComment = '',
  onType,
  onSubmit,
}: FixCommentOptions) {
  const [comment, setComment] = useState(initialComment);
  const isSubmitted = useRef(false);

  const handleType = useEffectEvent((typed: string) => onType?.(typed));
  useEffect(() => handleType(comment), [comment]);
  useEffect(() => () => handleType(''), []);

  const trackOpened = useEffectEvent(() =>
    track('Fix Opened', { from_error_screen: isUnrecognized }),
  );
  const trackAbandoned = useEffectEvent(() => {
    if (!isSubmitted.current) track('Fix Abandoned', { comment });
  });
  useEffect(() => {
    trackOpened();
    return () => trackAbandoned();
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
