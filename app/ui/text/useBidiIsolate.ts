import { useTranslation } from 'react-i18next';

/**
 * Keeps a figure, its sign and its unit in their order among words that run from right to left. The
 * mark before them says where the line begins, which browsers would go by the unit for.
 */
export function useBidiIsolate() {
  const isTurned = useTranslation().i18n.dir() === 'rtl';
  return (figure: string) => (isTurned ? `\u200f\u2068${figure}\u2069` : figure);
}
