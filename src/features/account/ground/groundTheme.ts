import { darkTheme, type Theme } from '@/ui/theme'

export const groundColor = (opacity = 1) => `rgba(0, 34, 65, ${opacity})`

/** For what stands on the picture: the same by day and by night. */
export const groundTheme: Theme = {
  ...darkTheme,
  roles: {
    ...darkTheme.roles,
    background: groundColor(),
    textSecondary: '#D5E3EE',
    textTertiary: '#A9C0D2',
    accent: '#7CCBF9',
    onAccent: '#001423',
    fieldFill: 'rgba(255, 255, 255, 0.1)',
    fieldOutline: 'rgba(255, 255, 255, 0.36)',
    divider: 'rgba(255, 255, 255, 0.26)',
    pressed: 'rgba(255, 255, 255, 0.14)',
  },
}
