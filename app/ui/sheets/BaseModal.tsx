import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, Text, View } from 'react-native';
import { setAccessibilityFocus } from '@/platform/device/setAccessibilityFocus';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { HyphenatedText } from '@/app/ui/text';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { useBaseModalStyles } from './BaseModal.styles';
import { Sheet, type SheetHandle } from './Sheet';

interface ModalTexts {
  image?: ImageSourcePropType;
  title?: string;
  description?: string;
  /** A view of the caller's under the texts: a wheel, a date, a badge. */
  children?: ReactNode;
}

export interface BaseModalData extends ModalTexts {
  buttons: {
    title: string;
    variant?: ActionButtonVariant;
    numberOfLines?: number;
    /** The sheet stays open: call `close`, or `open` with the next question. */
    onPress: () => void;
  }[];
}

interface BaseModalQuestion extends ModalTexts {
  /** Of the button that agrees; the other one is "Cancel". */
  confirmTitle: string;
}

export interface BaseModalHandle {
  /**
   * Asks whether somebody agrees, and closes with the first press; later ones don't count.
   *
   *     if (await modal.current?.ask({ title, confirmTitle: t('delete') })) remove();
   */
  confirm: (question: BaseModalQuestion) => Promise<boolean>;
  /** Shows a question, in place of one that is shown; ends when the sheet has gone. */
  open: (data: BaseModalData) => Promise<void>;
  close: () => void;
}

interface BaseModalProps {
  ref: Ref<BaseModalHandle>;
  closeOnBackdropPress?: boolean;
}

/** A question with its answers, in a sheet. */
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
    // Who has answered the question before hears this one.
    if (heading.current) setAccessibilityFocus(heading.current);
    await sheet.current?.open();
  }

  const close = () => sheet.current?.close();

  const confirm = ({ confirmTitle, ...texts }: BaseModalQuestion) =>
    // A promise keeps its first answer.
    new Promise<boolean>((settle, fail) => {
      function answer(isAgreed: boolean) {
        settle(isAgreed);
        close();
      }
      const answers = [
        { title: confirmTitle, onPress: () => answer(true) },
        { title: t('cancel'), variant: ActionButtonVariant.gray, onPress: () => answer(false) },
      ];
      open({ ...texts, buttons: answers }).then(() => settle(false), fail);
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
