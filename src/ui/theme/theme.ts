/** What a colour is for. Screens name the role, never a value. */
const lightRoles = {
  /** Page background. */
  background: '#FFFFFF',
  /** Cards, sheets and bars that lie on the page. */
  surface: '#FFFFFF',
  /** Sheets, dialogs and menus that float above everything. */
  raised: '#FFFFFF',
  /** Over a row or an icon while a finger is on it. */
  pressed: 'rgba(0, 20, 35, 0.07)',
  /** Quiet areas inside the page: side notes, fields, placeholders of pictures. */
  surfaceMuted: '#F6F6F6',
  /** Holds the place of what is still coming. */
  skeleton: '#E9ECEF',
  /** Text and icons on the page. */
  text: '#000000',
  /** Summaries, bylines, labels. */
  textSecondary: '#535353',
  /** Dates, captions, hints: still readable. */
  textTertiary: '#696969',
  /** Buttons, selected tabs, links. */
  accent: '#0B5891',
  onAccent: '#FFFFFF',
  /** A tint of the accent, for chips and selected rows. */
  accentSoft: '#E6F4FF',
  onAccentSoft: '#002241',
  error: '#D92424',
  fieldFill: '#EEEEEE',
  /** Of fields, and of switches that are off: three times as dark as what lies on either side. */
  fieldOutline: '#878787',
  divider: '#D8D8D8',
  /** The bottom bar. */
  bar: '#FFFFFF',
  barUnselected: '#535353',
  /** Behind a sheet or dialog. */
  scrim: 'rgba(0, 20, 35, 0.45)',
}

export type ThemeRoles = typeof lightRoles

const darkRoles: ThemeRoles = {
  background: '#363636',
  surface: '#363636',
  /** No shadow is seen on this ground: what floats is lighter. */
  raised: '#404040',
  pressed: 'rgba(255, 255, 255, 0.1)',
  surfaceMuted: '#2A2A2A',
  skeleton: '#4A4A4A',
  text: '#FFFFFF',
  textSecondary: '#BBBBBB',
  textTertiary: '#BBBBBB',
  accent: '#52BFF7',
  onAccent: '#000000',
  accentSoft: '#1A3A4A',
  onAccentSoft: '#E6F4FF',
  /** So light that small words in it can be read on this ground. */
  error: '#FF8A80',
  fieldFill: '#2A2A2A',
  fieldOutline: '#8C8C8C',
  /** Still seen on what is raised. */
  divider: '#4C4C4C',
  bar: '#2B2A2A',
  barUnselected: '#FFFFFF',
  scrim: 'rgba(0, 0, 0, 0.6)',
}

/** The paper's own colours, beside the roles. Its greys and its light blue are too pale for words: `roles` has darker ones. */
const lightColors = {
  brandGreen: '#03B447',
  brandBlue: '#3A9CFF',
  infoDark: '#0B5891',
  border: '#E0E0E0',
}

export type AppColors = typeof lightColors

const darkColors: AppColors = { ...lightColors, infoDark: '#4A8BC2', border: '#616161' }

export interface Theme {
  isDark: boolean
  roles: ThemeRoles
  colors: AppColors
}

export const lightTheme: Theme = { isDark: false, roles: lightRoles, colors: lightColors }
export const darkTheme: Theme = { isDark: true, roles: darkRoles, colors: darkColors }

/** Every distance in the app is one of these. */
export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 20, xxl: 32, xxxl: 48 } as const

export const radius = { s: 4, m: 8, l: 16, pill: 999 } as const

/** Width of a column of text on wide screens: some 75 letters a line. */
export const readingWidth = 640

/** From this width on a screen counts as a tablet. */
export const tabletWidth = 600
