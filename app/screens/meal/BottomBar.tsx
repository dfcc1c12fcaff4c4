import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ActionButton, PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { useTheme, withAlpha } from '@/app/ui/theme';

interface BottomBarProps {
  isOnGrayBackground: boolean;
  /** Without it, there is no save button. */
  saveTitle?: string;
  isLoading: boolean;
  /** Whether there is nothing to save. */
  isEmpty: boolean;
  onSave: () => void;
  favorite?: { isFavorite: boolean; toggle: () => void; isDisabled: boolean };
}

const GRADIENT_HEIGHT = 20;

function useBottomBarStyles(isOnGrayBackground: boolean) {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      justifyContent: 'flex-end',
      gap: 8,
      paddingTop: 8,
      paddingHorizontal: isOnGrayBackground ? 12 : 16,
      paddingBottom: bottom + 16,
      backgroundColor: isOnGrayBackground ? colors.background : colors.card,
    },
    /** Fades out the content that scrolls under the bar. */
    gradient: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: GRADIENT_HEIGHT },
    save: { flex: 1, alignSelf: 'auto' },
    favorite: {
      width: 64,
      height: 64,
      borderRadius: 20,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isOnGrayBackground ? colors.card : colors.background,
    },
    disabled: { opacity: 0.4 },
  });
}

export function BottomBar(props: BottomBarProps) {
  const { isOnGrayBackground, saveTitle, isLoading, isEmpty, onSave, favorite } = props;
  const { t } = useTranslation();
  const colors = useTheme();
  const backgroundColor = isOnGrayBackground ? colors.background : colors.card;
  const styles = useBottomBarStyles(isOnGrayBackground);
  const isFavoriteDisabled = !!favorite && (favorite.isDisabled || isEmpty);
  const FavoriteIcon = favorite?.isFavorite ? Icons.px32.BookmarkFilled : Icons.px32.BookmarkWhite;

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.bar}>
      <LinearGradient
        colors={[withAlpha(backgroundColor, 0), backgroundColor]}
        pointerEvents="none"
        style={styles.gradient}
      />
      {saveTitle && (
        <ActionButton
          title={saveTitle}
          isLoading={isLoading}
          disabled={isEmpty}
          onPress={onSave}
          style={styles.save}
        />
      )}
      {favorite && (
        <PressableScale
          role="button"
          aria-label={t('favoriteMeal.addToFavorites')}
          accessibilityState={{ selected: favorite.isFavorite }}
          aria-pressed={favorite.isFavorite}
          disabled={isFavoriteDisabled}
          onPress={favorite.toggle}
          style={[styles.favorite, isFavoriteDisabled && styles.disabled]}
        >
          <FavoriteIcon fill={colors.text} />
        </PressableScale>
      )}
    </Animated.View>
  );
}
