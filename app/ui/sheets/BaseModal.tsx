import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, Text, View } from 'react-native';
import { focusText } from '@/platform/device/focusText';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { ActionButton, type ActionButtonVariant } from '@/app/ui/buttons';
import { LongText } from '@/app/ui/text';
import { useBaseModalStyles } from './BaseModal.styles';
import { Sheet, type SheetHandle } from './Sheet';

interface ModalTexts {
  image?: ImageSourcePropType;
  title?: string;
  description?: string;
  /** A view of the caller's under the texts: a wheel, a date, a badge. */
  children?: ReactNode;
}

interface ModalButton {
  title: string;
  variant?: ActionButtonVariant;
  numberOfLines?: number;
}

export interface BaseModalData extends ModalTexts {
  buttons: (ModalButton & {
    /** The sheet stays open: call `close`, or `open` with the next question. */
    onPress: () => void;
  })[];
}

interface BaseModalQuestion<Answer> extends ModalTexts {
  /** A button without a value declines. */
  buttons: (ModalButton & { value?: Answer })[];
}

export interface BaseModalHandle {
  /**
   * Asks one question and closes with the first press, whose value is the answer; later presses and
   * a sheet that is swiped away answer nothing.
   *
   *     const buttons = [{ title: t('delete'), value: true }, { title: t('cancel') }];
   *     if (await modal.current?.ask({ title, buttons })) remove();
   */
  ask: <Answer = never>(question: BaseModalQuestion<Answer>) => Promise<Answer | undefined>;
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
  const styles = useBaseModalStyles();
  const { comma } = usePunctuation();
  const sheet = useRef<SheetHandle>(null);
  const heading = useRef<Text>(null);
  const [data, setData] = useState<BaseModalData>({ buttons: [] });
  const { image, title, description, children, buttons } = data;

  async function open(next: BaseModalData) {
    setData(next);
    // Who has answered the question before hears this one.
    if (heading.current) focusText(heading.current);
    await sheet.current?.open();
  }

  const close = () => sheet.current?.close();

  const ask = <Answer,>({ buttons: answers, ...texts }: BaseModalQuestion<Answer>) =>
    // A promise keeps its first answer.
    new Promise<Answer | undefined>((settle, fail) => {
      function answer(value?: Answer) {
        settle(value);
        close();
      }
      const data = answers.map(({ value, ...button }) => ({
        ...button,
        onPress: () => answer(value),
      }));
      open({ ...texts, buttons: data }).then(() => settle(undefined), fail);
    });

  useImperativeHandle(ref, () => ({ ask, open, close }));

  return (
    <Sheet
      ref={sheet}
      accessibilityLabel={[title, description].filter(Boolean).join(comma)}
      closeOnBackdropPress={closeOnBackdropPress}
      backdropOpacity={0.2}
    >
      <View style={styles.content}>
        {image && <Image source={image} style={styles.image} />}
        {title && (
          <LongText ref={heading} accessibilityRole="header" style={styles.title}>
            {title}
          </LongText>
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
