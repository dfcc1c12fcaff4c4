import { useEffect, useEffectEvent, useRef } from 'react';
import { announce } from '@/platform/alerts/announce';

/** Announces `label` when `value` changes, unless `subject` changes at the same time. */
export function useAnnounceOnChange(value: string | number, label: string, subject = '') {
  const previous = useRef({ value, subject });
  const handleChange = useEffectEvent(() => announce(label));

  useEffect(() => {
    const before = previous.current;
    previous.current = { value, subject };
    if (before.subject === subject && !Object.is(before.value, value)) handleChange();
  }, [value, subject]);
}
