import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type AnalyticsShareFrom } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { ActionButton, ActionButtonVariant, PressableScale } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { FormSheetContainer } from '@/app/ui/page/FormSheetContainer';
import { FitText, UnscaledTextContext } from '@/app/ui/text';
import { circle, Typography, useTheme } from '@/app/ui/theme';
import { ScannedFoodShareView } from './ScannedFoodShareView';
import { StreakShareView } from './StreakShareView';
import { useShareActions } from './useShareActions';

/** Upper limit for local photos. A missing file may never report that it has loaded. */
const PHOTO_TIMEOUT_MS = 3000;

/** Delays the capture until the photo has loaded, failed or timed out. */
function usePhotoLoading(hasPhoto: boolean) {
  const [loading] = useState(() => {
    let onLoad = () => {};
    const photoLoaded = new Promise<void>(resolve => {
      onLoad = resolve;
      if (!hasPhoto) resolve();
      else setTimeout(resolve, PHOTO_TIMEOUT_MS);
    });
    return { photoLoaded, onLoad };
  });
  return loading;
}

/** Layout size of the shared image, independent of the device. */
const IMAGE_SIZE = { width: 394, height: 699 };
/** Slightly smaller than the image, which therefore fills it completely. */
const PREVIEW = { width: 393, aspectRatio: 9 / 16 };
const INITIAL_PREVIEW_SCALE = 0.695;

/** Previews the image of a meal or a streak, and lets the user share or save it. */
export function ShareScreen({ navigation, route }: ScreenProps<typeof NavigatorScreens.Share>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { type, mealData, openedFrom, trigger } = route.params;
  const imageRef = useRef<View>(null);
  const [scale, setScale] = useState(INITIAL_PREVIEW_SCALE);
  const { photoLoaded, onLoad } = usePhotoLoading(!!mealData?.imgPath);
  const { pendingAction, share, save } = useShareActions(route.params, imageRef, photoLoaded);

  useEffect(() => {
    Haptics.tap();
    AnalyticsEvents.Share.shown(openedFrom as AnalyticsShareFrom, trigger);
  }, [openedFrom, trigger]);

  function fitPreview({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const width = Math.min(layout.width, layout.height * PREVIEW.aspectRatio);
    setScale(width / PREVIEW.width);
  }

  return (
    <FormSheetContainer color={colors.dark}>
      <StatusBar style="light" />
      <FitText accessibilityRole="header" style={[styles.title, { color: colors.onDark }]}>
        {t('share')}
      </FitText>
      <View onLayout={fitPreview} style={styles.previewContainer}>
        <View
          pointerEvents="none"
          style={[
            styles.preview,
            {
              width: PREVIEW.width * scale,
              aspectRatio: PREVIEW.aspectRatio,
              backgroundColor: colors.card,
            },
          ]}
        >
          <View style={{ transform: [{ scale }] }}>
            {/* Rendered at full size, so that the image is equally sharp on all devices. */}
            <View
              ref={imageRef}
              collapsable={false}
              style={[IMAGE_SIZE, { backgroundColor: colors.card }]}
            >
              <UnscaledTextContext value>
                {type === 'scannedFood' && mealData ? (
                  <ScannedFoodShareView meal={mealData} onPhotoLoad={onLoad} />
                ) : (
                  <StreakShareView type={type} />
                )}
              </UnscaledTextContext>
            </View>
          </View>
        </View>
      </View>
      <View style={[styles.buttons, { paddingBottom: bottom + 16 }]}>
        <ActionButton
          title={t('share')}
          Icon={Icons.px24.Share}
          variant={ActionButtonVariant.darkGray}
          isLoading={pendingAction === 'share'}
          onPress={share}
        />
        <ActionButton
          title={t('saveImage')}
          Icon={Icons.px24.Download}
          variant={ActionButtonVariant.darkGray}
          isLoading={pendingAction === 'save'}
          onPress={save}
        />
      </View>
      <PressableScale
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        hitSlop={16}
        onPress={navigation.goBack}
        containerStyle={styles.closeContainer}
        style={[styles.close, { backgroundColor: colors.darkSoft }]}
      >
        <Icons.px24.Cross fill={colors.onDark} />
      </PressableScale>
    </FormSheetContainer>
  );
}

const styles = StyleSheet.create({
  title: {
    ...Typography.Body17Semibold,
    textAlign: 'center',
    marginTop: 23,
    marginHorizontal: 60,
  },
  previewContainer: { flex: 1, margin: 16, alignItems: 'center', justifyContent: 'center' },
  preview: {
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttons: { gap: 12, paddingHorizontal: 16 },
  closeContainer: { position: 'absolute', top: 16, end: 16 },
  close: circle(36),
});
