import { Activity, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useInertProps } from '@/platform/device/useInertProps';
import { type MealInputDescribeMode, MealInputEntryMode } from '@/app/ui/navigation/routeParams';
import { type SheetHandle } from '@/app/ui/sheets';
import { DescribeLayout } from './Describe/DescribeLayout';
import { Favorites } from './Favorites/Favorites';
import { ManualEntry } from './ManualEntry/ManualEntry';
import { needsCamera } from './modes';
import { useInputLayerAnimation } from './useInputLayerAnimation';
import { type useMealInputDraft } from './useMealInputDraft';

interface MealInputFormsProps {
  mode: MealInputEntryMode;
  describeMode?: MealInputDescribeMode;
  description?: string;
  form?: unknown;
  onDraftChange: ReturnType<typeof useMealInputDraft>;
  selectedDate?: string;
  languageSheet: RefObject<SheetHandle | null>;
}

export function MealInputForms({
  mode,
  describeMode,
  description,
  form,
  onDraftChange,
  selectedDate,
  languageSheet,
}: MealInputFormsProps) {
  const isInputMode = !needsCamera(mode);
  const { shownMode, layerStyle } = useInputLayerAnimation(mode, isInputMode);
  // Hidden forms keep their state.
  const getVisibility = (formMode: MealInputEntryMode) =>
    shownMode === formMode ? 'visible' : 'hidden';

  return (
    <Animated.View
      pointerEvents={isInputMode ? 'auto' : 'none'}
      {...useInertProps(!isInputMode)}
      style={[StyleSheet.absoluteFill, layerStyle]}
    >
      <Activity mode={getVisibility(MealInputEntryMode.describe)}>
        <DescribeLayout
          modalRef={languageSheet}
          mode={describeMode}
          initialText={description}
          selectedDate={selectedDate}
          onDraftChange={onDraftChange}
        />
      </Activity>
      <Activity mode={getVisibility(MealInputEntryMode.manual)}>
        <ManualEntry draftValues={form} selectedDate={selectedDate} onDraftChange={onDraftChange} />
      </Activity>
      <Activity mode={getVisibility(MealInputEntryMode.favorites)}>
        <Favorites selectedDate={selectedDate} />
      </Activity>
    </Animated.View>
  );
}
