import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, Text, View } from 'react-native';
import { setAccessibilityFocus } from '@/platform/device/setAccessibilityFocus';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { HyphenatedText } from '@/app/ui/text';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { useBaseModalStyles } from './BaseModal.styles';
import { Sheet, type SheetHandle } from './Sheet';

interface ModalContent {
  image?: ImageSourcePropType;
  title?: string;
  description?: string;
  /** Custom content below the text, such as a picker. */
  children?: ReactNode;
}

export interface BaseModalData extends ModalContent {
  buttons: {
    title: string;
    variant?: ActionButtonVariant;
    numberOfLines?: number;
    /** The sheet stays open. Call `close`, or `open` with new content. */
    onPress: () => void;
  }[];
}

interface BaseModalConfirmation extends ModalContent {
  /** Title of the confirming button. */
  confirmTitle: string;
  /** Title of the other button, by default "Cancel". */
  cancelTitle?: string;
}

export interface BaseModalHandle {
  /**
   * Asks for confirmation. Resolves to false if the user cancels or closes the sheet.
   *
   *     if (await modal.current?.confirm({ title, confirmTitle: t('delete') })) remove();
   */
  confirm: (question: BaseModalConfirmation) => Promise<boolean>;
  /** Opens the sheet or replaces its content. Resolves when the sheet has closed. */
  open: (data: BaseModalData) => Promise<void>;
  close: () => void;
}

interface BaseModalProps {
  ref: Ref<BaseModalHandle>;
  closeOnBackdropPress?: boolean;
}

/** Sheet with a title, a description and buttons. */
export function BaseModal({ ref, closeOnBackdropPress = false }: BaseModalProps) {
  const { t } = useTranslation();
  const styles = useBaseModalStyles();
  const joinLabel = useJoinLabel();
  const sheet = useRef<SheetHandle>(null);
  const heading = useRef<Text>(null);
  const [data, setData] = useState<BaseModalData>({ buttons: [] });
  const { image, title, description, children, buttons } = data;

  async function open(next: BaseModalData) {
    setData(next);
    // Moves the accessibility focus to the new title if the sheet was already open.
    if (heading.current) setAccessibilityFocus(heading.current);
    await sheet.current?.open();
  }

  const close = () => sheet.current?.close();

  const confirm = ({
    confirmTitle,
    cancelTitle = t('cancel'),
    ...content
  }: BaseModalConfirmation) =>
    // Later calls of `resolve` have no effect.
    new Promise<boolean>((resolve, reject) => {
      function answer(isConfirmed: boolean) {
        resolve(isConfirmed);
        close();
      }
      const confirmationButtons = [
        { title: confirmTitle, onPress: () => answer(true) },
        { title: cancelTitle, variant: ActionButtonVariant.gray, onPress: () => answer(false) },
      ];
      open({ ...content, buttons: confirmationButtons }).then(() => resolve(false), reject);
    });

  useImperativeHandle(ref, () => ({ confirm, open, close }));

  return (
    <Sheet
      ref={sheet}
      accessibilityLabel={joinLabel(title, description)}
      closeOnBackdropPress={closeOnBackdropPress}
      backdropOpacity={0.2}
    >
      <View style={styles.content}>
        {image && <Image source={image} style={styles.image} />}
        {title && (
          <HyphenatedText ref={heading} accessibilityRole="header" style={styles.title}>
            {title}
          </HyphenatedText>
        )}
        {description && <Text style={styles.description}>{description}</Text>}
        {children && <View style={styles.custom}>{children}</View>}
        {buttons.map(button => (
          <ActionButton key={button.title} {...button} style={styles.button} />
        ))}
      </View>
    </Sheet>
  );
}
