import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Pictures } from '@/app/assets/pictures';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { MealPhoto } from '@/app/ui/MealPhoto';
import { withAlpha } from '@/app/ui/theme';
import { DataMagic } from './DataMagic';

const GROUND = '#FFDBC7';
const FADING = [withAlpha(GROUND, 0), GROUND] as const;
/** Under the buttons and the clock, which are white. */
const TOP_SHADE = ['rgba(0, 0, 0, 0.32)', 'rgba(0, 0, 0, 0)'] as const;
const NAME_HEIGHT = 110;

/** The meal's photo; while it is recognised, with food moving over it. */
export function HeaderBackground({ isAnalyzing }: { isAnalyzing: boolean }) {
  const { photo } = useAppSelector(Selectors.MealState.getState);

  return (
    <>
      {photo ? (
        <>
          <MealPhoto path={photo} style={StyleSheet.absoluteFill} />
          <LinearGradient colors={TOP_SHADE} style={styles.topShade} />
        </>
      ) : (
        <View style={styles.ground}>
          <Image source={Pictures.meal.appleLarge} contentFit="cover" style={styles.apple} />
          <LinearGradient colors={FADING} style={styles.seam} />
        </View>
      )}
      {isAnalyzing && <DataMagic isOverPhoto={!!photo} />}
    </>
  );
}

const styles = StyleSheet.create({
  topShade: { position: 'absolute', left: 0, right: 0, top: 0, height: 140 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: GROUND },
  // Above the dish's name, which would be hard to read on it.
  apple: { ...StyleSheet.absoluteFill, bottom: NAME_HEIGHT },
  seam: { position: 'absolute', left: 0, right: 0, bottom: NAME_HEIGHT, height: 60 },
});
