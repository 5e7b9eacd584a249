import type { Theme } from '@/ui/theme'

/** On a sheet or a bar. By night a divider hardly shows there, and nobody saw how far the slider goes. */
export const sliderColors = ({ isDark, roles }: Theme) => ({
  color: roles.accent,
  ground: isDark ? roles.fieldOutline : roles.divider,
})
