import { oneLine } from './bottomTabs'

export const tabAccessibilityText = (label: string, isSelected: boolean) =>
  `${isSelected ? 'Actualmente en ' : 'Doble toque para ir a '}${oneLine(label)}`
