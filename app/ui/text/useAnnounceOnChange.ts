import { useEffect, useEffectEvent, useRef } from 'react';
import { announce } from '@/platform/alerts/announce';

/** Has a screen reader say `label` when `value` changes, unless `subject` has changed with it. */
export function useAnnounceOnChange(value: string | number, label: string, subject = '') {
  const last = useRef({ value, subject });
  const say = useEffectEvent(() => announce(label));

  useEffect(() => {
    const before = last.current;
    last.current = { value, subject };
    if (before.subject === subject && !Object.is(before.value, value)) say();
  }, [value, subject]);
}
