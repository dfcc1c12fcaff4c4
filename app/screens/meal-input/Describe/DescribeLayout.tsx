import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, TextInput, View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ActionButton, CloseButton } from '@/app/ui/buttons';
import { useAutoFocus } from '@/app/ui/fields';
import { Icons } from '@/app/ui/icons';
import { MealInputDescribeMode, MealScreenMode } from '@/app/ui/navigation/routeParams';
import { type SheetHandle } from '@/app/ui/sheets';
import { useTheme } from '@/app/ui/theme';
import { useEntryNavigation } from '../useEntryNavigation';
import { useDescribeLayoutStyles } from './DescribeLayout.styles';
import { RecordingControls } from './RecordingControls';
import { VoiceControlButton } from './VoiceControlButton';
import { Transcript } from './Transcript';
import { useDescription } from './useDescription';
import { useSpeechLanguagePrompt } from './useSpeechLanguagePrompt';

interface DescribeLayoutProps {
  /** Sheet for choosing the speech language. */
  modalRef: RefObject<SheetHandle | null>;
  mode?: MealInputDescribeMode;
  /** Description from a draft or a failed recognition. */
  initialText?: string;
  selectedDate?: string;
  onDraftChange: (draft: { description?: string }) => void;
}

/** The input can't be focused before the screen transition has ended. */
const ENTRANCE_MS = 300;

/** Hints only fade in: typed text must not overlap with a hint that fades out. */
const FADE_IN = FadeIn.duration(250);

export function DescribeLayout({
  modalRef,
  mode,
  initialText,
  selectedDate,
  onDraftChange,
}: DescribeLayoutProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useDescribeLayoutStyles();
  const { closeForm, openMeal } = useEntryNavigation();
  const field = useRef<TextInput>(null);
  const description = useDescription(modalRef, initialText);
  const { text, isRecording } = description;
  const isEmpty = !text.trim();
  const isForTyping = mode === MealInputDescribeMode.text;
  useAutoFocus(field, { delay: ENTRANCE_MS, isEnabled: isForTyping });
  useSpeechLanguagePrompt(modalRef, !isForTyping);

  const reportDraft = useEffectEvent(() =>
    onDraftChange({ description: isEmpty ? undefined : text }),
  );
  useEffect(() => reportDraft(), [text]);

  const handleContinue = () =>
    openMeal({ ...description.capture, mode: MealScreenMode.analyze, selectedDate });

  return (
    <KeyboardAvoidingView
      behavior="padding"
      automaticOffset
      // A press outside the buttons focuses the input.
      onStartShouldSetResponder={() => !isRecording}
      onResponderRelease={() => field.current?.focus()}
      style={styles.layout}
    >
      <View style={styles.topSpace} />
      <Text accessibilityRole="header" style={[styles.title, !isEmpty && styles.hidden]}>
        {t('mealDescribe.title')}
      </Text>
      <View style={styles.container}>
        {isEmpty && (
          <Animated.View entering={FADE_IN} style={styles.hints}>
            <Text style={styles.hint}>{t('mealDescribe.hint')}</Text>
            {!isRecording && <Text style={styles.tapToType}>{t('mealDescribe.tapToType')}</Text>}
          </Animated.View>
        )}
        {isRecording ? (
          <Transcript text={text} style={styles.transcript} />
        ) : (
          <TextInput
            ref={field}
            multiline
            accessibilityLabel={t('mealDescribe.title')}
            selectionColor={colors.text}
            value={text}
            onChangeText={description.changeText}
            style={styles.field}
          />
        )}
      </View>
      {isRecording && (
        <RecordingControls
          metering={description.metering}
          onStop={description.stop}
          onRestart={description.restart}
        />
      )}
      {!isRecording && isEmpty && (
        <Animated.View entering={FADE_IN} style={styles.microphone}>
          <VoiceControlButton
            Icon={Icons.px32.Mic}
            accessibilityLabel={t('newLogOptionsModal.voiceInput')}
            size={80}
            color={colors.background}
            iconColor={colors.text}
            onPress={description.dictate}
          />
        </Animated.View>
      )}
      {!isRecording && !isEmpty && (
        <Animated.View entering={FADE_IN} style={styles.continue}>
          <ActionButton title={t('continue')} onPress={handleContinue} />
        </Animated.View>
      )}
      <CloseButton onPress={() => void closeForm()} />
    </KeyboardAvoidingView>
  );
}
