import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Leaves a screen whose link named something that doesn't exist, or that is deleted meanwhile. */
export function useGoBackIfMissing(shown: unknown) {
  const navigation = useNavigation();
  const isMissing = !shown;

  useEffect(() => {
    if (isMissing) navigation.goBack();
  }, [isMissing, navigation]);
}
