export { AppTheme, AppThemeContext, type ThemePalette, useTheme } from './AppTheme';
export { AppThemeProvider } from './AppThemeProvider';
export { withAlpha } from './colors';
export { leftToRight } from './leftToRight';
export { type Colors } from './namedColors';
export { PBPalettes } from './PBPalettes';
export { PBTypography } from './PBTypography';
export { themes } from './themes';
export { Fonts, Typography } from './Typography';
