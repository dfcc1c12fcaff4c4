import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { round } from '@/app/state/formulas/MathUtils';
import { toPortions } from '@/app/state/formulas/MealAmountUtils';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';
import { Icons } from '@/app/ui/icons';
import { useMealImage } from '@/app/ui/images/MealPhoto';
import { type ShareRouteParams } from '@/app/ui/navigation/routeParams';
import { useTheme } from '@/app/ui/theme';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';
import { MealPhotoPlaceholder, MealHeading } from '@/app/screens/meal';
import { Logo } from './logos';
import { MacrosTile } from './MacrosTile';

/** Matches the end of the placeholder's gradient. */
const PLACEHOLDER_COLOR = '#702010';

/** Without the status bar. */
const PHOTO_HEIGHT = 363;

interface ScannedFoodShareViewProps {
  meal: NonNullable<ShareRouteParams['mealData']>;
  /** Called when the photo has loaded or failed to load. */
  onPhotoLoad: () => void;
}

/** The image that is shared for a meal. */
export function ScannedFoodShareView({ meal, onPhotoLoad }: ScannedFoodShareViewProps) {
  const { t } = useTranslation();
  const isolate = useBidiIsolate();
  const { top } = useSafeAreaInsets();
  const colors = useTheme();
  const photo = useMealImage(meal.imgPath, true);
  const { kcal = 0, carbs = 0, protein = 0, fats = 0 } = meal.macrosTotal ?? {};
  const isInServings = meal.displayMode === MealDisplayMode.serving;
  const unit = t(meal.units === MealUnits.g ? 'meal.metricGram' : 'meal.metricMl');
  const { Carbs, Protein, Fat } = Icons.px24;
  const macros = [
    { title: 'meal.carbs', grams: carbs, Icon: Carbs, iconFill: colors.carbs },
    { title: 'meal.protein', grams: protein, Icon: Protein, iconFill: colors.protein },
    { title: 'meal.fat', grams: fats, Icon: Fat, iconFill: colors.fat },
  ] as const;
  const servings = toPortions(meal.amount, meal.amountPerServing);

  return (
    <View
      style={[
        StyleSheet.absoluteFill,
        { backgroundColor: meal.imgPath ? colors.black : PLACEHOLDER_COLOR },
      ]}
    >
      <View style={{ height: PHOTO_HEIGHT + top }}>
        <MealPhotoPlaceholder withApple={!meal.imgPath} />
        {/* Not expo-image, whose hardware bitmaps can't be captured on Android. */}
        {photo && (
          <Image
            source={photo}
            resizeMode="cover"
            fadeDuration={0}
            onLoadEnd={onPhotoLoad}
            style={styles.photo}
          />
        )}
        <MealHeading meal={meal} hasPhoto={!!meal.imgPath} />
      </View>
      <View style={[styles.card, { backgroundColor: colors.card }]}>
        <View style={styles.tiles}>
          {isInServings ? (
            <MacrosTile
              title={t('meal.serving')}
              text={String(servings < 1 ? round(servings, 1) : Math.floor(servings))}
            />
          ) : (
            <MacrosTile
              title={t('meal.amount')}
              text={isolate(`${round(meal.amount, 1)} ${unit}`)}
            />
          )}
          <MacrosTile title={t('meal.calories')} text={numberToStringWithSpaces(round(kcal, 1))} />
        </View>
        <View style={styles.tiles}>
          {macros.map(({ title, grams, ...icon }) => (
            <MacrosTile
              key={title}
              {...icon}
              size="small"
              title={t(title)}
              text={isolate(`${round(grams, 1)} ${t('meal.metricGram')}`)}
            />
          ))}
        </View>
        <Logo />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { width: '100%', height: '100%' },
  card: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopStartRadius: 32,
    borderTopEndRadius: 32,
  },
  tiles: { flexDirection: 'row', gap: 4, marginBottom: 12 },
});
