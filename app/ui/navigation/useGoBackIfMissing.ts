import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

export function useGoBackIfMissing(record: unknown) {
  const navigation = useNavigation();
  const isMissing = !record;

  useEffect(() => {
    if (isMissing) navigation.goBack();
  }, [isMissing, navigation]);
}
