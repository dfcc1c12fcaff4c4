import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ScreenSize, ScreenSizeUtils } from '@/framework/utils/ScreenSize';
import { Images } from '@/app/assets/images';
import { type Gender } from '@/app/state/userProperties/enums';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { FadeInOut } from '@/app/ui/transitions/FadeInOut';
import { WeightPhoto } from '../WeightPhoto';

interface PhotoFrameProps {
  photo?: string;
  /** The photo is still being saved. */
  isPending: boolean;
  gender?: Gender;
  onRemove: () => void;
}

/** Smaller on short screens, to leave space for the weight picker. */
const SIZES = {
  [ScreenSize.iPhoneSe1stGen]: 96,
  [ScreenSize.iPhoneSe2ndGen]: 140,
  [ScreenSize.iPhone13]: 189,
};
const SIZE = SIZES[ScreenSizeUtils.getScreenSize()];

export function PhotoFrame({ photo, isPending, gender, onRemove }: PhotoFrameProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View aria-busy={isPending}>
      <WeightPhoto
        path={photo}
        placeholder={Images.weight[gender ?? 'neutral']}
        style={[styles.photo, { borderColor: colors.fill }]}
      />
      <FadeInOut
        isVisible={isPending}
        style={[styles.loadingOverlay, { backgroundColor: colors.backdrop }]}
      >
        <ActivityIndicator color={colors.onDark} />
      </FadeInOut>
      <FadeInOut isVisible={!!photo} style={styles.remove}>
        <PressableScale
          withHaptic
          accessibilityLabel={t('accessibility.deleteLabel')}
          hitSlop={8}
          onPress={onRemove}
        >
          <Icons.px24.CrossInCircle fill={colors.onDark} />
        </PressableScale>
      </FadeInOut>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: {
    width: SIZE,
    height: SIZE,
    borderRadius: 24,
    borderWidth: StyleSheet.hairlineWidth,
  },
  loadingOverlay: { ...StyleSheet.absoluteFill, borderRadius: 24, justifyContent: 'center' },
  remove: { position: 'absolute', top: 8, end: 8 },
});
