import { usePunctuation } from '@/app/locales/usePunctuation';

/** Joins the parts of an accessibility label with the language's comma. Skips empty parts. */
export function useJoinLabel() {
  const { comma } = usePunctuation();
  return (...parts: (string | false | undefined)[]) => parts.filter(Boolean).join(comma);
}
