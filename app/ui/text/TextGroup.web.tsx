import { useId } from 'react';
import { View, type ViewProps } from 'react-native';

/** Browsers read only images as a single element. This one is labelled by its own texts. */
export function TextGroup(props: ViewProps) {
  const id = useId();
  return <View id={id} role="img" aria-labelledby={id} {...props} />;
}
