import { Pressable, StyleSheet } from 'react-native';
import { HitArea, ScalablePress } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/Haptics';
import { type IconComponent } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';

interface RoundButtonProps {
  Icon: IconComponent;
  accessibilityLabel: string;
  side: 'start' | 'end';
  onPress: () => void;
}

const HIT_SLOP = 8;

/** Floats over a top corner of the sheet. */
export function RoundButton({ Icon, accessibilityLabel, side, onPress }: RoundButtonProps) {
  const { C1, C3 } = useTheme();

  function handlePress() {
    Haptics.tap();
    onPress();
  }

  return (
    <ScalablePress style={[styles.place, { [side]: 16 }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        hitSlop={HIT_SLOP}
        onPress={handlePress}
        style={[styles.button, { backgroundColor: C1 }]}
      >
        <HitArea hitSlop={HIT_SLOP} />
        <Icon width={20} height={20} fill={C3} />
      </Pressable>
    </ScalablePress>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 16 },
  button: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
