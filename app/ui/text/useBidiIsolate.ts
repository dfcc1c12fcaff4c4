import { useTranslation } from 'react-i18next';

/**
 * Keeps a number, its sign and its unit in order in right-to-left text. The leading mark keeps
 * browsers from deriving the line's direction from the unit.
 */
export function useBidiIsolate() {
  const isTurned = useTranslation().i18n.dir() === 'rtl';
  return (figure: string) => (isTurned ? `\u200f\u2068${figure}\u2069` : figure);
}
