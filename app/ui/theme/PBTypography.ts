import { type TextStyle } from 'react-native';
import { createSizeStyle } from './Typography';

const style = (
  fontWeight: TextStyle['fontWeight'],
  ...size: Parameters<typeof createSizeStyle>
): TextStyle => ({ fontWeight, ...createSizeStyle(...size) });

/** Text styles in the system font, for stories and developer screens. */
export const PBTypography = {
  Title34Bold: style('700', 34, 40, 0.41),
  Title28Bold: style('700', 28, 34, 0.34),
  Headline20Bold: style('700', 20, 24, 0.75),
  Headline20Semibold: style('600', 20, 24, 0.75),
  Headline17Medium: style('500', 17, 22, -0.41),
  Headline17Regular: style('400', 17, 22, -0.41),
  Subheadline15Regular: style('400', 15, 20, -0.24),
  Headline17Semibold: style('600', 17, 22, -0.41),
  CaptionCaps13Bold: style('700', 13, 18, -0.08),
  Caption13Medium: style('500', 13, 18, -0.08),
  Caption12Medium: style('500', 12, 16),
  Caption10Medium: style('500', 10, 12, 0),
  Subheadline15Semibold: style('600', 15, 20, -0.24),
  Footnote13Regular: style('400', 13, 18, 0.07),
  Title80Light: style('300', 80, 88),
  Title56Medium: style('500', 56, 67, -0.17),
  StoriesHeadline1: style('900', 40, 50, 0.5),
  StoriesHeadline2: style('900', 32, 40, 0.42),
  StoriesText: style('500', 20, 28, 0.38),
};
