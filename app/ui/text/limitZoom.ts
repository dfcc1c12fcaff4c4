import { type TextStyle } from 'react-native';
import { textZoom } from '@/platform/device/textZoom';

/**
 * A text style for places that don't grow: a browser's texts become at most `most` times as large as
 * usual. Phones want the same as the text's `maxFontSizeMultiplier`.
 */
export function limitZoom(style: TextStyle, most: number): TextStyle {
  const share = Math.min(1, most / textZoom);
  const { fontSize = 17, lineHeight = 22 } = style;
  return { ...style, fontSize: share * fontSize, lineHeight: share * lineHeight };
}
