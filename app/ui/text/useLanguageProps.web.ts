import { type ViewProps } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';

/** Props that let a screen reader pronounce a label in another language. */
export function useLanguageProps() {
  // With `lang` alone the layout would take that language's direction.
  const dir = useIsRightToLeft() ? 'rtl' : 'ltr';
  return (language?: string) => (language ? { lang: language, dir } : {}) as ViewProps;
}
