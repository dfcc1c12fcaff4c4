import { useTranslation } from 'react-i18next';

/** Keeps numbers and their signs in their order among words that run from right to left. */
export function useLeftToRight() {
  const isTurned = useTranslation().i18n.dir() === 'rtl';
  return (numbers: string) => (isTurned ? `\u2066${numbers}\u2069` : numbers);
}
