/** The paper's own colours, beside the roles of the theme. */
export interface AppColors {
  brandGreen: string
  brandBlue: string
  infoDark: string
  border: string
}

export const lightColors: AppColors = {
  brandGreen: '#03B447',
  brandBlue: '#3A9CFF',
  infoDark: '#0B5891',
  border: '#E0E0E0',
}

export const darkColors: AppColors = {
  brandGreen: '#03B447',
  brandBlue: '#3A9CFF',
  infoDark: '#4A8BC2',
  border: '#616161',
}
