import { usePunctuation } from '@/app/locales/usePunctuation';

/** Joins the parts of a screen reader's label with the language's own comma; empty parts are left out. */
export function useJoinLabel() {
  const { comma } = usePunctuation();
  return (...parts: (string | false | undefined)[]) => parts.filter(Boolean).join(comma);
}
