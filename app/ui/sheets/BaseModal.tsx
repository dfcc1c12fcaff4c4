import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, Text, View } from 'react-native';
import { ActionButton, type ActionButtonVariant } from '@/app/ui/buttons';
import { useBaseModalStyles } from './BaseModal.styles';
import { Sheet, type SheetHandle } from './Sheet';

export interface BaseModalData {
  image?: ImageSourcePropType;
  title?: string;
  description?: string;
  /** A view of the caller's under the texts: a wheel, a date, a badge. */
  children?: ReactNode;
  buttons: {
    title: string;
    /** The sheet stays open: call `close`, or `open` with the next question. */
    onPress: () => void;
    variant?: ActionButtonVariant;
    numberOfLines?: number;
  }[];
}

export interface BaseModalHandle {
  /** Shows the question, in place of one that is shown; ends when the sheet has gone. */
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
  const sheet = useRef<SheetHandle>(null);
  const [data, setData] = useState<BaseModalData>({ buttons: [] });
  const { image, title, description, children, buttons } = data;

  useImperativeHandle(ref, () => ({
    open(next) {
      setData(next);
      return sheet.current?.open() ?? Promise.resolve();
    },
    close: () => sheet.current?.close(),
  }));

  return (
    <Sheet
      ref={sheet}
      accessibilityLabel={title ?? description ?? ''}
      closeOnBackdropPress={closeOnBackdropPress}
      backdropOpacity={0.2}
    >
      <View style={styles.content}>
        {image && <Image source={image} style={styles.image} />}
        {title && (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        )}
        {description && <Text style={styles.description}>{description}</Text>}
        {children && <View style={styles.custom}>{children}</View>}
        {buttons.map((button, index) => (
          <ActionButton key={`modal-button-${index}`} {...button} style={styles.button} />
        ))}
      </View>
    </Sheet>
  );
}
