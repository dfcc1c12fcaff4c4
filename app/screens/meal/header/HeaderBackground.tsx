import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Pictures } from '@/app/assets/pictures';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { DataMagic } from './DataMagic';

/** The meal's photo; while it is recognised, with food moving over it. */
export function HeaderBackground({ isAnalyzing }: { isAnalyzing: boolean }) {
  const { photo } = useAppSelector(Selectors.MealState.getState);

  return (
    <>
      <Image
        source={photo ? { uri: photo } : Pictures.meal.appleLarge}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {isAnalyzing && <DataMagic />}
    </>
  );
}
