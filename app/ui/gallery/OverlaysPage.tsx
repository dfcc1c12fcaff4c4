import { useRef } from 'react';
import { showAlert } from '@/platform/alerts/alert';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { DevPasswordModal, type DevPasswordModalHandle } from '@/app/ui/developer/DevPasswordModal';
import { Icons } from '@/app/ui/icons';
import { ContextMenu } from '@/app/ui/menus';
import { NumericPicker } from '@/app/ui/pickers';
import { BaseModal, type BaseModalHandle } from '@/app/ui/sheets';
import { ToastMode, useToast } from '@/app/ui/toasts';
import { GallerySection } from './GallerySection';

const { gray } = ActionButtonVariant;

export function OverlaysPage() {
  const { toast, showSuccess } = useToast();
  const modal = useRef<BaseModalHandle>(null);
  const password = useRef<DevPasswordModalHandle>(null);

  const openModal = () =>
    modal.current?.open({
      title: 'How much water?',
      description: 'Drag the wheel, or turn it with the arrow keys',
      children: (
        <NumericPicker
          accessibilityLabel="Water"
          minValue={50}
          maxValue={1000}
          step={50}
          initialValue={250}
          description="ml"
          onSelected={() => {}}
        />
      ),
      buttons: [
        { title: 'Add', onPress: () => modal.current?.close() },
        { title: 'Cancel', variant: gray, onPress: () => modal.current?.close() },
      ],
    });

  const openAlert = () =>
    showAlert('Delete this meal?', 'It leaves the diary for good.', [
      { text: 'Delete', style: 'destructive' },
      { text: 'Cancel', style: 'cancel' },
    ]);

  const showFailed = () =>
    toast({
      message: 'No connection. Your meal is kept, and sent later.',
      Icon: Icons.px24.ExclamationMarkCircle,
      mode: ToastMode.error,
    });

  return (
    <GallerySection title="Overlays">
      <ActionButton title="BaseModal" variant={gray} onPress={openModal} />
      <ActionButton title="Alert" variant={gray} onPress={openAlert} />
      <ActionButton title="Toast" variant={gray} onPress={() => showSuccess('Saved')} />
      <ActionButton title="Error toast" variant={gray} onPress={showFailed} />
      <ContextMenu
        accessibilityLabel="Meal"
        entries={[
          { title: 'Edit', Icon: Icons.px24.Edit, onPress: () => {} },
          { title: 'Delete', Icon: Icons.px24.Trash, isDestructive: true, onPress: () => {} },
        ]}
      >
        {open => <ActionButton title="ContextMenu" variant={gray} onPress={open} />}
      </ContextMenu>
      <ActionButton
        title="DevPasswordModal"
        variant={gray}
        onPress={() => password.current?.open()}
      />
      <BaseModal ref={modal} closeOnBackdropPress />
      <DevPasswordModal ref={password} />
    </GallerySection>
  );
}
