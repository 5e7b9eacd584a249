/** The paper's own colours, beside the roles of the theme. Slots 2 and 6 are the same yellow on purpose. */
export interface AppColors {
  brandGreen: string
  brandYellow: string
  brandBlue: string
  navy: string
  purple: string
  highlightYellow: string
  leafGreen: string
  link: string
  error: string
  neutralStrong: string
  neutralLight: string
  textMuted: string
  infoLight: string
  infoDark: string
  infoBackground: string
  border: string
}

export const lightColors: AppColors = {
  brandGreen: '#03B447',
  brandYellow: '#FFDA3A',
  brandBlue: '#3A9CFF',
  navy: '#001423',
  purple: '#7D12FF',
  highlightYellow: '#FFDA3A',
  leafGreen: '#6CB52D',
  link: '#3A9CFF',
  error: '#D43131',
  neutralStrong: '#4C4C4C',
  neutralLight: '#E1E1E1',
  textMuted: '#9E9E9E',
  infoLight: '#BAE1FF',
  infoDark: '#0B5891',
  infoBackground: '#EAF3FC',
  border: '#E0E0E0',
}

export const darkColors: AppColors = {
  brandGreen: '#03B447',
  brandYellow: '#FFDA3A',
  brandBlue: '#3A9CFF',
  navy: '#334155',
  purple: '#9333FF',
  highlightYellow: '#FFDA3A',
  leafGreen: '#6CB52D',
  link: '#52BFF7',
  error: '#E85353',
  neutralStrong: '#888888',
  neutralLight: '#666666',
  textMuted: '#777777',
  infoLight: '#6B9FCA',
  infoDark: '#4A8BC2',
  infoBackground: '#424242',
  border: '#616161',
}
