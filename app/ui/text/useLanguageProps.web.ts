import { type ViewProps } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';

export function useLanguageProps() {
  // Without `dir`, React Native Web derives the direction from `lang`.
  const dir = useIsRightToLeft() ? 'rtl' : 'ltr';
  return (language?: string) => (language ? { lang: language, dir } : {}) as ViewProps;
}
