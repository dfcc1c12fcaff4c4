import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Goes back if the record of the screen doesn't exist or is deleted. */
export function useGoBackIfMissing(record: unknown) {
  const navigation = useNavigation();
  const isMissing = !record;

  useEffect(() => {
    if (isMissing) navigation.goBack();
  }, [isMissing, navigation]);
}
