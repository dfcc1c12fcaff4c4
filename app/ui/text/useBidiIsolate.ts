import { useTranslation } from 'react-i18next';

/**
 * Keeps a number, its sign and its unit in order in right-to-left text. The leading mark keeps
 * browsers from deriving the line's direction from the unit.
 */
export function useBidiIsolate() {
  const isRightToLeft = useTranslation().i18n.dir() === 'rtl';
  return (text: string) => (isRightToLeft ? `\u200f\u2068${text}\u2069` : text);
}
