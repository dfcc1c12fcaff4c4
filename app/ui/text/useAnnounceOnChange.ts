import { useEffect, useEffectEvent, useRef } from 'react';
import { announce } from '@/platform/alerts/announce';

/** Announces `label` when `value` changes, unless `subject` changes at the same time. */
export function useAnnounceOnChange(value: string | number, label: string, subject = '') {
  const last = useRef({ value, subject });
  const say = useEffectEvent(() => announce(label));

  useEffect(() => {
    const before = last.current;
    last.current = { value, subject };
    if (before.subject === subject && !Object.is(before.value, value)) say();
  }, [value, subject]);
}
