import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { Sheet, type SheetHandle } from '@/app/ui/sheets';
import { useTheme } from '@/app/ui/theme';
import { useToast } from '@/app/ui/toasts';
import { DevModeUtils } from './DevModeUtils';
import { PasswordInput } from './PasswordInput';

export interface DevPasswordModalHandle {
  open: () => void;
  close: () => void;
}

interface DevPasswordModalProps {
  ref: Ref<DevPasswordModalHandle>;
  onDismiss?: () => void;
}

interface PasswordFormProps {
  toasts: ReturnType<typeof useToast>;
  onAccepted: () => void;
}

function PasswordForm({ toasts, onAccepted }: PasswordFormProps) {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [password, setPassword] = useState('');

  function submit() {
    if (!password) return;
    if (password === DevModeUtils.PASSWORD) {
      dispatch(Actions.UserProperties.update({ devModeUnlocked: true }));
      toasts.showSuccess('Dev mode unlocked');
      onAccepted();
    } else {
      toasts.showError('Incorrect password');
      setPassword('');
    }
  }

  return (
    <View style={[styles.form, { paddingBottom: bottom + 16, backgroundColor: colors.background }]}>
      <PasswordInput value={password} onChangeText={setPassword} onSubmit={submit} />
      <ActionButton
        title="Submit"
        variant={ActionButtonVariant.whiteAlt}
        disabled={!password}
        onPress={submit}
      />
    </View>
  );
}

/** Asks for the password that unlocks the developer tools. */
export function DevPasswordModal({ ref, onDismiss }: DevPasswordModalProps) {
  const colors = useTheme();
  const sheet = useRef<SheetHandle>(null);
  // On phones the content of a sheet renders outside the `ToastProvider`.
  const toasts = useToast();
  const close = () => sheet.current?.close();

  useImperativeHandle(ref, () => ({
    open: () => void sheet.current?.open().then(() => onDismiss?.()),
    close,
  }));

  return (
    <Sheet ref={sheet} accessibilityLabel="Enter password" backgroundColor={colors.background}>
      <PasswordForm toasts={toasts} onAccepted={close} />
    </Sheet>
  );
}

const styles = StyleSheet.create({ form: { gap: 16, paddingTop: 8, paddingHorizontal: 16 } });
