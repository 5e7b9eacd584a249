import { useTheme } from '@/ui/theme'

/** What the map is painted with, besides the candidates' own colours. */
export interface MapColors {
  ground: string
  /** A department without results, and every other one while one is looked at. */
  quiet: string
  /** Where the first two are equal. */
  tied: string
  border: string
  selectedBorder: string
}

const light: MapColors = {
  ground: '#EDF2F9',
  quiet: '#CCCCCC',
  tied: '#858D97',
  border: '#FFFFFF',
  selectedBorder: '#0E65A5',
}
const dark: MapColors = {
  ground: '#22272D',
  quiet: '#59606A',
  tied: '#A3ABB5',
  border: '#22272D',
  selectedBorder: '#FFFFFF',
}

export const useMapColors = () => (useTheme().isDark ? dark : light)
