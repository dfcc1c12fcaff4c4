import { Image, StyleSheet, View } from 'react-native';
import { Images } from '@/app/assets/images';
import { useStreaks } from '@/app/ui/achievements/useStreaks';
import { leftToRight } from '@/app/ui/theme';
import { BigFigure } from './BigFigure';

interface StreakNumberProps {
  value: number;
  /** For dark backgrounds. */
  isWhite?: boolean;
}

const { starsLeft, starsRight, whiteStarsLeft, whiteStarsRight } = Images.streak;

/** A large number between stars, tilted to alternating sides each day. */
export function StreakNumber({ value, isWhite = false }: StreakNumberProps) {
  const { currentStreak } = useStreaks();
  const tiltStyle = {
    marginHorizontal: currentStreak < 10 ? 20 : 12,
    transform: [{ rotate: currentStreak % 2 ? '8deg' : '-8deg' }],
  };

  return (
    // Not mirrored in right-to-left languages. `starsRight` faces right, towards the number.
    <View style={[styles.row, leftToRight]}>
      <Image
        source={isWhite ? whiteStarsRight : starsRight}
        resizeMode="contain"
        style={styles.stars}
      />
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={String(value)}
        style={[styles.number, tiltStyle]}
      >
        {[...String(value)].map((digit, index) => (
          <BigFigure key={index} value={digit} isWhite={isWhite} />
        ))}
      </View>
      <Image
        source={isWhite ? whiteStarsLeft : starsLeft}
        resizeMode="contain"
        style={styles.stars}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexShrink: 1,
    height: 190,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  stars: { width: 64, height: '100%', flexShrink: 1 },
  number: { flexDirection: 'row', flexShrink: 1 },
});
