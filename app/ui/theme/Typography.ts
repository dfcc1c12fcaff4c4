import { type TextStyle } from 'react-native';
import { rootFontScale } from '@/platform/device/rootFontScale';
import { isIOS } from '@/platform/os';
import { getFontFamily, getFontWeightStyle } from './fontFamily';

export const Fonts = {
  SfProText: {
    bold: getFontFamily('SFProText-Bold'),
    semibold: getFontFamily('SFProText-Semibold'),
    medium: getFontFamily('SFProText-Medium'),
    regular: getFontFamily('SFProText-Regular'),
    heavyItalic: getFontFamily('SFProText-HeavyItalic'),
  },
  SfProDisplay: {
    regular: getFontFamily('SFProDisplay-Regular'),
    semibold: getFontFamily('SFProDisplay-Semibold'),
    bold: getFontFamily('SFProDisplay-Bold'),
    black: getFontFamily('SFProDisplay-Black'),
    heavy: getFontFamily('SFProDisplay-Heavy'),
  },
  SfProRounded: {
    bold: getFontFamily('SFProRounded-Bold'),
    semibold: getFontFamily('SFProRounded-Semibold'),
    medium: getFontFamily('SFProRounded-Medium'),
    regular: getFontFamily('SFProRounded-Regular'),
    black: getFontFamily('SFProRounded-Black'),
  },
} as const;

const { SfProText, SfProDisplay, SfProRounded } = Fonts;

export const createSizeStyle = (
  fontSize: number,
  lineHeight: number,
  letterSpacing?: number,
): TextStyle => ({
  fontSize: fontSize * rootFontScale,
  lineHeight: lineHeight * rootFontScale,
  ...(letterSpacing !== undefined && { letterSpacing }),
});

const style = (fontFamily: string, ...size: Parameters<typeof createSizeStyle>): TextStyle => ({
  fontFamily,
  ...getFontWeightStyle(fontFamily),
  ...createSizeStyle(...size),
});

const caps = (textStyle: TextStyle): TextStyle => ({ ...textStyle, textTransform: 'uppercase' });

/** Text styles of the app, named by role, size and weight. Colours come from the theme. */
export const Typography = {
  HugeTitle68Black: style(SfProDisplay.black, 68, 76),
  Title28Black: style(SfProDisplay.black, 28, 36),
  Title28Heavy: style(SfProDisplay.heavy, 28, 34, 0.36),
  HugeTitle48Regular: style(SfProDisplay.regular, 48, 56),
  HugeTitle48Black: style(SfProDisplay.black, 48, 56),
  HugeTitle40Bold: style(SfProDisplay.bold, 40, 48, 0.37),
  Rounded40Bold: style(SfProRounded.bold, 40, 48, 0.37),
  LargeTitle34Regular: style(SfProDisplay.regular, 34, 41, 0.37),
  LargeTitle34Bold: style(SfProDisplay.bold, 34, 41, 0.37),
  Title28Regular: style(SfProDisplay.regular, 28, 34, 0.36),
  Title28Bold: style(SfProDisplay.bold, 28, 34, 0.36),
  Title28Medium: style(SfProText.medium, 28, 34, 0.36),
  Title24Bold: style(SfProText.bold, 24, 32, -0.4),
  Title24Medium: style(SfProText.medium, 24, 32, -0.4),
  Title22Regular: style(SfProText.regular, 22, 28, -0.35),
  Title22Bold: style(SfProText.bold, 22, 28, -0.4),
  Title20HeavyItalic: style(SfProText.heavyItalic, 20, 24, -0.4),
  Title20Regular: style(SfProText.regular, 20, 24, -0.4),
  Title20Semibold: style(SfProText.semibold, 20, 24, -0.4),
  Body17Regular: style(SfProText.regular, 17, 22, -0.4),
  Body17Medium: style(SfProText.medium, 17, 22, -0.4),
  Body17Semibold: style(SfProText.semibold, 17, 22, isIOS() ? -0.4 : undefined),
  Body17Bold: style(SfProText.bold, 17, 22, -0.4),
  Callout16Regular: style(SfProText.regular, 16, 20, -0.4),
  Callout16Semibold: style(SfProText.semibold, 16, 20, -0.4),
  Callout16Bold: style(SfProText.bold, 16, 20, -0.4),
  Subheadline15Regular: style(SfProText.regular, 15, 20, -0.4),
  Subheadline15Medium: style(SfProText.medium, 15, 20, -0.4),
  Subheadline15Semibold: style(SfProText.semibold, 15, 20, -0.4),
  Subheadline14Semibold: style(SfProText.semibold, 14, 18, -0.4),
  Subheadline14Regular: style(SfProText.regular, 14, 18, -0.4),
  Subheadline15CapsBold: caps(style(SfProText.bold, 15, 20, -0.4)),
  Footnote13Regular: style(SfProText.regular, 13, 18, -0.08),
  Footnote13CapsRegular: caps(style(SfProText.regular, 13, 18, -0.08)),
  Footnote13Semibold: style(SfProText.semibold, 13, 18, -0.08),
  Footnote13Medium: style(SfProText.medium, 13, 18, -0.08),
  Caption12HeavyItalic: style(SfProText.heavyItalic, 12, 16, -0.4),
  Caption12Regular: style(SfProText.regular, 12, 16, -0.4),
  Caption12Medium: style(SfProText.medium, 12, 16, -0.4),
  Caption12Bold: style(SfProText.bold, 12, 16, -0.4),
  Caption11Regular: style(SfProText.regular, 11, 13, -0.4),
  Caption11Medium: style(SfProText.medium, 11, 13, -0.4),
  Caption11Medium2: style(SfProText.medium, 11, 13),
  Caption11CapsMedium: caps(style(SfProText.medium, 11, 13, -0.4)),
  Caption11CapsSemibold: caps(style(SfProText.semibold, 11, 12)),
  Caption11CapsBold: caps(style(SfProText.bold, 11, 12)),
  Caption10CapsSemibold: caps(style(SfProText.semibold, 10, 11.93)),
  Caption11HeavyItalic: style(SfProText.heavyItalic, 11, 12, -0.4),
  Caption10Regular: style(SfProText.regular, 10, 11.93, -0.15),
  Caption10Medium: style(SfProText.medium, 10, 11.93, 0),
  Caption10Semibold: style(SfProText.semibold, 10, 11.93, -0.15),
  Footnote13CapsSemibold: caps(style(SfProText.semibold, 13, 18, -0.08)),
  Callout16Medium: style(SfProText.medium, 16, 20, -0.4),
  Title30Bold: style(SfProDisplay.bold, 30, 36, 0.36),
  Title30Black: style(SfProDisplay.black, 30, 36, 0.36),
  HugeTitle40Semibold: style(SfProDisplay.semibold, 40, 48, 0.37),
  Title28Semibold: style(SfProDisplay.semibold, 28, 34, 0.36),
  Rounded13Medium: style(SfProRounded.medium, 13, 18, -0.08),
  Rounded28Bold: style(SfProRounded.bold, 28, 34, 0.36),
  Rounded17Semibold: style(SfProRounded.semibold, 17, 22, -0.2),
  Rounded17Bold: style(SfProRounded.bold, 17, 22, -0.2),
  Rounded34Semibold: style(SfProRounded.semibold, 34, 41, 0.37),
  Rounded28Semibold: style(SfProRounded.semibold, 28, 34, 0.36),
  Rounded10Semibold: style(SfProRounded.semibold, 10, 11.93, -0.15),
  Rounded40Semibold: style(SfProRounded.semibold, 40, 48, 0.37),
  Rounded48Semibold: style(SfProRounded.semibold, 48, 46, 0.37),
  Rounded56Bold: style(SfProRounded.bold, 56, 64, 0.37),
  Rounded11Medium: style(SfProRounded.medium, 11, 13, -0.2),
  Rounded11Semibold: style(SfProRounded.semibold, 11, 13, -0.2),
  Rounded20Semibold: style(SfProRounded.semibold, 20, 24, -0.4),
  Rounded22Semibold: style(SfProRounded.semibold, 22, 28, -0.35),
  Rounded15Semibold: style(SfProRounded.semibold, 15, 20, -0.4),
  Rounded132Black: style(SfProRounded.black, 132, 160, 0),
  Rounded13Regular: style(SfProRounded.regular, 13, 18, -0.08),
  Headline17Semibold: style(SfProText.semibold, 17, 22, -0.41),
  Headline17Bold: style(SfProText.bold, 17, 22, -0.41),
};
