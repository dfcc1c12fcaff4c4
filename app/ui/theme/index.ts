export { AppTheme, AppThemeContext, type ThemePalette, useTheme } from './AppTheme';
export { AppThemeProvider } from './AppThemeProvider';
export { withAlpha } from './colors';
export { type Colors } from './namedColors';
export { PBPalettes } from './PBPalettes';
export { PBTypography } from './PBTypography';
export { themes } from './themes';
export { Fonts, Typography } from './Typography';
