import { Children, isValidElement, type PropsWithChildren, type ReactNode, type Ref } from 'react';
import { Text, type TextProps } from 'react-native';
import { type AutoSizeOptions, useAutoSizeStyle } from './useAutoSizeStyle';

export interface AutoSizeTextProps
  extends Omit<TextProps, 'maxFontSizeMultiplier'>, AutoSizeOptions {
  ref?: Ref<Text>;
}

const getTextContent = (children: ReactNode): string =>
  Children.toArray(children)
    .map(child =>
      isValidElement<PropsWithChildren>(child) ? getTextContent(child.props.children) : child,
    )
    .join('');

/** `Text` that limits its scaled font size, so that the text fits the available width. */
export function AutoSizeText({
  maxFontScale,
  reservedWidth,
  charWidth,
  style,
  ...props
}: AutoSizeTextProps) {
  const autoSize = useAutoSizeStyle({ maxFontScale, reservedWidth, charWidth });

  return <Text {...props} style={autoSize(style, getTextContent(props.children))} />;
}
