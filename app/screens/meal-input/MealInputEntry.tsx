import { StatusBar } from 'expo-status-bar';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import {
  MealInputEntryMode,
  MealScreenMode,
  type ScreenProps,
} from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { type SheetHandle } from '@/app/ui/sheets';
import { useChosenDay } from '@/app/ui/dates/useChosenDay';
import { useCameraPermission } from '@/app/ui/camera/useCameraPermission';
import { usePhotoTipsSheet } from '@/app/ui/camera/usePhotoTipsSheet';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { useTheme } from '@/app/ui/theme';
import { FoodCam } from './FoodCamera/FoodCam';
import { type CameraCapture } from './FoodCamera/types';
import { GoodPhotoModal } from './GoodPhotoModal/GoodPhotoModal';
import { MealInputForms } from './MealInputForms';
import { MealInputModePicker } from './ModePicker/MealInputModePicker';
import { needsCamera, listModes } from './modes';
import { SpeechToTextLanguageModal } from './SpeechToTextLanguageModal/SpeechToTextLanguageModal';
import { useEntryNavigation } from './useEntryNavigation';
import { useMealInputDraft } from './useMealInputDraft';
import { CHIP_HIT_SLOP } from './ModePicker/ModePickerToggleButton';
import { useIsShortWindow } from './useIsShortWindow';

function useMealInputEntryStyles(isCardLayout: boolean) {
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const isShortWindow = useIsShortWindow();
  const bottomSpace = isCardLayout ? 8 : 24;

  return StyleSheet.create({
    screen: {
      flex: 1,
      paddingTop: top,
      // The chips of the mode picker have margins of their own.
      paddingBottom: bottom + (isShortWindow ? 0 : bottomSpace - CHIP_HIT_SLOP),
      gap: isShortWindow ? 0 : 16 - CHIP_HIT_SLOP,
      backgroundColor: colors.black,
    },
    content: { flex: 1, borderRadius: 32, overflow: 'hidden' },
  });
}

const { cameraScanner, barcodeScanner } = MealInputEntryMode;

type MealInputEntryProps = ScreenProps<typeof NavigatorScreens.MealInputEntry>;

/** Screen for entering a new meal: a camera, with the other forms on top. */
export function MealInputEntry({ route }: MealInputEntryProps) {
  const { t } = useTranslation();
  const { close, openMeal } = useEntryNavigation();
  const isCardLayout = useIsCardLayout();
  const styles = useMealInputEntryStyles(isCardLayout);
  const { describeMode, description, form, failedBarcode } = route.params ?? {};
  const selectedDate = useChosenDay(route.params?.selectedDate);
  const modes = listModes(t, isCardLayout);
  const [initialMode] = useState(
    () => modes.find(({ value }) => value === route.params?.mode)?.value ?? cameraScanner,
  );
  const [mode, setMode] = useState(initialMode);
  const [isProcessing, setProcessing] = useState(false);
  const [handledParams, setHandledParams] = useState(route.params);
  const languageSheet = useRef<SheetHandle>(null);
  const photoTipsSheet = useRef<SheetHandle>(null);
  const isCameraShown = needsCamera(mode);
  const saveDraft = useMealInputDraft(mode, selectedDate, route.params);
  const { hasPermission } = useCameraPermission({ needRequest: false });
  usePhotoTipsSheet(
    photoTipsSheet,
    'goodPhotoModalWasShown',
    hasPermission && initialMode === cameraScanner && mode === cameraScanner,
  );

  function selectMode(next: MealInputEntryMode | undefined) {
    const isAvailable = modes.some(({ value }) => value === next);
    if (next && isAvailable && !isProcessing) setMode(next);
  }

  // A deep link was opened while this screen is open.
  if (route.params !== handledParams) {
    setHandledParams(route.params);
    selectMode(route.params?.mode);
  }

  function showPhotoExamples() {
    AnalyticsEvents.Camera.shown('Photo Examples');
    void photoTipsSheet.current?.open();
  }

  function handleCapture(capture: CameraCapture) {
    AnalyticsEvents.Meal.addedPhotoForAnalyze();
    openMeal({ ...capture, mode: MealScreenMode.analyze, selectedDate });
  }

  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      <View style={styles.content}>
        <FoodCam
          paused={!isCameraShown}
          needPermission={isCameraShown}
          isBarcodeMode={mode === barcodeScanner}
          failedBarcode={failedBarcode}
          onInfoPress={showPhotoExamples}
          onClosePress={close}
          onPhotoTaken={handleCapture}
          onPhotoProcessing={setProcessing}
        />
        <MealInputForms
          mode={mode}
          describeMode={describeMode}
          description={description}
          form={form}
          onDraftChange={saveDraft}
          selectedDate={selectedDate}
          languageSheet={languageSheet}
        />
      </View>
      <MealInputModePicker
        data={modes}
        selectedItem={modes.find(({ value }) => value === mode)}
        onSelect={({ value }) => selectMode(value)}
      />
      <SpeechToTextLanguageModal ref={languageSheet} />
      <GoodPhotoModal ref={photoTipsSheet} />
    </View>
  );
}
