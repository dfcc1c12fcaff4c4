import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, Text, TextInput } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { isIOS } from '@/platform/os';
import { ActionButton, CloseButton } from '@/app/ui/buttons';
import { useAutoFocus } from '@/app/ui/fields';
import { Icons } from '@/app/ui/icons';
import { MealPhoto } from '@/app/ui/images/MealPhoto';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTheme } from '@/app/ui/theme';
import { useFixResultStyles } from './FixResult.styles';
import { useFixComment } from './useFixComment';

/** The title is the meal's name. Without one, or with a shorter one, it counts as unrecognized. */
const MIN_NAME_LENGTH = 2;

/** Sheet for correcting a recognized meal. */
export function FixResult({ navigation, route }: ScreenProps<typeof NavigatorScreens.FixResult>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useFixResultStyles();
  const { photoUri, title, onSubmit, onType } = route.params;
  const isUnrecognized = (title?.length ?? 0) < MIN_NAME_LENGTH;
  const { comment, setComment, submit } = useFixComment({
    isUnrecognized,
    initialComment: route.params.comment,
    onType,
    onSubmit(text) {
      onSubmit(text);
      navigation.goBack();
    },
  });
  const placeholder = t(isUnrecognized ? 'fixScreen.altPlaceholder' : 'fixScreen.placeholderText');
  const field = useRef<TextInput>(null);
  useAutoFocus(field);

  return (
    <KeyboardAvoidingView behavior={isIOS() ? 'padding' : 'height'} style={styles.sheet}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
      >
        {photoUri && <MealPhoto path={photoUri} style={styles.photo} />}
        <Text
          accessibilityRole="header"
          style={[styles.title, !photoUri && styles.besideCloseButton]}
        >
          {title ?? t('fixScreen.title')}
        </Text>
        <TextInput
          ref={field}
          accessibilityLabel={placeholder}
          multiline
          onChangeText={setComment}
          placeholder={placeholder}
          placeholderTextColor={colors.textSecondary}
          selectionColor={colors.text}
          value={comment}
          style={styles.field}
        />
        <Text style={styles.description}>
          {t(isUnrecognized ? 'fixScreen.altDescription' : 'fixScreen.description')}
        </Text>
      </ScrollView>
      <ActionButton
        title={t(isUnrecognized ? 'continue' : 'fixScreen.updateResult')}
        Icon={isUnrecognized ? undefined : Icons.px24.ArrowCounterclockwise}
        disabled={comment === ''}
        onPress={submit}
      />
      <CloseButton onPress={navigation.goBack} />
    </KeyboardAvoidingView>
  );
}
