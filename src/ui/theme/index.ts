export { ThemeProvider } from './ThemeProvider'
export { FixedTheme, ThemeScope, useTheme } from './ThemeScope'
export {
  darkTheme,
  lightTheme,
  radius,
  readingWidth,
  space,
  type Theme,
  type ThemeRoles,
  tabletWidth,
} from './theme'
export { KeptScreenSize, useBarsAtSide, useIsLow, useIsTablet, useScreen } from './useScreen'
